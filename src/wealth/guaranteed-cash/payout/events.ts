import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

const CATEGORY = 'portfolio_details_button_clicks';

const optionClick =
  (action: string, labels: string[], outcome: string) =>
  ({ id, currency, type }: Portfolio): AnalyticsEventTuple => [
    CATEGORY,
    action,
    numbered(...labels, id, currency, type),
    'Payout option',
    outcome,
  ];

export const PAYOUT_EVENTS = {
  toReinvest: optionClick(
    'payout_option_click',
    ['Payout to reinvest', 'Eligible'],
    'Payout to reinvest clicked successfully',
  ),
  deniedClosed: optionClick(
    'payout_option_click',
    ['Reinvest to Payout not allowed', 'Not Eligible'],
    'Ok button clicked successfully',
  ),
  cancelled: optionClick(
    'payout_option_confirmation_click',
    ['success'],
    'Cancel button clicked successfully',
  ),
};

export const BANK_EVENTS = {
  view: [
    CATEGORY,
    'view_bank_button_click',
    numbered('success'),
    'View bank details button is clicked',
    'View bank details button is clicked successfully',
  ],
  choose: [
    CATEGORY,
    'view_bank_button_click',
    [],
    'View bank details button click - Portfolio detail',
    'View bank details button click successfully',
  ],
  add: [
    CATEGORY,
    'add_bank_button_click',
    [],
    'Add bank button click - Portfolio detail',
    'Add bank button click successfully',
  ],
} satisfies Record<string, AnalyticsEventTuple>;
