import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'portfolio_button_clicks';
const STOCK_CLICKS = 'portfolio_holding_button_click';

export const HOLDINGS_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_portfolio_page', numbered('success'), 'Portfolio page'],
  viewSecurityClick: (ticker) => [
    CLICKS,
    'tr_portfolio_stock_view_security_click',
    numbered(ticker),
    'Stock view security button click',
  ],
  recurringClick: () => [
    'recurring_buy_clicks',
    'tr_portfolio_recurring_buy_click',
    [],
    'Recurring Buy card click',
  ],
  marketFilterSelect: (market) => [
    CLICKS,
    'tr_portfolio_holdings_market_filter_pill_click',
    numbered(market),
  ],
  holdingsCardClick: () => [CLICKS, 'tr_portfolio_holdings_order_card_details', []],
  addFundsClick: () => [
    CLICKS,
    'tr_portfolio_add_funds_button_click',
    [],
    'Add funds button clicked on portfolio screen ( No funds)',
  ],
  exploreAssetsClick: (market) => [
    CLICKS,
    'tr_portfolio_explore_assets_button_click',
    numbered(market),
    'Explore assets button clicked on portfolio screen ( No funds)',
  ],
  dailyPulseBannerClick: () => [
    CLICKS,
    'tr_portfolio_page_daily_pulse_banner_click',
    [],
    'Click on daily pulse banner',
  ],
} satisfies EventTable;

/** The page with the orders of one security. */
export const HOLDINGS_STOCK_EVENTS = {
  screenLoad: (ticker) => [
    'screen_load',
    'tr_portfolio_holdings_page',
    numbered(ticker),
    'Portfolio holdings page',
  ],
  viewStock: (ticker) => [
    STOCK_CLICKS,
    'tr_portfolio_holdings_view_stock_click',
    numbered('success', ticker),
    'View stock link click',
  ],
  orderCardClick: (ticker = '', side = '', status = '') => [
    STOCK_CLICKS,
    'tr_portfolio_holdings_order_click',
    numbered(ticker, side, status),
    'Order card click',
  ],
} satisfies EventTable;
