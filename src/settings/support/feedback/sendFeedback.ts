import type { ApiOptions } from '@/app/request/apiAction';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';

import type { FeedbackValues } from './feedbackForm';

export const sendFeedback = (
  { topic, feedback, imageUrls }: FeedbackValues,
  onSuccess: () => void,
  onFailure: ApiOptions<unknown>['onFailure'],
): AppThunk =>
  sendOnce({
    url: ApiUrls.FEEDBACK,
    data: { topic, feedback: feedback.trim(), imageUrls },
    isWantedOnce: true,
    onSuccess: () => onSuccess(),
    onFailure,
  });
