import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'order_details_button_clicks';

export const ORDERS_EVENTS = {
  screen_loads: () => ['screen_load', 'tr_view_order_details_page', [], 'Order details page'],
  buy_cell_button_click: (description: string = '') => [
    CLICKS,
    'tr_order_details_filter_checkbox_click',
    numbered(description),
    'Buy/Sell filter checkbox click',
  ],
  order_detail_card_click: () => [
    CLICKS,
    'tr_order_details_card_click',
    [],
    'order details card click',
  ],
  recurring_buy_card_click: () => [
    'recurring_buy_clicks',
    'tr_portfolio_recurring_buy_click',
    numbered('success'),
    'Recurring Buy card click',
  ],
} satisfies EventTable<string>;

export const ORDER_DETAILS_EVENTS = {
  order_detail_screen_loads: (ticker: string, side: string, status: string) => [
    'screen_load',
    'tr_order_detail',
    numbered(ticker, side, status),
    'order details screen',
  ],
  order_detail_cancel_button_click: () => [
    CLICKS,
    'tr_order_details_cancel_button_click',
    [],
    'Order details cancel button click',
  ],
  order_detail_back_button_click: () => [
    CLICKS,
    'tr_order_details_back_click',
    [],
    'Order details "Back"  button click',
  ],
} satisfies EventTable<string>;
