import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const SEARCH_EVENTS = {
  screenLoad: (source) => [
    'screen_load',
    'tr_search_stock_page',
    numbered('success', source),
    'Search stock page',
  ],
  stockCardClick: (ticker, source, country) => [
    'search_clicks',
    'tr_search_stock_card_click',
    numbered(ticker, source, country),
    'Search result stock card click',
  ],
  trendingStockCardClick: (ticker, source, country) => [
    'trending_stock_click',
    'tr_trending_stock_click',
    numbered(ticker, source, country),
    'Clicking on trending stock',
  ],
  stockCardWatchlistClick: (ticker) => [
    'search_clicks',
    'tr_search_stock_card_watchlist_click',
    numbered(ticker),
    'Search result stock card watchlist click',
  ],
  discoverClick: () => [
    'search_clicks',
    'tr_search_stock_discover_more_click',
    [],
    'Search discover more click',
  ],
  filterClick: (market) => [
    'search_clicks',
    'tr_search_market_filter_pill_click',
    numbered(market),
  ],
  peerPickBannerClick: () => [
    'search_clicks',
    'tr_search_banner_click',
    numbered('peer picks'),
    'Marketing banner click on search',
  ],
} satisfies EventTable;
