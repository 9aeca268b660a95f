import { type EventTable, numbered } from '@/services/analytics/eventTable';

const eventOf =
  (category: string) =>
  (action: string, description: string, ...labels: string[]) =>
    [category, action, numbered(...labels), description] as const;
const load = eventOf('screen_load');
const settingsClick = eventOf('alerts_clicks');
const targetClick = eventOf('target_price_alert_clicks');
const movementClick = eventOf('stock_movement_alert_clicks');

export const ALERT_SETTINGS_EVENTS = {
  screenLoad: () => load('tr_alerts_settings_page', 'fired when Alerts settings page opens'),
  smaClick: () =>
    settingsClick(
      'tr_alerts_settings_page_stock_movement_click',
      'the stock movement alerts tab is clicked',
    ),
  tpaClick: () =>
    settingsClick(
      'tr_alerts_settings_page_target_price_click',
      'the target price alerts tab is clicked',
    ),
} satisfies EventTable;

export const TARGET_PRICE_ALERT_EVENTS = {
  screenLoad: () => load('tr_target_price_alerts', 'the target price alerts page opens'),
  editClick: () =>
    targetClick('tr_target_price_alerts_edit_click', 'user taps on an existing alert to edit'),
  logoClick: () =>
    targetClick('tr_target_price_alerts_logo_click', 'user taps on a logo from the alert card'),
  cardLeftSwipe: () =>
    targetClick('tr_target_price_alerts_swipe', 'user swipes right to delete an alert'),
  cardDeleteClick: () =>
    targetClick(
      'tr_target_price_alerts_delete_click',
      'user swipes and then taps on delete to delete an alert',
    ),
  createNewAlertClick: () =>
    targetClick('tr_target_price_alerts_create_new_click', 'user taps on "Create new alert"'),
} satisfies EventTable;

export const STOCK_MOVEMENT_ALERT_EVENTS = {
  screenLoad: () =>
    load('tr_stock_movement_alerts_settings', 'the stock movement alerts page opens'),
  watchlistMovementClick: (label = '') =>
    movementClick(
      'tr_stock_movement_alerts_watchlist_movement_click',
      'Watchlist stock movement toggle',
      label,
    ),
  portfolioMovementClick: (label = '') =>
    movementClick(
      'tr_stock_movement_alerts_portfolio_movement_click',
      'Portfolio stock movement toggle',
      label,
    ),
  allowPushNotificationsClick: () =>
    movementClick(
      'tr_stock_movement_alerts_allow_push_deeplink_snackbar_click',
      'Allow push notifications in snackbar deeplink click',
    ),
  alertModalLoad: () =>
    load(
      'tr_stock_movement_alerts_turn_on_alerts_modal',
      'Turn on alerts by allowing push modal load',
    ),
  alertModalAllowClick: () =>
    movementClick(
      'tr_stock_movement_alerts_modal_allow_click',
      'Turn on alerts by allowing push modal Allow click',
    ),
  alertModalCancelClick: () =>
    movementClick(
      'tr_stock_movement_alerts_modal_cancel_click',
      'Turn on alerts by allowing push modal Cancel click',
    ),
  turnOffConfirmationModalLoad: () =>
    load(
      'tr_stock_movement_alerts_turn_off_confirmation_modal',
      'Turn off alert confirmation modal',
    ),
  turnOffConfirmationModalTurnOffClick: (label = '') =>
    movementClick(
      'tr_stock_movement_alerts_turn_off_confirmation_modal_turn_off_click',
      'Turn off alert confirmation modal "Turn off" click',
      label,
    ),
  turnOffConfirmationModalKeepOnClick: (label = '') =>
    movementClick(
      'tr_stock_movement_alerts_turn_off_confirmation_modal_keep_alert_on_click',
      'Turn off alert confirmation modal "Keep alert on" click',
      label,
    ),
} satisfies EventTable<string>;
