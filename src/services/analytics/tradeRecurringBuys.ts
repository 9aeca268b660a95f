import { type EventTable, numbered } from './eventTable';

export const RECURRING_BUY_EVENTS = {
  screenLoad: (source) => [
    'screen_load',
    'tr_recurring_buy',
    numbered(source),
    'Recurring Buy page',
  ],
  screenLoadEmptyState: (source) => [
    'screen_load',
    'tr_recurring_buy_empty_state',
    numbered(source),
    'Recurring Buy page (empty state)',
  ],
  learnMoreClick: () => [
    'recurring_buy_clicks',
    'tr_recurring_buy_learn_more_click',
    [],
    'Recurring Buy page Learn More click',
  ],
  learnMoreScreen: () => [
    'screen_load',
    'tr_recurring_buy_learn_more',
    [],
    'Recurring Buy Learn More screen',
  ],
  editModalScreen: () => [
    'screen_load',
    'tr_update_update_recurring_buy',
    [],
    'Update recurring buy modal',
  ],
  setupClick: () => [
    'recurring_buy_clicks',
    'tr_recurring_buy_setup_click',
    [],
    'Recurring Buy page create set up click',
  ],
  updateType: (option) => [
    'recurring_buy_clicks',
    'tr_recurring_buy_select_update_option_click',
    numbered(option),
    'Selecting update options',
  ],
  updateContinueClick: (option) => [
    'recurring_buy_clicks',
    'tr_recurring_buy_select_update_continue_click',
    numbered(option),
    'Selecting update options continue click',
  ],
  deleteModalLoad: () => [
    'screen_load',
    'tr_delete_recurring_buy_confirmation',
    [],
    'Delete recurring buy confirm modal',
  ],
  skipModalLoad: () => [
    'screen_load',
    'tr_skip_recurring_buy_confirmation',
    [],
    'Skip next recurring buy confirm modal',
  ],
  deleteSuccessModalLoad: () => [
    'screen_load',
    'tr_delete_recurring_buy_deleted',
    [],
    'Recurring Buy deleted successfully modal',
  ],
  deleteModalCancel: () => [
    'recurring_buy_clicks',
    'tr_delete_recurring_buy_cancel_click',
    [],
    'Delete recurring buy cancel button',
  ],
  deleteModalConfirm: () => [
    'recurring_buy_clicks',
    'tr_delete_recurring_buy_delete_click',
    [],
    'Delete recurring buy delete button',
  ],
  skipSuccessModalLoad: () => [
    'screen_load',
    'tr_skip_recurring_buy_skipped',
    [],
    'Recurring Buy skipped sucessfully modal',
  ],
  skipModalCancel: () => [
    'recurring_buy_clicks',
    'tr_skip_recurring_buy_cancel_click',
    [],
    'skip recurring buy cancel button',
  ],
  skipModalConfirm: () => [
    'recurring_buy_clicks',
    'tr_skip_recurring_buy_confirm_click',
    [],
    'skip recurring buy confirm button',
  ],
  topUpClick: () => [
    'recurring_buy_clicks',
    'tr_recurring_buy_insufficient_balance_add_funds_click',
    [],
    'top up button clicked',
  ],
} satisfies EventTable;

export const EDIT_ORDER_EVENTS = {
  screenLoad: () => [
    'screen_load',
    'tr_edit_recurring_buy',
    [],
    'Edit recurring buy screen (empty state)',
  ],
  onTextFocus: (ticker) => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_value_click',
    numbered(ticker),
    'Edit recurring buy value',
  ],
  onFrequencyRadioChange: (frequency, ticker) => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_frequency_click',
    numbered(ticker, frequency),
    'Edit Recurring buy frequency monthly vs weekly',
  ],
  onUpdateClick: () => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_update_click',
    [],
    'Edit recurring buy update click',
  ],
  updateModalLoad: () => [
    'screen_load',
    'tr_edit_recurring_buy_user_confirmation',
    [],
    'Edit recurring buy confirm modal',
  ],
  updateModalConfirm: () => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_save_click',
    [],
    'Edit recurring buy save button',
  ],
  updateModalCancel: () => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_cancel_click',
    [],
    'Edit recurring buy cancel button',
  ],
} satisfies EventTable;
