import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

export const MANUAL_CAPTCHA_EVENTS = {
  CAPTCHA_SCREEN_LOAD: (): AnalyticsEventTuple => [
    'screen_load',
    'manual_captcha_load',
    [],
    'manual captcha screen load',
  ],
  CAPTCHA_SOLVED: (): AnalyticsEventTuple => [
    'button_click',
    'manual_captcha_solved',
    [],
    'manual captcha solved',
  ],
};
