import { apiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';

export interface PollAnswer {
  questionId: string;
  questionText: string;
  answer: string;
  followupAnswer?: string | null;
  serviceType?: string;
  answerList?: { questionText: string; answer: string }[];
}

export const sendPollResponse =
  (
    data: { answers: PollAnswer[] },
    onSuccess?: () => void,
    onFailure?: (failure: Failure) => void,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        method: 'POST',
        url: ApiUrls.POLL_RESPONSE,
        data,
        onSuccess: () => onSuccess?.(),
        onFailure,
      }),
    );
  };
