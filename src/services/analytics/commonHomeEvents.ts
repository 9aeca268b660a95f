import { type EventTable, numbered } from './eventTable';

const NUDGE_CARD_TEXT = 'Clicked on the nudge card on the common dashboard';

const click = (action: string, description: string) =>
  ['ovra_home_click', action, [], description] as const;

export const COMMON_HOME_EVENTS = {
  screenLoad: () => ['screen_load', 'ovra_home', [], 'Common dashboard viewed'],
  notificationClick: () =>
    click('notification_bell_click', 'Clicked on notification icon on common dashboard'),
  notificationViewAllClick: () =>
    click('notification_view_all_click', 'Clicked on view all notification on common dashboard'),
  notificationDismissClick: () =>
    click('notification_dismiss_click', 'Clicked on dismiss notification on common dashboard'),
  menuClick: () => click('menu_click', 'Clicked on menu icon on common dashboard'),
  brokerageClick: () => click('brokerage_click', 'Clicked on brokerage on common dashboard'),
  managedPortfolioClick: () =>
    click('managed_portfolio_click', 'Clicked on managed portfolio on common dashboard'),
  cashManagedmentClick: () =>
    click('cash_management_click', 'Clicked on cash management on common dashboard'),
  maskValuesClick: () => click('mask_values_click', 'Clicked on discreet eye to mask values'),
  unmaskValuesClick: () => click('unmask_values_click', 'Clicked on discreet eye to unmask values'),
  pnlFilterClick: (filter) => [
    'ovra_home_click',
    'pnl_filter_click',
    numbered(filter),
    'Clicked on the pnl filter on commopn dashboard',
  ],
  nudgeCardClick: (target, id, type) => [
    'ovra_home_click',
    'nudge_card_click',
    numbered(target, id, type),
    NUDGE_CARD_TEXT,
  ],
  nudgeCardImpression: (target, id, type) => [
    'ovra_home_click',
    'nudge_card_impression',
    numbered(target, id, type),
    NUDGE_CARD_TEXT,
  ],
  connectNudgeCardClick: (vertical, target, id, type) => [
    'connect_button_clicks',
    'nudge_card_click',
    numbered(vertical, target, id, type),
    '',
  ],
  connectNudgeCardImpression: (vertical, target, id, type) => [
    'connect_button_clicks',
    'nudge_card_impression',
    numbered(vertical, target, id, type),
    '',
  ],
} satisfies EventTable;
