import { type EventTable, named, numbered } from './eventTable';

export const ADD_FUNDS_EVENTS = {
  SAVE_QR_CODE_CLICK: (id, type, status) => [
    'add_funds_button_clicks',
    'save_paynow_qr_code',
    named({ Label1: 'PayNow', Label2: id, Label4: type, Label5: status }),
    'Save paynow qr code',
  ],
  OPEN_NOT_WORKING_CLICK: (id, type, status) => [
    'add_funds_button_clicks',
    'paynow_qr_code_not_working_open',
    named({ Label1: 'PayNow', Label2: id, Label4: type, Label5: status }),
    'Open paynow QR code',
  ],
  CLOSE_NOT_WORKING_CLICK: (id, type, status) => [
    'add_funds_button_clicks',
    'paynow_qr_code_not_working_close',
    named({ Label1: 'PayNow', Label2: id, Label4: type, Label5: status }),
    'Close paynow QR code',
  ],
} satisfies EventTable;

export const PROMO_CODE_MODAL_EVENTS = {
  APPLY_PROMO_PROMPT_CLICK: () => [
    'wl_add_funds_click',
    'apply_promo_prompt_click',
    [],
    'Have a promo/invitation code? click',
  ],
  APPLY_PROMO_POPUP_LOAD: () => [
    'component_load',
    '',
    named({ screen: 'wl_add_funds', component: 'apply_promo_popup' }),
    'Screen load for Apply Promo Modal',
  ],
  VERIFY_PROMO_CLICK: (result, message = '') => [
    'wl_add_funds_click',
    'verify_promo_click',
    named({ result, message }),
    'Verify Promo click',
  ],
  CANCEL_PROMO_CLICK: () => [
    'wl_add_funds_click',
    'cancel_promo_click',
    [],
    'Cancel Apply Promo Modal click',
  ],
  APPLY_PROMO_CLICK: (result, message = '') => [
    'wl_add_funds_click',
    'apply_promo_click',
    named({ result, message }),
    'Apply Promo click',
  ],
  TRANSFER_CONFIRM_CLICK: () => [
    'wl_add_funds_click',
    'transfer_confirmation_click',
    [],
    'I have transferred" Transfer Confirmation click',
  ],
} satisfies EventTable;

export const FUND_WITHDRAWAL_EVENTS = {
  REQUEST_WITHDRAWAL_CLICK: (id, currency, type, kind, amount) => [
    'withdraw_funds_click',
    'request_withdrawal_click',
    [
      ...numbered('success', id, currency, type, kind),
      { name: 'Label6', desc: amount, isAmount: true },
    ],
    'Withdraw funds button clicks',
    'Submit button clicked successfully',
  ],
  MANAGE_FUNDS: (type, id, currency, status) => [
    'screen_load',
    'manage_funds',
    numbered(id, currency, status, type),
    'manage funds screen',
    'manage funds screen opened successfully',
  ],
} satisfies EventTable;

export const TRANSFER_TIMELINE_EVENTS = {
  SCREEN_LOAD: (transactionType) => [
    'screen_load',
    'transfer_timeline',
    numbered(transactionType),
    'Screen load of transfer timeline',
  ],
} satisfies EventTable;

/** The flow is "onboarding" or "dashboard". */
export const TRANSFER_PLAN_EVENTS = {
  SETUP_TRANSFER_PLAN_SCREEN_LOAD: (type, flow) => [
    'screen_load',
    'setup_transfer_plan',
    numbered(type, flow),
    'Set up transfer plan screen',
  ],
  SETUP_TRANSFER_PLAN_CLICK: (type, flow) => [
    'transfer_plan_button_clicks',
    'setup_transfer_plan_click',
    numbered(type, flow),
    'Set up transfer plan click',
  ],
  TRANSFER_PLAN_LEARN_MORE_CLICK: (type, flow) => [
    'transfer_plan_button_clicks',
    'transfer_plan_learn_more_click',
    numbered(type, flow),
    'Transfer plan learn more click',
  ],
  TRANSFER_PLAN_NEXT_CLICK: (type, flow) => [
    'transfer_plan_button_clicks',
    'transfer_plan_next_click',
    numbered(type, flow),
    'Transfer plan next click',
  ],
  TRANSFER_PLAN_FORM_NEXT_CLICK: () => [
    'transfer_plan_button_clicks',
    'transfer_plan_form_next_click',
    [],
    'Transfer plan form next click',
  ],
  TRANSFER_INSTRUCTION_SCREEN_LOAD: (type, currency, flow) => [
    'screen_load',
    'transfer_instruction',
    numbered(type, currency, flow),
    'Transfer instruction screen',
  ],
  TRANSFER_INSTRUCTION_PAYMENT_SCREEN_LOAD: (method, flow) => [
    'screen_load',
    'transfer_instruction_payment',
    numbered(method, flow),
    'Transfer instruction payment screen',
  ],
  TRANSFER_INSTRUCTION_SKIP_CLICK: () => [
    'transfer_plan_button_clicks',
    'transfer_instruction_skip_click',
    [],
    'Transfer instruction skip click',
  ],
  TRANSFER_LATER_CLICK: (method, flow) => [
    'transfer_plan_button_clicks',
    'transfer_later_click',
    numbered(method, flow),
    'Transfer later click',
  ],
  MADE_TRANSFER_CLICK: (method, flow) => [
    'transfer_plan_button_clicks',
    'made_transfer_click',
    numbered(method, flow),
    'Made transfer click',
  ],
  EDIT_TRANSFER_PLAN_CLICK: [
    'transfer_plan_button_clicks',
    'edit_transfer_plan_click',
    [],
    'Edit transfer plan click',
  ],
  EDIT_TRANSFER_PLAN_ONLOAD: (currency) => [
    'screen_load',
    'edit_transfer_plan',
    numbered(currency),
    'Edit transfer plan screen',
  ],
  SAVE_AND_PROCEED_CLICK: (currency) => [
    'transfer_plan_button_clicks',
    'save_and_proceed_click',
    numbered(currency),
    'Edit transfer plan save and proceed click',
  ],
} satisfies EventTable;
