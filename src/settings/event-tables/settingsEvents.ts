import { type EventTable, numbered } from '@/services/analytics/eventTable';

const click = (action: string, description: string, ...labels: string[]) =>
  ['settings_clicks', action, numbered(...labels), description] as const;

/** The brokerage's settings. */
export const SETTINGS_EVENTS = {
  personalDetialClick: () =>
    click('tr_menu_settings_personal_details_click', 'Personal details click'),
  bankDetailsClick: () => click('tr_menu_settings_bank_details_click', 'Bank details click'),
  currancyChangeClick: () =>
    click(
      'tr_menu_settings_my_reporting_currency_change_click',
      'My reporting currency change click',
    ),
  dayTradesClick: () => click('tr_menu_settings_day_trades_click', 'Day trades click'),
  orderReviewClick: (label = '') =>
    click('tr_menu_settings_order_review_toggle_click', 'Order review on/off toggle', label),
  priceAlertsClick: () =>
    click('tr_menu_settings_alerts_settings_click', 'Settings page Alerts click'),
} satisfies EventTable<string>;
