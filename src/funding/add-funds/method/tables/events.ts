/*
 * Builds the tuples that the add-funds pages hand to the analytics logger: category, action,
 * labels, description and sometimes an outcome. The tables hold functions, so values known only at
 * the time of the event, such as the currency, are filled in then. Where a unified label is
 * passed, its labels follow the numbered ones. The order inside a tuple carries the meaning, so an
 * element can't be dropped or moved.
 */
import { STANDING_INSTRUCTION_URL } from '@/constants/links';
import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, named, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

import type { FundMethodKey } from './methodKeys';

/** The brokerage, or managed portfolios. */
export type ProductPrefix = 'tr' | 'wl';
type Value = AnalyticsLabel['desc'];

/** A method without one logs neither its currency nor what is copied. */
export const logCategories: Partial<Record<FundMethodKey, string>> = {
  PAYNOW: 'paynow_button_clicks',
  ONLINE_REMITTANCE: 'online_remittance_button_clicks',
  WIRE_TRANSFER: 'wire_transfer_button_clicks',
  FAST_GIRO: 'fast_giro_button_clicks',
};

/**
 * The texts stand apart from the event below so that the same click can be logged elsewhere with
 * identical wording.
 */
export const SCHEDULE_DEPOSIT_CLICK = {
  action: 'how_to_schedule_deposit_click',
  description: 'learn how to schedule deposit click',
  outcome: 'Blog link clicked successfully',
};

export const ADD_FUNDS_METHOD_EVENTS = {
  // The two branches put the currency in different places. For trading it is the first numbered
  // label, and category is ignored. Otherwise the event goes to category, and the currency appears
  // only in the outcome, as in "SGD currency selected".
  getCurrencyChangeEventData: (
    category: string,
    currency: string,
    isTrade: boolean,
    unified: string,
  ): AnalyticsEventTuple =>
    isTrade
      ? [
          'funds_transfer_clicks',
          'tr_funds_transfer_deposit_currency_selection_button_click',
          [...numbered(currency), ...getUnifiedLabel(unified)],
          'Deposit currency selection button click',
        ]
      : [
          category,
          'currency_radio_click',
          [...numbered('success'), ...getUnifiedLabel(unified)],
          'Currency radio clicked',
          `${currency} currency selected`,
        ],
  // Labels are numbered by position: the copied field is first, the currency second. Swapping them
  // would mix up the two in the reports.
  getCopyEventData: (
    category: string,
    field: string,
    currency: string,
    unified: string,
  ): AnalyticsEventTuple => [
    category,
    'copy_symbol_click',
    [...numbered(field, currency), ...getUnifiedLabel(unified)],
    'Copy symbol click',
  ],
  screenLoad: (unified: string): AnalyticsEventTuple => [
    'screen_load',
    'fund_transfer_methods',
    getUnifiedLabel(unified),
    'Choose Fund Transfer Method app screen',
  ],
  // The prefix keeps the products apart in the category: 'wl' gives
  // wl_selected_fund_transfer_method_click.
  transferDoneClick: (
    prefix: ProductPrefix,
    type: string,
    unified: string,
  ): AnalyticsEventTuple => [
    `${prefix}_selected_fund_transfer_method_click`,
    'transfer_done_button_click',
    [...numbered(type), ...getUnifiedLabel(unified)],
    'Transfer done button click',
  ],
  depositInstructionsClickEventData: (): AnalyticsEventTuple => [
    'add_funds_clicks',
    SCHEDULE_DEPOSIT_CLICK.action,
    numbered('success', `url:${STANDING_INSTRUCTION_URL}`),
    SCHEDULE_DEPOSIT_CLICK.description,
    SCHEDULE_DEPOSIT_CLICK.outcome,
  ],
  // The empty list holds the place of the labels, as the description must stay fourth.
  transferLaterProceedClick: (): AnalyticsEventTuple => [
    'funds_transfer_clicks',
    'tr_funds_transfer_transfer_later_proceed_click',
    [],
    'Add funds page "I will transfer later" modal "Proceed" button',
  ],
};

/**
 * With satisfies, transferType gets its type from EventTable while the table keeps its exact keys.
 */
export const ADD_FUNDS_SUCCESS_EVENTS = {
  screenLoad: (transferType) => [
    'screen_load',
    'success_timeline_page_load',
    numbered(transferType),
    'Add Fund Success load',
  ],
} satisfies EventTable;

/**
 * The labels are named because they skip Label3. Numbered by position, type and status would slip
 * to 3 and 4.
 */
const qrClick =
  (action: string) =>
  (prefix: ProductPrefix, id: Value, type: Value, status: Value): AnalyticsEventTuple => [
    `${prefix}_add_funds_button_clicks`,
    action,
    named({ Label1: 'PayNow', Label2: id, Label4: type, Label5: status }),
  ];

export const ADD_FUNDS_CONTAINER_LOG_EVENTS = {
  savePayNowQR: qrClick('save_paynow_qr_code'),
  payNowHowTo: qrClick('paynow_qr_code_how_to_use'),
};
