import type { DailyPulseABTestingCategory } from '@/constants/trade';
import { type EventTable, named } from '@/services/analytics/eventTable';

/** Each event names the customer's variant, so that the two can be compared. */
export const INSIGHTS_EVENTS = (variant: DailyPulseABTestingCategory) =>
  ({
    screenLoad: () => ['screen_load', 'tr_daily_pulse', named({ variant }), 'Daily pulse loaded'],
    buttonClick: (text, look, category) => [
      'daily_pulse_clicks',
      'tr_daily_pulse_button_click',
      named({ Label1: text, Label2: look, Label3: category, variant }),
      'Click on a button under a daily pulse card',
    ],
    feedbackClick: (thumb, security) => [
      'daily_pulse_clicks',
      'tr_daily_pulse_feedback_click',
      named({ Label1: thumb, Label2: security, variant }),
      'Feedback on a daily pulse card',
    ],
  }) satisfies EventTable;
