import { ActRoutes } from '@/constants/routes';
import { checkFromCampaign } from '@/services/campaignAttribution';

import { type EventTable, numbered } from './eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from './logEvent';

/** Takes the labels that describe the order: stock, exchange, direction, quantity, type and status. */
type OrderEvent = (order: readonly AnalyticsLabel[]) => AnalyticsEventTuple;

const firstTrade: OrderEvent = (order) => [
  'first_trade',
  'first_trade',
  order,
  'Triggered by first trade',
];
/** Counts advertisements that led to an order. */
const atTradeFirstOrder: OrderEvent = (order) => ['at_trade_first_order', '', order, '', '', false];

/** Singapore sells bundles, the other regions baskets. */
export const BASKET_ORDER_ANALYTICS = {
  screenLoad: (name, kind) => [
    'screen_load',
    'tr_basket_trade_execution',
    numbered(name, kind),
    'Loading basket trade execution page',
  ],
  tradeBuyBtnSlide: (name, kind) => [
    'basket_trade_button_clicks',
    'tr_basket_trade_slide_buy_click',
    numbered(name, kind),
    'Slide buy button',
  ],
} satisfies EventTable;

export const BUNDLE_ORDER_ANALYTICS = {
  screenLoad: (name, kind) => [
    'screen_load',
    'tr_bundle_trade_execution',
    numbered(name, kind),
    'Loading bundle trade execution page',
  ],
  tradeBuyBtnSlide: (name, kind) => [
    'bundle_trade_button_clicks',
    'tr_bundle_trade_slide_buy_click',
    numbered(name, kind),
    'Slide buy button',
  ],
} satisfies EventTable;

export const BUYING_POWER_EVENTS = {
  tooltipClick: () => [
    'trade_button_clicks',
    'tr_trade_buying_power_tooltip_click',
    [],
    'Buying power tooltip click',
  ],
  addFundsClick: () => [
    'trade_button_clicks',
    'tr_trade_add_fund_button_click',
    [],
    "Add fund 'plus' button click",
  ],
  tooltipClickGA: () => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_buying_power_tooltip_click',
    [],
    'Edit recurring buy Buying power tooltip click',
  ],
  tootipClickBasketTrade: () => [
    'basket_trade_button_clicks',
    'tr_basket_trade_buying_power_tooltip_click',
    [],
    'Click on buying power tooltip',
  ],
  addFundsClickGA: () => [
    'recurring_buy_clicks',
    'tr_edit_recurring_buy_add_fund_button_click',
    [],
    "Edit recurring buy Add fund 'plus' button click",
  ],
  addFundsClickBasketTrade: () => [
    'basket_trade_button_clicks',
    'tr_basket_trade_add_fund_button_click',
    [],
    'Click on add funds button',
  ],
  addFundsClickBundleTrade: () => [
    'bundle_trade_button_clicks',
    'tr_bundle_trade_add_fund_button_click',
    [],
    'Click on add funds button',
  ],
  tootipClickBundleTrade: () => [
    'bundle_trade_button_clicks',
    'tr_bundle_trade_buying_power_tooltip_click',
    [],
    'Click on buying power tooltip',
  ],
} satisfies EventTable;

export const ORDER_CONFIRM_MODAL_EVENTS = {
  tradingFeeTooltipClick: () => [
    'order_details_button_clicks',
    'tr_order_details_trading_fee_tooltip_click',
    [],
  ],
  clearingFeeTooltipClick: () => [
    'order_details_button_clicks',
    'tr_order_details_clearing_fee_tooltip_click',
    [],
  ],
} satisfies EventTable;

const recurringBuyEvents = {
  screenLoad: (source) => [
    'screen_load',
    'tr_trade_recurring_buy_frequency',
    numbered(source),
    'Recurring Buy page',
  ],
  confirmModalLoad: () => [
    'screen_load',
    'tr_trade_recurring_buy_summary',
    [],
    'Recurring Buy summary screen',
  ],
  handleEdit: () => [
    'trade_button_clicks',
    'tr_trade_recurring_buy_edit_value_click',
    [],
    'Recurring Buy frequency edit value',
  ],
  handleRecurringFrequency: (frequency) => [
    'trade_button_clicks',
    'tr_trade_recurring_buy_frequency_click',
    numbered(frequency),
    'Recurring Buy frequency monthly vs weekly',
  ],
  handleRepeatOn: (day) => [
    'trade_button_clicks',
    'tr_trade_recurring_buy_repeat_click',
    numbered(day),
    'Recurring buy "Repeat on" click',
  ],
  handleSubmit: (ticker, frequency) => [
    'trade_button_clicks',
    'tr_trade_recurring_buy_slide_review_click',
    numbered(ticker, frequency),
    'Recurring Buy review click',
  ],
  finalSubmit: (ticker, frequency) => [
    'trade_button_clicks',
    'tr_trade_recurring_buy_submit_click',
    numbered(ticker, frequency),
    'Recurring Buy submit click',
  ],
  stayFundedClick: (ticker, frequency) => [
    'trade_button_clicks',
    'tr_trade_stay_funded_click',
    numbered(ticker, frequency),
    'Stay funded click on Recurring buy successfully set up page',
  ],
} satisfies EventTable;

/** Setting a recurring buy up; the list of recurring buys has a table of its own. */
export const RECURRING_BUY_EVENTS = { ...recurringBuyEvents, firstTrade };

/** Of a recurring buy: whoever came from its page has edited it. */
const editOr = (route: AnalyticsLabel['desc']) =>
  route === ActRoutes.RECURRING_BUY_STOCK ? 'RecurringBuyEdit' : route;

export const TRADE_SUCCESS_EVENTS = {
  screenLoad: (ticker, exchange, isHeld, isPeerPick) => [
    'screen_load',
    'tr_trade_order_confirmation',
    numbered(
      ticker,
      exchange,
      checkFromCampaign(String(ticker)),
      isHeld ? 'existing' : 'new',
      isPeerPick ? 'Peer Picks' : undefined,
    ),
    'Order confirmation',
  ],
  basketOrderScreenLoad: (name) => [
    'screen_load',
    'tr_trade_order_confirmation',
    numbered(name),
    'Basket Order confirmation',
  ],
  orderPlacedAppsFlyerEvent: () => ['at_trade_order_placed', '', [], '', '', false],
  screenLoadRecurring: (ticker, frequency) => [
    'screen_load',
    'tr_trade_recurring_buy_submitted_sucessfully',
    numbered(ticker, frequency),
    'Recurring Buy submitted successfully screen',
  ],
  screenLoadRecurringEdit: () => [
    'screen_load',
    'tr_edit_recurring_buy_edited',
    [],
    'Recurring Buy edited',
  ],
  backToHomeClick: (route) => [
    'trade_button_clicks',
    'tr_trade_back_home_button_click',
    numbered(route),
    'Back to home button click',
  ],
  backToHomeClickRecurring: (route) => [
    'trade_button_clicks',
    'tr_trade_back_home_button_click',
    numbered(editOr(route)),
    'Back to home button click on both new recurring buy and edit recurring buy screens',
  ],
  viewOrdersClick: (route) => [
    'trade_button_clicks',
    'tr_trade_view_my_orders_button_click',
    numbered(route),
    'View my orders button click',
  ],
  viewOrdersClickRecurring: (route) => [
    'trade_button_clicks',
    'tr_trade_view_all_recurring_buys_button_click',
    numbered(editOr(route)),
    'View all recurring buys click on both new recurring buy and edit recurring buy screens',
  ],
  createAlertClick: (ticker, exchange) => [
    'trade_button_clicks',
    'tr_trade_create_alert_click',
    numbered(ticker, exchange),
    'the user clicks on "Create a price alert"',
  ],
} satisfies EventTable;

const tradeEvents = {
  orderTypeSelectionClick: (type, ticker) => [
    'trade_button_clicks',
    'tr_trade_order_type_click',
    numbered(type, ticker),
    'Order type selection click',
  ],
  timeInForceToggle: (type, timeInForce) => [
    'trade_button_clicks',
    'tr_trade_time_in_force_click',
    numbered(type, timeInForce),
    'Time in force selection click',
  ],
  sellAllButtonClick: (ticker) => [
    'trade_button_clicks',
    'tr_trade_sell_all_click',
    numbered(ticker),
    'Sell all button click',
  ],
  buySlide: (type, ticker) => [
    'trade_button_clicks',
    'tr_trade_slide_buy_click',
    numbered(type, ticker),
    'Slide buy button',
  ],
  sellSlide: (type, ticker) => [
    'trade_button_clicks',
    'tr_trade_slide_sell_click',
    numbered(type, ticker),
    'Slide sell button',
  ],
  orderReviewLoad: (ticker) => [
    'screen_load',
    'tr_trade_order_review',
    numbered(ticker),
    'Order review',
  ],
  buyConfirmation: (type, ticker) => [
    'trade_button_clicks',
    'tr_trade_buy_confirmation_click',
    numbered(type, ticker),
    'Buy confirmation click',
  ],
  sellConfirmation: (type, ticker) => [
    'trade_button_clicks',
    'tr_trade_sell_confirmation_click',
    numbered(type, ticker),
    'Sell confirmation click',
  ],
  firstBundleTrade: () => [
    'first_trade',
    'first_bundle_trade',
    [],
    'Triggered by first bundle trade',
  ],
  firstBasketTrade: () => [
    'first_trade',
    'first_basket_trade',
    [],
    'Triggered by first basket trade',
  ],
  bundleOddlotMarketConfirmProceedPress: () => [
    'bundle_trade_button_clicks',
    'tr_bundle_trade_odd_lot_proceed_click',
    [],
    'Proceed click on odd lot market order confirmation',
  ],
} satisfies EventTable;

export const TRADE_EVENTS = { ...tradeEvents, firstTrade, atTradeFirstOrder };
