import { ActRoutes } from '@/constants/routes';

import { type EventTable, numbered } from './eventTable';

const SUCCESS = numbered('success');

export const DAILY_TOP_MOVERS_EVENTS = {
  stockClick: (security) => [
    'homepage_button_clicks',
    'tr_homepage_movers_stock_click',
    numbered('success', security),
    'Stock card click',
  ],
  selectMySecuritiesTab: () => [
    'homepage_button_clicks',
    'tr_homepage_movers_my_securities_click',
    SUCCESS,
    'Daily movers section click',
  ],
  selectMarketTab: () => [
    'homepage_button_clicks',
    'tr_homepage_movers_market_click',
    SUCCESS,
    'Daily movers section click',
  ],
  mySecuritiesViewMoreClick: () => [
    'homepage_button_clicks',
    'tr_homepage_movers_view_more_my_securities_click',
    SUCCESS,
    'View more movers click',
  ],
  marketViewMoreClick: () => [
    'homepage_button_clicks',
    'tr_homepage_movers_view_more_market_click',
    SUCCESS,
    'View more movers click',
  ],
  createWatchListClick: () => [
    'homepage_button_clicks',
    'tr_homepage_movers_create_watchlist_click',
    [],
    'Homepage Movers Section My securities create watchlist click',
  ],
  addAssetClick: () => ['homepage_button_clicks', 'tr_homepage_add_assets_button_click', []],
} satisfies EventTable;

export const HOME_CARD_EVENTS = {
  homeCardClick: (card) => [
    'homepage_card_clicks',
    'homepage_card_click',
    numbered(card),
    'Homepage Cards',
  ],
} satisfies EventTable;

export const HOME_EVENTS = {
  SCREEN_LOAD: () => ['screen_load', 'tr_homepage', SUCCESS, 'Trade homepage'],
  smartBasketBannerClick: () => [
    'homepage_card_clicks',
    'tr_homepage_smart_basket_banner_click',
    [],
    'Click on smart basket banner',
  ],
  peerPicksBannerClick: () => [
    'feature_banner_clicks',
    'tr_feature_banner_click',
    numbered(ActRoutes.TAB_HOME, 'peer picks'),
    'Feature banner click',
  ],
  cryptoEtfCardClick: () => [
    'feature_banner_clicks',
    'tr_feature_banner_click',
    numbered(ActRoutes.TAB_HOME),
    'Crypto ETF card click',
  ],
  similarStocksCardClick: () => [
    'homepage_button_clicks',
    'tr_homepage_similar_interest_stock_card_click',
    SUCCESS,
    '"Similar to your interests" stock card click',
  ],
  createWatchListClick: () => [
    'homepage_button_clicks',
    'tr_homepage_similar_securities_create_watchlist_click',
    [],
    'Homepage Similar securities section create watchlist click',
  ],
  similarStocksImpression: () => [
    'homepage_impressions',
    'tr_homepage_similar_stocks_section_impressions',
    SUCCESS,
    'Homepage similar interest stocks section impression',
  ],
  insufficientFundsModalLoad: () => [
    'screen_load',
    'tr_homepage_insufficient_balance_modal',
    [],
    'Insufficient balance warning trigger',
  ],
  insufficientFundsModalViewOrdersClick: () => [
    'homepage_button_clicks',
    'tr_homepage_insufficient_balance_modal_view_orders_click',
    [],
    'Insufficient balance warning trigger view orders click',
  ],
  insufficientFundsModalDismiss: () => [
    'homepage_button_clicks',
    'tr_homepage_insufficient_balance_modal_dismiss_click',
    [],
    'Insufficient balance warning trigger dismiss',
  ],
  createGoalCardClick: () => ['homepage_button_clicks', 'tr_create_goal_card_click', []],
  viewGoalCardClick: () => ['homepage_button_clicks', 'tr_view_goal_card_click', []],
  portfolioOverviewClick: (source) => [
    'homepage_button_clicks',
    'portfolio_overview_click',
    numbered(source),
  ],
  holdingsViewAllClick: () => ['homepage_button_clicks', 'holdings_view_all_click', []],
  holdingsExploreClick: () => ['homepage_button_clicks', 'holdings_explore_click', []],
  openOrdersViewAllClick: () => ['homepage_button_clicks', 'open_orders_view_all_click', []],
  openOrderExploreClick: () => ['homepage_button_clicks', 'open_orders_explore_click', []],
  autoInvestCardClick: () => ['homepage_button_clicks', 'recurring_buy_card_click', []],
} satisfies EventTable;

export const HOME_HEADER_EVENTS = {
  expandClick: (source = '') => [
    'homepage_button_clicks',
    'tr_homepage_portflio_expand_click',
    numbered('success', source),
    'Portfolio graph click',
  ],
  collapseClick: () => [
    'homepage_button_clicks',
    'tr_homepage_portflio_collapse_click',
    SUCCESS,
    'Portfolio graph click',
  ],
  completeNowClick: () => [
    'homepage_button_click',
    'tr_complete_now_button_click',
    SUCCESS,
    'Complete now button click',
  ],
  addFundsClick: () => [
    'homepage_button_clicks',
    'tr_homepage_add_funds_click',
    SUCCESS,
    "Add funds 'plus' click",
  ],
  viewHoldingsClick: () => [
    'homepage_button_clicks',
    'tr_homepage_view_holdings_click',
    SUCCESS,
    'Portfolio view holdings click',
  ],
  editAndReverifyClick: () => [
    'homepage_button_clicks',
    'tr_homepage_edit_and_reverify_button_click',
    SUCCESS,
    'Homepage - edit and reverify button click',
  ],
  uploadNowClick: () => [
    'homepage_button_clicks',
    'tr_homepage_upload_now_button_click',
    SUCCESS,
    'Homepage - upload now button click',
  ],
  refreshClick: () => [
    'homepage_button_clicks',
    'tr_homepage_refresh_button_click',
    SUCCESS,
    'Homepage - refresh button click',
  ],
  documentsCardEditInfoClick: () => [
    'homepage_button_clicks',
    'tr_homepage_edit_personal_info_button_click',
    [],
    'Documents required card "Edit personal info" click',
  ],
  documentsCardUploadNowClick: () => [
    'homepage_button_clicks',
    'tr_homepage_upload_documents_button_click',
    [],
    'Documents required card "Upload documents" click',
  ],
  addFundsCardClick: () => [
    'homepage_button_clicks',
    'tr_homepage_top_drawer_add_funds_button_click',
    [],
    'Add funds button clicked on homepage top drawer',
  ],
  addFundsCardClickV2: () => [
    'homepage_button_clicks',
    'tr_homepage_top_drawer_add_funds_button_click_v2',
    [],
    'Add funds button clicked on homepage top drawer',
  ],
  learnMoreClick: () => [
    'homepage_button_clicks',
    'tr_homepage_top_drawer_add_funds_learn_more_button_click',
    [],
    'Learn more click on add funds banner',
  ],
} satisfies EventTable;

export const HOME_STOCKS_MODAL_EVENTS = {
  discoverClick: () => [
    'homepage_nudge_card_clicks',
    'homepage_nudge_whats_popular_modal_discover_other_click',
    SUCCESS,
    'Discover other stocks click',
  ],
  /** Counts from 0; the dashboards count from 1. */
  itemClick: (index) => [
    'homepage_nudge_card_clicks',
    `homepage_nudge_whats_popular_modal_pos${index + 1}_click`,
    SUCCESS,
    'Modal item click',
  ],
} satisfies EventTable<number>;

export const LATEST_NEWS_EVENTS = {
  mySecuritiesViewMoreClick: () => [
    'homepage_button_clicks',
    'tr_homepage_view_more_my_securities_news_click',
    SUCCESS,
    'View news click',
  ],
  marketViewMoreClick: () => [
    'homepage_button_clicks',
    'tr_homepage_view_more_market_news_click',
    SUCCESS,
    'View news click',
  ],
  newsCardClick: (tab, title) => [
    'homepage_button_clicks',
    'tr_homepage_news_card_click',
    numbered(tab, title),
    'News card click',
  ],
  createWatchListClick: () => [
    'homepage_button_clicks',
    'tr_homepage_news_create_watchlist_click',
    [],
    'Homepage News Section My securities create watchlist click',
  ],
} satisfies EventTable;

export const PENDING_ORDERS_EVENTS = {
  viewMoreClick: () => [
    'homepage_button_clicks',
    'tr_homepage_pending_orders_view_orders_click',
    SUCCESS,
    'View all pending orders link click',
  ],
  pendingCardClick: (security) => [
    'homepage_button_clicks',
    'tr_homepage_pending_order_card_click',
    numbered(security),
    'Pending order card click',
  ],
} satisfies EventTable;

export const TOP_MOVERS_EVENTS = {
  filterClick: (market) => [
    'daily_top_movers_button_clicks',
    'tr_daily_top_movers_market_filter_pill_click',
    numbered(market),
    '',
  ],
  addAssetClick: (source) => [
    'daily_top_movers_button_clicks',
    'tr_daily_top_movers_add_assets_button_click',
    numbered(source),
    '',
  ],
} satisfies EventTable;

export const TRACK_MARKETS_EVENTS = {
  indexCardClick: (ticker) => [
    'homepage_button_clicks',
    'tr_homepage_index_card_click',
    numbered(ticker),
    'User clicking on indices card',
  ],
} satisfies EventTable;
