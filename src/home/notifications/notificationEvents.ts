import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const NOTIFICATION_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_notifications', [], 'Notifications page screen load'],
  viewOrderHistoryClick: (desc) => [
    'view_order_history_button_clicks',
    'tr_notifications_view_order_history_button_click',
    numbered('success', desc),
    'View order history button click',
  ],
  viewTransferHistoryClick: (desc) => [
    'view_transaction_history_button_clicks',
    'tr_notification_view_transaction_history_button_click',
    numbered('success', desc),
    'View transaction history button click',
  ],
  topUpClick: () => [
    'notification_button_clicks',
    'tr_notifications_insufficient_balance_top_up_click',
    [],
    'Top up on Notifications page clicked',
  ],
  wealthNotificationClick: (desc, desc2) => [
    'notification_button_clicks',
    'wl_notifications_click',
    numbered('success', desc, desc2),
    'Wealth notification clicked',
  ],
} satisfies EventTable;
