import { type EventTable, numbered } from '@/services/analytics/eventTable';

const click = (action: string, description: string) =>
  ['menu_clicks', action, [], description] as const;

/** The menu of the brokerage. */
export const DRAWER_EVENTS = {
  wealthSwitchClick: () => [
    'platform_switch_clicks',
    'wealth_button_click',
    [],
    'Trade menu wealth switch click',
  ],
  screen_loads: () => ['screen_load', 'tr_menu', [], 'Menu click screen load'],
  myFundClick: () => click('tr_menu_my_funds_click', 'Menu My Funds click'),
  orderDetailClick: () => click('tr_menu_order_details_click', 'Menu Order Details click'),
  settingClick: () => click('tr_menu_settings_click', 'Menu Settings click'),
  reportsClick: () => click('tr_menu_reports_click', 'Menu Reports click'),
  pricingClick: () => click('tr_menu_menu_pricing_click', 'Menu Pricing click'),
  referrralsClick: () => click('tr_menu_promos_referrals_click', 'Menu Promos/Referrals click'),
  referralInviteClick: () => [
    'account_setting_clicks',
    'referral_click',
    numbered('success'),
    'referral clicked on account settings page',
    'referral clicked on account settings page successfully',
  ],
  helpClick: () => click('tr_menu_help_click', 'Menu Help click'),
  logoutClick: () => ['log_out_clicks', 'tr_log_out_button_click', [], 'Log out click'],
  priceAlertsClick: () =>
    click('tr_menu_alerts_click', 'user clicks on Alerts from the Hamburger menu'),
} satisfies EventTable;
