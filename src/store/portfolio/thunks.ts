import { endExpiredSession } from '@/app/init/sessionThunks';
import { apiAction, type ApiOptions, type Failure, fillPath } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { isUnknown } from '@/app/request/outcome';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { getStrings } from '@/localisation/strings';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import type { AppThunk } from '@/store/types';
import {
  hideLoaderAction,
  showLoaderAction,
  showSuccessPopup,
  showTopBarText,
} from '@/store/ui/slice';
import { fetchAccountPortfolios, refreshAfterChange } from '@/store/user/accountThunks';
import { getIsSRSPortfolio } from '@/utils/portfolios';
import { resetPortfolioContentData } from '@/wealth/catalogue/store/slice';

import { fetchPortfolioDetails, loadPortfolio } from './fetchPortfolioDetails';
import type { PortfolioChange } from './records';
import { getPortfolio } from './selectors';
import { editPortfolio, type PortfolioId, setDeletePortfolio, setFitBannerShown } from './slice';

type OnFailure = (failure: Failure, message?: string) => void;

export { fetchPortfolioDetails, loadPortfolio };

interface ChangeOptions extends Pick<
  ApiOptions<unknown>,
  'customHeaders' | 'onFinish' | 'shouldSetUnauthenticated'
> {
  /** It does something instead of setting it, so it mustn't be done twice. */
  isAct?: boolean;
}

/** All changes of a portfolio go through here. */
export const updatePortfolioInfo =
  (
    portfolioId: PortfolioId,
    data: PortfolioChange,
    onSuccess?: () => void,
    onFailure?: OnFailure,
    { isAct = false, ...options }: ChangeOptions = {},
  ): AppThunk =>
  (dispatch) => {
    const request = {
      ...options,
      method: 'PATCH' as const,
      url: fillPath(`${ApiUrls.PORTFOLIO_URL}{{portfolioId}}`, { portfolioId }),
      data,
      onSuccess: () => onSuccess?.(),
      onFailure,
    };
    dispatch(isAct ? sendOnce(request) : apiAction(request));
  };

/** The same as a promise, with the headers that prove who asks. Every failure is thrown, also that of the session. */
export const updatePortfolioVarChosen =
  (
    portfolioId: PortfolioId,
    data: PortfolioChange,
    options?: Pick<ChangeOptions, 'customHeaders' | 'isAct'>,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    new Promise((resolve, reject) => {
      const fail = (failure: Failure) => {
        dispatch(endExpiredSession(failure));
        reject(failure);
      };
      const own = { ...options, shouldSetUnauthenticated: false };
      dispatch(updatePortfolioInfo(portfolioId, data, resolve, fail, own));
    });

/** Takes a portfolio that was never funded off the customer's list. */
export const deletePortfolio =
  (
    portfolioId: PortfolioId,
    /** Called with the outcome, and again without one when the request is over. */
    onFinish: (outcome?: 'success' | 'failure', failure?: Failure) => void,
    texts: { portfolio_deletion_success_text?: string } = {},
  ): AppThunk =>
  (dispatch, getState) => {
    const type = getPortfolio(getState(), portfolioId)?.type;
    const onDeleted = () => {
      onFinish('success');
      dispatch(setDeletePortfolio(portfolioId));
      const text = texts.portfolio_deletion_success_text;
      if (text) dispatch(showSuccessPopup(text));
      // Those into the portfolio ended with it.
      dispatch(catchUp(getStandingInstructionDetails()));
    };
    const onFailure: OnFailure = (failure, message) => {
      onFinish('failure', failure);
      // It may be gone all the same, which the caller says.
      if (isUnknown(failure)) return;
      dispatch(showTopBarText(message || getStrings(getState()).errors.unknown_error_text));
    };
    dispatch(
      updatePortfolioInfo(portfolioId, { hidden: true }, onDeleted, onFailure, {
        isAct: true,
        onFinish: () => {
          onFinish();
          // Each can be held once, so the catalogue offers it again. It may be gone also after a lost answer.
          if (getIsSRSPortfolio(type)) dispatch(resetPortfolioContentData());
        },
      }),
    );
  };

/** Changes a portfolio and shows it changed at once; the list follows. */
export const updatePortfolio =
  (
    portfolioId: PortfolioId,
    data: PortfolioChange,
    edited: { name: string; goalObjective: string } | undefined,
    onDone: () => void,
    texts?: { portfolio_update_success_message_text: string },
    successMessage?: string,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(showLoaderAction({ loaderTheme: 'dark' }));
    const onSaved = () => {
      if (edited) dispatch(editPortfolio({ ...edited, portfolioId }));
      dispatch(catchUp(fetchAccountPortfolios()));
      dispatch(hideLoaderAction());
      onDone();
      const message = successMessage || texts?.portfolio_update_success_message_text;
      if (message) dispatch(showSuccessPopup(message));
    };
    const fail: OnFailure = (...failure) => {
      dispatch(hideLoaderAction());
      onFailure?.(...failure);
    };
    dispatch(updatePortfolioInfo(portfolioId, data, onSaved, fail));
  };

export const updatePortfolioDetails =
  (portfolioId: PortfolioId, data: PortfolioChange, showLoader = true): AppThunk =>
  (dispatch) => {
    if (showLoader) dispatch(showLoaderAction({ loaderTheme: 'dark' }));
    const reload = () => dispatch(catchUp(loadPortfolio(portfolioId, showLoader)));
    const onFinish = () => dispatch(hideLoaderAction());
    dispatch(updatePortfolioInfo(portfolioId, data, reload, undefined, { onFinish }));
  };

/** Fixes today's rate of a guaranteed portfolio for its term. */
export const lockInPortfolio =
  (
    portfolioId: PortfolioId,
    data: { showReinvestOption?: boolean },
    onDone?: () => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce({
        url: ApiUrls.LOCK_IN_PORTFOLIO,
        data: { portfolioId, ...data },
        isWantedOnce: true,
        onSuccess: () => {
          dispatch(refreshAfterChange({ showLoader: false, shouldUpdateAccountInfo: false }));
          onDone?.();
        },
        onFailure,
      }),
    );
  };

/** The customer has seen the rate that a deposit will get. */
export const confirmCashRate =
  (
    portfolioId: PortfolioId,
    data: { acknowledgedRate: number },
    onSuccess?: (answer: unknown) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'POST',
        url: ApiUrls.CASH_RATE_CONFIRMATION,
        interpolateValues: { portfolioId },
        data,
        showLoader: true,
        onSuccess,
        onFailure,
      }),
    );
  };

/** Banners of money that has arrived; they are gone at once, whatever the server answers. */
export const hidePortfolioFITBanner =
  (portfolioId: PortfolioId, ids: number[]): AppThunk =>
  (dispatch) => {
    const bannerIds = ids.join(',');
    dispatch(setFitBannerShown(bannerIds));
    dispatch(
      apiAction({
        method: 'POST',
        url: ApiUrls.HIDE_PORTFOLIO_FIT_BANNERS,
        interpolateValues: { portfolioId },
        params: { bannerIds },
      }),
    );
  };

type ManagementFees = { month: string; fee: number }[];

/** Newest first @public */
export const fetchManagementFees =
  (
    portfolioId: PortfolioId,
    onSuccess: (fees: ManagementFees) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<ManagementFees>({
        url: ApiUrls.MANAGEMENT_FEE,
        interpolateValues: { portfolioId },
        onSuccess,
        onFailure,
      }),
    );
  };
