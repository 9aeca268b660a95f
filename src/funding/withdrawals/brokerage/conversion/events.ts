/*
 * Builds the analytics entries for the currency conversion form and for the screen shown after a
 * conversion. Each function returns a tuple in a fixed order: event name, action, a third slot
 * that is either undefined or the result of numbered(), and a description. The satisfies check
 * holds both tables to the EventTable shape yet keeps each function's own signature, so
 * submitClick takes nothing while fromSelection requires a string.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'funds_transfer_clicks';
const SUCCESSFUL = 'tr_funds_transfer_currency_conversion_successful';

export const CONVERT_CURRENCY_EVENTS = {
  fromSelection: (desc: string) => [
    CLICKS,
    'tr_fund_transfer_currency_from_selection_button_click',
    numbered(desc),
    "Currency convert 'From' selection button click",
  ],
  toSelection: (desc: string) => [
    CLICKS,
    'tr_fund_transfer_currency_to_selection_button_click',
    numbered(desc),
    "Currency convert 'To' selection button click",
  ],
  convertAllClick: () => [
    CLICKS,
    'tr_funds_transfer_convert_all_click',
    undefined,
    'Convert all click',
  ],
  fxRateTooltipClick: () => [
    CLICKS,
    'tr_funds_transfer_exchange_rate_tooltip_click',
    undefined,
    'Exchange rate tooltip click',
  ],
  submitClick: () => [
    CLICKS,
    'tr_funds_transfer_submit_convert_currency_click',
    undefined,
    '"Convert currency" screen, convert button click',
  ],
  cancelClick: () => [
    CLICKS,
    'tr_funds_transfer_convert_currency_cancel_button_click',
    undefined,
    'Cancel currency conversion button click',
  ],
  confirmClick: () => [
    CLICKS,
    'tr_funds_transfer_convert_currency_confirm_button_click',
    undefined,
    'Confirm currency conversion button click',
  ],
} satisfies EventTable<string>;

export const CONVERT_CURRENCY_SUCCESS_EVENTS = {
  screenLoad: () => [
    'screen_load',
    SUCCESSFUL,
    undefined,
    'Convert currency Successful screen load',
  ],
  // Passes the same string as third slot that screenLoad sends as its action, which ties the click
  // to that screen; changing SUCCESSFUL changes both.
  conversionHistoryClick: () => [
    CLICKS,
    'tr_funds_transfer_conversion_history_button_click',
    numbered(SUCCESSFUL),
    'Conversion history button click',
  ],
} satisfies EventTable<string>;
