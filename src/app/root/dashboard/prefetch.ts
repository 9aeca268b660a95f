import {
  type PrefetchStep,
  registerPrefetch,
  resetToErrorFallbackScreen,
} from '@/app/navigation/navigation';
import { unlessDown } from '@/app/product/outages';
import { isAwaited } from '@/app/product/waitingPages';
import { ImpactedServiceTypes } from '@/constants/account';
import { ProductEnum, ProductPageType } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { ExchangeEnum } from '@/constants/trade';
import { captureMessage } from '@/services/crashReporting';
import { getStore } from '@/store/access';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { getIsAccountInfoFetched } from '@/store/ui/selectors';
import {
  setAccountInfoTriggered,
  setCashPortfoliosInfoTriggered,
  setManagedPortfoliosInfoTriggered,
} from '@/store/ui/slice';
import { fetchAccountInfo, fetchAccountPortfolios } from '@/store/user/accountThunks';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';
import {
  getEnabledExchanges,
  getImpactedServices,
  getIsCashInitialised,
  getIsManagedInitialised,
} from '@/store/user/selectors';
import {
  setCashInitialise,
  setIsCashInitialised,
  setIsManagedInitialised,
  setManagedInitialise,
} from '@/store/user/slice';
import { selectDiscoverData } from '@/trade/discover/store/discoverSelectors';
import { fetchDiscoverData } from '@/trade/discover/store/discoverThunks';

// What the home's screens load while they open. Other features bring their steps with their screens.

const groups = {
  [ProductEnum.CASH]: {
    pageType: ProductPageType.CASH_MANAGEMENT,
    isReady: getIsCashInitialised,
    setReady: setIsCashInitialised,
    setInitialise: setCashInitialise,
    setTriggered: setCashPortfoliosInfoTriggered,
  },
  [ProductEnum.MANAGED]: {
    pageType: ProductPageType.MANAGED_PORTFOLIOS,
    isReady: getIsManagedInitialised,
    setReady: setIsManagedInitialised,
    setInitialise: setManagedInitialise,
    setTriggered: setManagedPortfoliosInfoTriggered,
  },
};

const fetchWealthHomeData =
  (product: keyof typeof groups): PrefetchStep =>
  (dispatch) => {
    const state = getStore().getState();
    const { pageType, isReady, setReady, setInitialise, setTriggered } = groups[product];
    if (isReady(state) || !getIsKycFlowCompleted(state)) return true;
    // The tab says so itself; a request that fails would lead away from it.
    if (getImpactedServices(state).includes(ImpactedServiceTypes.FMS)) return true;
    dispatch(setTriggered(true));
    const openErrorPage = () => {
      if (!isAwaited(product)) return;
      resetToErrorFallbackScreen();
      captureMessage(
        'Redirecting to page not found due to account portfolios fetch failure',
        { action: 'redirect_to_error_screen', url: 'ACCOUNT_PORTFOLIOS_INFO' },
        { level: 'error' },
      );
    };
    const giveUp = () => {
      // The product's next screen asks for it again. First, since the open one would do so at once.
      dispatch(setInitialise(false));
      dispatch(setTriggered(false));
      dispatch(unlessDown(ImpactedServiceTypes.FMS, openErrorPage));
    };
    dispatch(
      fetchAccountPortfolios(
        () => dispatch(setReady(true)),
        giveUp,
        // Whose session has ended sees the login.
        { showLoader: false, onAuthFailure: () => {} },
        pageType,
      ),
    );
    if (getIsAccountInfoFetched(state)) return;
    dispatch(setAccountInfoTriggered());
    dispatch(fetchAccountInfo(undefined, { showLoader: false }));
  };
const fetchCashManagementData = fetchWealthHomeData(ProductEnum.CASH);
const fetchManagedPortfoliosData = fetchWealthHomeData(ProductEnum.MANAGED);

const fetchHoldingsData: PrefetchStep = (dispatch) => {
  dispatch(fetchHoldings());
};

const fetchTradeDiscoverData: PrefetchStep = (dispatch) => {
  const state = getStore().getState();
  if (selectDiscoverData(state, ExchangeEnum.US)?.collections?.length) return true;
  for (const { value } of getEnabledExchanges(state)) dispatch(fetchDiscoverData(value));
};

registerPrefetch(ActRoutes.DISCOVER, fetchTradeDiscoverData);
registerPrefetch(Routes.CM_HOME_TAB, fetchCashManagementData);
registerPrefetch(Routes.MP_HOME_TAB, fetchManagedPortfoliosData);
registerPrefetch(Routes.BROKERAGE_HOME_TAB, fetchHoldingsData);
