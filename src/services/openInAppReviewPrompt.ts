import { GA_STATUS_CODES } from '@/constants/analytics';
import { askForReview } from '@/platform/storeReview';
import dayjs from '@/utils/dayjs';

import { logEvent } from './analytics/logEvent';
import { captureMessage, describeError } from './crashReporting';
import { keyValueStorage } from './storage/keyValueStorage';

const ASKED_ON = 'storeRatingRateUsBtnClickedOn';
const OPENED_ON = 'storeRatingFlowFinishedSuccessfullyOn';

export const wasAskedForReview = () => keyValueStorage.getString(ASKED_ON) !== undefined;

/** Asks for a rating in the store. The events are logged under the given name. */
export function openInAppReviewPrompt(event: string) {
  const today = dayjs().format('YYYY-MM-DD');
  const log = (action: string, outcome: string) =>
    logEvent(
      event,
      action,
      [{ name: 'Label1', desc: GA_STATUS_CODES.SUCCESS }],
      'Store rating pop up',
      outcome,
    );
  log('rate_us_clicked', 'Rate us button clicked successfully');
  keyValueStorage.setString(ASKED_ON, today);
  askForReview().then(
    (isOpen) => {
      if (!isOpen) return;
      log('store_rating_pop_up_opened', 'Store rating pop up opened successfully');
      keyValueStorage.setString(OPENED_ON, today);
    },
    (error: unknown) =>
      captureMessage(`In-app review failed. error: ${JSON.stringify(describeError(error))}`),
  );
}
