import { navigation } from '@/app/navigation/navigation';
import { apiAction, type ApiOptions, type Failure } from '@/app/request/apiAction';
import { takeRecords, wholeRecords } from '@/app/request/brokenRecords';
import { catchUp } from '@/app/request/catchUp';
import { sendOnce } from '@/app/request/sendOnce';
import { CURRENCIES } from '@/constants/countries';
import { ApiUrls } from '@/constants/endpoints';
import { MetaFlags, UserFlags } from '@/constants/flags';
import type { ProductEnum, ProductPageType } from '@/constants/products';
import { OnboardingRoutes, Routes, type RouteName } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { setUserInfoData } from '@/store/actions';
import { completePortfolio } from '@/store/portfolio/normalisers';
import type {
  DepositBankDetails,
  Portfolio,
  PortfolioDividend,
  ReceivedGroups,
  Share,
} from '@/store/portfolio/records';
import {
  setHasInvestmentPortfolio,
  setPortfolioDividends,
  setPortfolioNudges,
  updatePortfolios,
} from '@/store/portfolio/slice';
import type { AppThunk } from '@/store/types';
import {
  fetchAccountInfoCompleted,
  fetchPortfoliosInfoCompleted,
  hideLoaderAction,
  setAccountInfoFailed,
  showLoaderAction,
  showSuccessPopup,
  showTopBarText,
} from '@/store/ui/slice';
import { assertFields } from '@/utils/assertAnswer';
import { getIsCustomPortfolio, getIsSRSPortfolio } from '@/utils/portfolios';

import { getPendingPortfolio, selectActiveOnboardingScreenRoute } from './onboardingSelectors';
import type {
  AccountConfig,
  AccountInfoAnswer,
  PendingPortfolio,
  SuitabilityDetails,
  UserInfo,
  UserInfoAnswer,
  VirtualAccount,
} from './records';
import { selectHasUserAddedFunds } from './selectors';
import {
  setAccountConfig,
  setAccountInfoNew,
  setLockinRequired,
  setUserFlag,
  setUserSegment,
  setVaNumbers,
  updateCashPendingPortfolioInStore,
  updatePendingPortfolioInStore,
  updatePortfolioSuitabilityDetails,
  updateUserInfoData,
} from './slice';
import { updateUserPersonalDetailsData } from './transforms';

type OnFailure = (failure: Failure) => void;
/** Laid over the request's own fields, mostly to switch its loader. */
type Options = Omit<ApiOptions<never>, 'onSuccess'>;

export const fetchAccountInfo =
  (onSuccess?: () => void, options: Options = { showLoader: true }): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<AccountInfoAnswer>({
        url: ApiUrls.ACCOUNTINFOURL,
        version: 3,
        onSuccess: ({ nudges, ...accountInfo }) => {
          dispatch(setAccountInfoNew(accountInfo));
          dispatch(setPortfolioNudges(nudges));
          onSuccess?.();
          dispatch(fetchAccountInfoCompleted());
          dispatch(setAccountInfoFailed(false));
        },
        onFailure: () => dispatch(setAccountInfoFailed(true)),
        ...options,
      }),
    );
  };

export const fetchAccountConfig =
  (onSuccess?: (config: AccountConfig) => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<AccountConfig>({
        url: ApiUrls.ACCOUNT_CONFIG_URL,
        onSuccess: (config) => {
          assertFields(config, 'features');
          dispatch(setAccountConfig(config));
          onSuccess?.(config);
          // The next start asks for consent to tracking before anybody has logged in.
          const isPromptOn = config.features?.[MetaFlags.ATT_PROMPT];
          if (isPromptOn === undefined) keyValueStorage.delete(STORAGE_KEYS.SHOW_ATT_PROMPT);
          else keyValueStorage.setBoolean(STORAGE_KEYS.SHOW_ATT_PROMPT, isPromptOn);
        },
        onFailure,
      }),
    );
  };

export interface AccountPortfoliosInfo {
  portfolios: Portfolio[];
  groupedPortfolios: ReceivedGroups;
  dividends: PortfolioDividend[];
  lockInRequired: boolean;
  userSegment: string;
  hasInvestmentPortfolio: boolean;
}

export const fetchAccountPortfolios =
  (
    onSuccess?: () => void,
    onFailure?: () => void,
    options: Options = { showLoader: true },
    pageType: ProductPageType | null = null,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<AccountPortfoliosInfo>({
        url: ApiUrls.ACCOUNT_PORTFOLIOS_INFO,
        params: { pageType },
        onSuccess: ({ groupedPortfolios, ...account }) => {
          const portfolios = takeRecords(
            account.portfolios,
            'id',
            'type',
            'status',
            'currency',
          ).map(completePortfolio);
          const dividends = wholeRecords(account.dividends ?? [], 'date', 'amount', 'currency');
          dispatch(setLockinRequired(account.lockInRequired));
          dispatch(setUserSegment(account.userSegment));
          const isPart = Boolean(pageType);
          dispatch(updatePortfolios({ portfolioDetails: portfolios, groupedPortfolios, isPart }));
          dispatch(setPortfolioDividends(dividends));
          dispatch(setHasInvestmentPortfolio(account.hasInvestmentPortfolio));
          onSuccess?.();
          dispatch(fetchPortfoliosInfoCompleted({ pageType: pageType ?? undefined }));
        },
        onFailure: () => onFailure?.(),
        ...options,
      }),
    );
  };

/** Without the loader that covers the app. */
export const loadPortfolios = (options: Options = {}, pageType?: ProductPageType) =>
  fetchAccountPortfolios(undefined, undefined, { showLoader: false, ...options }, pageType);

interface RefreshOptions {
  topMessage?: string | null;
  popupMessage?: string | null;
  showLoader?: boolean;
  onSuccess?: () => void;
  onFailure?: () => void;
  shouldUpdateAccountInfo?: boolean;
  shouldUpdatePortfolioInfo?: boolean;
}

const refresh =
  (
    {
      topMessage,
      popupMessage,
      showLoader = true,
      onSuccess,
      onFailure,
      shouldUpdateAccountInfo = true,
      shouldUpdatePortfolioInfo = true,
    }: RefreshOptions,
    isAfterChange: boolean,
  ): AppThunk =>
  (dispatch) => {
    if (showLoader) dispatch(showLoaderAction({ loaderTheme: 'dark' }));
    let openRequests = Number(shouldUpdateAccountInfo) + Number(shouldUpdatePortfolioInfo);
    const finishOne = () => {
      openRequests -= 1;
      if (openRequests > 0) return;
      onSuccess?.();
      if (showLoader) dispatch(hideLoaderAction());
      if (popupMessage) dispatch(showSuccessPopup(popupMessage));
      if (topMessage) dispatch(showTopBarText(topMessage));
    };
    const giveUp = () => {
      if (showLoader) dispatch(hideLoaderAction());
      onFailure?.();
    };
    const tryAgainApart = () => {
      finishOne();
      dispatch(catchUp(loadPortfolios()));
    };
    const fail = isAfterChange ? tryAgainApart : giveUp;
    if (shouldUpdatePortfolioInfo)
      dispatch(fetchAccountPortfolios(finishOne, fail, { showLoader: false }));
    // A failure here has a mark of its own; the refresh is over all the same.
    if (shouldUpdateAccountInfo)
      dispatch(fetchAccountInfo(undefined, { showLoader: false, onFinish: finishOne }));
  };

/** Brings account and portfolios up to date. Without the portfolios it has failed. */
export const refreshAccountInfo = (options: RefreshOptions = {}) => refresh(options, false);

/**
 * The same after an action that succeeded. The change stands whatever becomes of this refresh: `onSuccess` and the
 * messages come in any case.
 */
export const refreshAfterChange = (options: Omit<RefreshOptions, 'onFailure'> = {}) =>
  refresh(options, true);

/** One record of the three parts; the later part wins where two name the same. */
const mergeUserInfoObjects = (answer?: UserInfoAnswer): UserInfo =>
  answer
    ? {
        ...answer.info,
        ...answer.wealthInfo,
        ...answer.brokerageInfo,
        impactedServiceTypes: answer.impactedServiceTypes,
      }
    : {};

/** The records as they were answered. Any other in the store has been changed since. */
const received = new WeakSet<UserInfo>();

export const fetchUserInfoData =
  (onSuccess?: (userInfo: UserInfo) => void, onFailure?: () => void): AppThunk =>
  (dispatch, getState) => {
    const getKnown = () => getState().userReducer.userInfo;
    const before = getKnown();
    dispatch(
      apiAction<UserInfoAnswer>({
        url: ApiUrls.ACCOUNT_USER_INFO,
        version: 2,
        onSuccess: (answer) => {
          assertFields(answer, 'info', 'wealthInfo', 'brokerageInfo');
          // Something has been changed meanwhile, which an answer from before that would undo.
          if (getKnown() !== before && !received.has(getKnown()))
            return dispatch(fetchUserInfoData(onSuccess, onFailure));
          const userInfo = mergeUserInfoObjects(answer);
          received.add(userInfo);
          const { userDetails, ...account } = userInfo;
          dispatch(setUserInfoData(userInfo));
          dispatch(updateUserPersonalDetailsData({ ...account, ...userDetails }));
          onSuccess?.(userInfo);
        },
        onFailure: () => onFailure?.(),
      }),
    );
  };
/** @alias */
export const fetchUserInfoDataAction = fetchUserInfoData;

/** As long as no money has arrived, the backend may move the onboarding on by itself. */
export const fetchUserInfoIfUserIsNew = (): AppThunk => (dispatch, getState) => {
  if (selectHasUserAddedFunds(getState()) !== true) dispatch(fetchUserInfoData());
};

interface PendingPortfolioUpdate {
  pendingPortfolio: PendingPortfolio;
}
type PendingPortfolioChange =
  | PendingPortfolioUpdate
  | { plovaExtensionPendingPortfolio: { type: string } };

/** What is taken instead is for the same child; only money of the retirement scheme can't be. */
const keepChild = (chosen: PendingPortfolio, former?: PendingPortfolio): PendingPortfolio => ({
  isKidsFlow: former?.isKidsFlow && !getIsSRSPortfolio(chosen.type),
  ...chosen,
});

export const updatePendingPortfolio =
  (
    change: PendingPortfolioChange,
    onSuccess?: () => void,
    onFailure?: OnFailure,
    options: Options = {},
    isPlovaExtension = false,
  ): AppThunk =>
  (dispatch, getState) => {
    const former = getPendingPortfolio(getState());
    const data =
      'pendingPortfolio' in change
        ? { pendingPortfolio: keepChild(change.pendingPortfolio, former) }
        : change;
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.ACCOUNTINFOURL,
        data,
        showLoader: true,
        onSuccess: () => {
          onSuccess?.();
          if (isPlovaExtension && 'plovaExtensionPendingPortfolio' in data)
            dispatch(updateCashPendingPortfolioInStore(data.plovaExtensionPendingPortfolio));
          else if ('pendingPortfolio' in data)
            dispatch(updatePendingPortfolioInStore(data.pendingPortfolio));
        },
        onFailure,
        ...options,
      }),
    );
  };

export const fetchSuitabilityDetailsFromDashboard =
  (
    pendingPortfolio: PendingPortfolio & { etfs?: Share[] },
    onSuccess?: (verdict: SuitabilityDetails) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<SuitabilityDetails>({
        method: 'POST',
        url: ApiUrls.SUITABILITY_CHECK_URL,
        data: { pendingPortfolio },
        onlyReads: true,
        // A late verdict on the portfolio before must not pass for this one's.
        latest: 'suitability',
        onSuccess: (data) => {
          onSuccess?.(data);
          dispatch(updatePortfolioSuitabilityDetails({ data }));
        },
        onFailure,
      }),
    );
  };

/** Back to the portfolio that was chosen before the account was open. */
export function navigateToPendingPortfolio(
  { type, theme, isThemePortfolio, isKidsFlow }: PendingPortfolio,
  themes: { ESG_AND_CLEAN_ENERGY: string },
) {
  const isThemeOpen = isThemePortfolio && !theme;
  navigation.navigate(isThemeOpen ? Routes.CHOOSE_THEME_PORTFOLIO : Routes.ADD_PORTFOLIO, {
    portfolioType: isThemePortfolio ? theme || themes.ESG_AND_CLEAN_ENERGY : type,
    sourceScreen: Routes.TAB_HOME,
    isChooseCustom: true,
    checkSuitability: false,
    isKidsFlow,
  });
}

/** A mix of the customer's own is put together before it is paid for. */
export const navigateToExtensionOnboarding =
  (openCustomPortfolio: (type: string) => void, openRoute: (route: RouteName) => void): AppThunk =>
  (_, getState) => {
    const route = selectActiveOnboardingScreenRoute(getState());
    const type = getPendingPortfolio(getState())?.type;
    if (route === OnboardingRoutes.CHOOSE_PAYMENT_METHOD && type && getIsCustomPortfolio(type))
      openCustomPortfolio(type);
    else if (route) openRoute(route);
  };

export const patchAccountInfo =
  (
    data: { fundDepositDetails: { currency: string; sipDate: null }; kycSource: string },
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.ACCOUNTINFOURL,
        data,
        onSuccess: () => onSuccess?.(),
        onFailure,
      }),
    );
  };

/** Opens the managed-portfolio side for a customer of the brokerage. */
export const createWealthUser =
  (_: null, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce({
        url: ApiUrls.CREATE_WEALTH_USER,
        isWantedOnce: true,
        onSuccess: () => onSuccess?.(),
        onFailure,
      }),
    );
  };

/** Opens the brokerage side for a customer of managed portfolios. */
export const createATPortfolio =
  (onSuccess?: () => void, showLoader = false, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce({
        url: ApiUrls.CREATE_PORTFOLIO,
        isWantedOnce: true,
        showLoader,
        onSuccess: () => {
          dispatch(fetchUserInfoData());
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export const switchProduct =
  (product: ProductEnum, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.SWITCH_PRODUCT,
        data: { product },
        onSuccess: () => {
          dispatch(setUserFlag({ flag: UserFlags.LAST_VISITED_PRODUCT, value: product }));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

/** Asks for the account to be closed, or takes that back. */
export const updateAccountStatus =
  (
    data: { status: 'ACTIVE' | 'DELETION_REQUESTED' },
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.ACCOUNT_STATUS,
        data,
        onSuccess: () => {
          dispatch(updateUserInfoData({ accountStatus: data.status }));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export const resetLegacyOnboarding =
  (onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'POST',
        url: ApiUrls.RESET_LEGACY_ONBOARDING,
        onSuccess: () => onSuccess?.(),
        onFailure,
      }),
    );
  };

/** The accounts into which the customer pays, one for each currency. */
export function virtualAccountsOf({ accountNumber }: DepositBankDetails): VirtualAccount[] {
  const { USD, SGD, HKD } = CURRENCIES;
  return [USD, SGD, HKD].map((currency) => ({ accountNumber: accountNumber[currency], currency }));
}

export const fetchVANumbers =
  ({ showLoader = false }: { showLoader?: boolean } = {}): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<DepositBankDetails>({
        url: ApiUrls.BANK_DETAILS,
        interpolateValues: { portfolioType: '' },
        showLoader,
        onSuccess: (details) => dispatch(setVaNumbers({ data: virtualAccountsOf(details) })),
      }),
    );
  };
