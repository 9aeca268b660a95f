import type { EventTable } from '@/services/analytics/eventTable';

export const ACT_WITHDRAWAL_EVENTS = {
  convertClick: () => [
    'funds_transfer_clicks',
    'tr_funds_transfer_withdraw_convert_currency_click',
    undefined,
    'Withdraw funds screen, convert currency click',
  ],
} satisfies EventTable;
