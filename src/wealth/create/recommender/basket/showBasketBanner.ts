/*
 * Passes the message to the success banner with the shared duration.
 */
import { BANNER_DURATION, showSuccessNotificationBanner } from '@/ui/feedback/successBanner';

export const showBasketBanner = (text: string) =>
  showSuccessNotificationBanner(text, '', BANNER_DURATION, true);
