import { type EventTable, named } from './eventTable';

export const TARGET_PRICE_ALERT_MODAL_EVENTS = {
  screenLoad: (ticker) => [
    'screen_load',
    'tr_target_price_alerts_modal',
    named({ label1: ticker }),
    'Alert modal opens',
  ],
  keyboardTap: () => [
    'target_price_alert_modal_clicks',
    'tr_target_price_alerts_modal_price_clicks',
    [],
    'user taps on the keypad',
  ],
  percentageButtonTap: (percentage) => [
    'target_price_alert_modal_clicks',
    'tr_target_price_alerts_modal_percentage_clicks',
    named({ label1: percentage }),
    'Price change via percentage buttons',
  ],
  existingAlertsClick: () => [
    'target_price_alert_modal_clicks',
    'tr_target_price_alerts_modal_existing_alerts_clicks',
    [],
    '"View your existing stock alerts"',
  ],
  alertCreatedModal: () => [
    'screen_load',
    'tr_target_price_alerts_created',
    [],
    'alert has been created',
  ],
  alertEditedModal: () => [
    'screen_load',
    'tr_target_price_alerts_updated',
    [],
    'alert has been updated',
  ],
  maxAlertsModal: () => [
    'screen_load',
    'tr_target_price_alerts_cap_modal',
    [],
    'the max alerts reached modal is displayed',
  ],
  maxAlertsModalReview: () => [
    'target_price_alert_cap_modal_clicks',
    'tr_target_price_alerts_cap_modal_review_click',
    [],
    'the cap modal is displayed and user presses on "Review alerts"',
  ],
  maxAlertsModalCancel: () => [
    'target_price_alert_cap_modal_clicks',
    'tr_target_price_alerts_cap_modal_cancel_click',
    [],
    'the cap modal is displayed and user presses on "Cancel"',
  ],
  enablePushNotifModal: () => [
    'screen_load',
    'tr_target_price_alerts_turn_on_alerts_modal',
    [],
    'push modal is displayed as user has push notification disabled',
  ],
  enablePushNotifCancelClick: () => [
    'target_price_alert_push_modal_clicks',
    'tr_target_price_alerts_modal_cancel_click',
    [],
    'user clicked on "Cancel" on push modal',
  ],
  enablePushNotifAllowClick: () => [
    'target_price_alert_push_modal_clicks',
    'tr_target_price_alerts_modal_allow_click',
    [],
    'user clicked on "Allow" on push modal',
  ],
} satisfies EventTable;
