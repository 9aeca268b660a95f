import { apiAction, dispatchApiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { fetchUnreadNotification } from '@/store/trade-user/thunks';
import type { AppThunk } from '@/store/types';
import {
  fetchTradeAnnouncementsData,
  fetchWealthAnnouncementsData,
} from '@/store/user/contentThunks';

import type { OneOvraPricing, PollQuestion, PollServiceType } from './records';
import { setCommonHomepageData, setCommonHomepageDataFailure } from './slice';

type OnFailure = (failure: Failure) => void;

export const fetchCommonHomepageData = () =>
  dispatchApiAction({
    url: ApiUrls.COMMON_HOMEPAGE,
    version: 2,
    type: setCommonHomepageData.type,
    errorType: setCommonHomepageDataFailure.type,
  });

/** What the home tells beside the money. */
export const fetchHomeNews = (): AppThunk => (dispatch, getState) => {
  dispatch(fetchWealthAnnouncementsData());
  dispatch(fetchTradeAnnouncementsData());
  if (selectPortfolioId(getState())) dispatch(fetchUnreadNotification());
};

/** What is shown stays until the new record is there. */
export const refreshCommonHomepageData = (): AppThunk => (dispatch) => {
  dispatch(fetchCommonHomepageData());
  dispatch(fetchHomeNews());
};

export const getCsatQuestions =
  (
    serviceType: PollServiceType,
    onSuccess?: (questions: PollQuestion[]) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<PollQuestion[]>({
        url: ApiUrls.GET_QUESTIONS,
        params: { serviceType },
        onSuccess,
        onFailure,
      }),
    );
  };

/** Without questions nobody is asked, so a failure is told to nobody. */
export const fetchQuestions = (
  serviceType: PollServiceType = 'COMMON',
  onSuccess?: (questions: PollQuestion[]) => void,
) => getCsatQuestions(serviceType, onSuccess);

export const fetchOneOvraPricing =
  (onSuccess?: (pricing: OneOvraPricing) => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(apiAction<OneOvraPricing>({ url: ApiUrls.COMMON_PRICING, onSuccess, onFailure }));
  };
