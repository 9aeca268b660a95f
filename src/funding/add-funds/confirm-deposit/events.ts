import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const CONFIRM_DEPOSIT_EVENTS = {
  screenLoadData: [
    'screen_load',
    'confirm_deposit',
    numbered('success'),
    'Confirm deposit screen load',
  ],
  getSubmitBtnData: (portfolioId, currency) => [
    'confirm_deposit_button_clicks',
    'submit_click',
    numbered('success', portfolioId, currency),
    'Confirm deposit submit click',
  ],
  // As in the onboarding, only attribution and marketing count it.
  wlFundingFirstDepositSubmit: () => ['wl_funding_first_deposit_submit', '', [], '', '', false],
} satisfies EventTable;
