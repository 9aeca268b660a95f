import { apiAction, type Failure } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { ApiUrls } from '@/constants/endpoints';
import { ProductEnum } from '@/constants/products';
import { getStrings } from '@/localisation/strings';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { showTopBarText } from '@/store/ui/slice';

import { fetchUserInfoData } from './accountThunks';
import { fetchKycDetails } from './kycThunks';
import { selectOnboardingFlowSelection } from './onboardingSelectors';
import type { FlowType } from './records';
import {
  setIncomeRebalanceConsent,
  setShowFirstPortfolioLive,
  updateReSignATContract,
  updateUserInfoData,
} from './slice';

type OnFailure = (failure: Failure) => void;

export const setFirstPortfolioVideoSeen =
  (onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.FIRST_LIVE_PORTFOLIO_VIDEO_STATUS,
        data: { status: 'SEEN' },
        onSuccess: () => {
          dispatch(setShowFirstPortfolioLive(false));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

/** The steps that follow depend on who chooses the portfolio. @public */
export const setOnboardingFlowType =
  (
    flowType: FlowType,
    onSuccess?: () => void,
    onFailure?: OnFailure,
    refetchKyc = true,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.ACCOUNT_ONB_FLOW_TYPE,
        interpolateValues: { flowType },
        showLoader: true,
        onSuccess: () => {
          dispatch(updateUserInfoData({ portfolioSelectionFlowType: flowType }));
          // Without the new steps the onboarding can't go on, so their failure is the caller's.
          if (refetchKyc) dispatch(fetchKycDetails(onSuccess, onFailure, true));
        },
        onFailure,
      }),
    );
  };

/** Who chooses for themselves is no longer led by the recommender. */
export const leaveRecommender =
  (onSuccess: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    if (selectOnboardingFlowSelection(getState()) !== 'PORTFOLIO_AI') onSuccess();
    else dispatch(setOnboardingFlowType('DIY', onSuccess, onFailure));
  };

export const enableExtensionFlowType =
  (data: { serviceType: ProductEnum }, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.ENABLE_EXTENSION_FLOW,
        data,
        showLoader: true,
        onSuccess: () => {
          dispatch(fetchUserInfoData());
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export const pushNotificationOptInStatus =
  (data: { optedIn: boolean }, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.MOENGAGE_PUSH_NOTIFICATION,
        data,
        onSuccess: () => {
          // The switch goes by it, also when it can't be read back.
          dispatch(updateUserInfoData({ isPushOptedIn: data.optedIn }));
          dispatch(catchUp(fetchUserInfoData(), onSuccess));
        },
        onFailure: (failure) => {
          onFailure?.(failure);
          dispatch(showTopBarText(getStrings(getState()).errors.unknown_error_text));
        },
      }),
    );
  };

/** @public */
export const updateIncomeRebalanceConsent =
  (
    rebalanceConsent: boolean,
    showLoader = false,
    onSuccess?: (answer: { rebalanceConsent: boolean }) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<{ rebalanceConsent: boolean }>({
        method: 'PATCH',
        url: ApiUrls.INCOME_REBALANCE_CONSENT,
        data: { rebalanceConsent },
        showLoader,
        onSuccess: (answer) => {
          dispatch(setIncomeRebalanceConsent(rebalanceConsent));
          onSuccess?.(answer);
        },
        onFailure,
      }),
    );
  };

/** Signs the brokerage's changed contracts for one exchange. */
export const reSignATContractAction =
  (exchange: string, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'POST',
        url: ApiUrls.RE_SIGN_CONTRACT,
        data: { serviceType: ProductEnum.ACTIVE_TRADING, exchange },
        onSuccess: () => {
          dispatch(updateReSignATContract({ [exchange]: false }));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export const updateUserTradeDetails =
  (
    data: { isInterestIncomeOptedIn: boolean },
    onSuccess?: () => void,
    onFailure?: (failure: Failure, message?: string) => void,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction({
        method: 'PATCH',
        service: 'tavrel',
        url: ApiUrls.USER_TRADE_PORTFOLIO_DETAILS,
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        data,
        onSuccess: () => {
          // The next screen goes by it, also where the user info comes late or not at all.
          dispatch(updateUserInfoData(data));
          dispatch(fetchUserInfoData());
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };
