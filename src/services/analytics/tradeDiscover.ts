import { ActRoutes } from '@/constants/routes';

import { type EventTable, numbered } from './eventTable';

export const DISCOVER_WITH_LOGO_EVENTS = {
  screenLoad: () => [
    'screen_load',
    'tr_discover',
    numbered('discover_tab'),
    'Loading discover tab',
  ],
  exchangeTabClick: (title) => [
    'discover_page_button_clicks',
    'tr_discover_market_filter_tab_click',
    numbered(title),
  ],
  searchBarClick: () => [
    'discover_page_button_clicks',
    'tr_discover_page_search_bar_click ',
    [],
    'Clicks on Search bar on Discover',
  ],
  peerPicksBannerClick: () => [
    'discover_page_banner_clicks',
    'tr_discover_page_banner_click',
    numbered('peer picks'),
    'Peer picks small banner on discover page',
  ],
  cryptoEtfCardClick: () => [
    'feature_banner_clicks',
    'tr_feature_banner_click',
    numbered(ActRoutes.DISCOVER),
    'Crypto ETF card click',
  ],
} satisfies EventTable;

export const DISCOVER_STOCKS_ANALYTICS_EVENTS = {
  stockButtonClick: (section, ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_stock_button_click',
    numbered(section, ticker),
    'Discover stock click',
  ],
  sectionClick: (section) => [
    'discover_page_button_clicks',
    'tr_discover_page_sections_button_click',
    numbered(section),
    'Discover page section click',
  ],
} satisfies EventTable;

export const DISCOVER_UCITS_CALCULATOR_EVENTS = {
  dropdownClick: () => [
    'discover_page_button_clicks',
    'tr_discover_page_ucits_dropdown_click',
    [],
    'Click on UCITS dropdown',
  ],
  selectTicker: (ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_ucits_selection',
    numbered(ticker),
    'Selecting UCITS from dropdown',
  ],
  investNowClick: (ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_invest_now_click',
    numbered(ticker),
    'Invest now cta click on discover',
  ],
} satisfies EventTable;

export const DISCOVER_SECTOR_SECTION_EVENTS = {
  viewMoreClick: (exchange, sector, ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_sector_view_all_click',
    numbered(exchange, sector, ticker),
    'Discover Sectors View All click',
  ],
  stockCardPress: (exchange, sector, ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_stock_button_click',
    numbered(exchange, sector, ticker),
    'Discover stock click',
  ],
  sectorCategoryClick: (exchange, sector, ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_sector_click',
    numbered(exchange, sector, ticker),
  ],
} satisfies EventTable;

export const MOST_POPULAR_EVENTS = {
  sectionScroll: (exchange) => [
    'discover_page_horizontal_scrolls',
    'tr_discover_page_sections_scrolls',
    numbered('Most popular', exchange),
    'Discover page Most Popular Scroll',
  ],
  stockButtonClick: (ticker, exchange) => [
    'discover_page_button_clicks',
    'tr_discover_page_stock_button_click',
    numbered('Most popular', ticker, exchange),
    'Discover stock click',
  ],
} satisfies EventTable;

export const TOP_MOVERS_SECTION_EVENTS = {
  tabChange: (tab) => [
    'discover_page_button_clicks',
    'tr_discover_page_sections_button_click',
    numbered(tab),
    'Discover page section click',
  ],
  viewMoreClick: (tab) => [
    'discover_page_button_clicks',
    'tr_discover_page_sections_view_more_click',
    numbered(tab),
    'Discover Top Movers View More',
  ],
  stockCardPress: (tab, ticker, exchange) => [
    'discover_page_button_clicks',
    'tr_discover_page_stock_button_click',
    numbered(tab, ticker, exchange),
    'Discover stock click',
  ],
} satisfies EventTable;

export const COLLECTION_EVENTS = {
  screenLoad: (id = '', name = '', source = '') => [
    'screen_load',
    'tr_discover_collections_screen',
    numbered(id, name, source),
    'Discover page - Collections screen',
  ],
  addStockToWatchlist: (id = '', ticker = '') => [
    'collection_screen_clicks',
    'tr_discover_collection_add_stock_to_watchlist_click',
    numbered('success', id, ticker),
    'Stock quick action collapse dropdown click',
  ],
  loadMoreStocks: (id = '') => [
    'collection_screen_clicks',
    'tr_discover_stock_view_more_click',
    numbered(id),
    'Collections view more stock click',
  ],
  loadMoreNews: (id = '') => [
    'collection_screen_clicks',
    'tr_discover_related_news_view_more_click',
    numbered('success', id),
    'Collections related view more news card click',
  ],
  stockCardClick: (id = '', ticker = '', exchange = '') => [
    'collection_screen_clicks',
    'tr_discover_stock_card_click',
    numbered(id, ticker, exchange),
    'Collections stock card click',
  ],
  newsCardClick: (id = '', title = '', link = '') => [
    'collection_screen_clicks',
    'tr_discover_news_card_click',
    numbered(id, title, link),
    'Collections news card click',
  ],
} satisfies EventTable;
