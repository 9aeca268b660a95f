import { type EventTable, numbered } from '@/services/analytics/eventTable';

/** By where the buttons stand, then by side. */
export const TRADE_BUTTON_EVENTS = {
  holding: {
    BUY: (ticker) => [
      'portfolio_holding_button_click',
      'tr_portfolio_holdings_buy_stock_click',
      numbered(ticker),
      'Stock buy button click',
    ],
    SELL: (ticker) => [
      'portfolio_holding_button_click',
      'tr_portfolio_holdings_sell_stock_click',
      numbered(ticker),
      'Stock sell button click',
    ],
  },
  security: {
    BUY: (ticker) => [
      'stockdetail_button_clicks',
      'tr_stock_details_buy_trade_button_click',
      numbered(ticker),
      'Buy trade button click',
    ],
    SELL: (ticker) => [
      'stockdetail_button_clicks',
      'tr_stock_details_sell_trade_button_click',
      numbered(ticker),
      'Sell trade button click',
    ],
  },
} satisfies Record<string, EventTable>;
