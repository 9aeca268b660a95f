import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const WITHDRAWAL_REASON_EVENTS = {
  REASON_SELECT: (portfolioId, reason, type) => [
    'withdraw_reason_page_clicks',
    'withdraw_reason_select',
    numbered('success', portfolioId, reason, type),
    'Withdrawal reason clicks',
    'Withdraw select clicked successfully',
  ],
  WITHDRAW_CLICK: (portfolioId, reason, type) => [
    'withdraw_reason_page_clicks',
    'withdraw',
    numbered('success', portfolioId, reason, type),
    'Click on withdraw button',
    'Withdraw proceed button clicked successfully',
  ],
} satisfies EventTable;
