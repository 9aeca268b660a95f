import { type EventTable, named, numbered } from './eventTable';

export const STOCK_DETAILS_EVENTS = {
  screenLoad: (ticker = '', exchange = '', source = '', campaign = '') => [
    'screen_load',
    'tr_stock_details_page',
    numbered(ticker, exchange, source, campaign),
    'Stock details page',
  ],
  overviewTab: (ticker = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_click',
    numbered(ticker),
    'Stock details overview click',
  ],
  analysisTab: (ticker = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_analysis_click',
    numbered(ticker),
    'Analysis click',
  ],
  newsTab: (ticker = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_news_click',
    numbered(ticker),
    'News click',
  ],
  newsItemClick: (ticker = '', title = '') => [
    'news_button_clicks',
    'tr_stock_detail_news_card_click',
    named({ Label1: ticker, Label3: title }),
    'Stock details page news card click',
  ],
  stockDetailButton: (ticker = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_similar_securities_stock_click',
    numbered(ticker),
    'Similar securities stock card click',
  ],
  analysisSectionView: () => [
    'stockdetail_impressions',
    'tr_stock_details_overview_analysis_impressions',
    [],
    'Analysis section in overview tab viewed for more than 2 seconds',
  ],
  newsSectionView: () => [
    'stockdetail_impressions',
    'tr_stock_details_overview_news_impressions',
    [],
    'News section in overview tab viewed for more than 2 seconds',
  ],
  addToWatchlistPress: (ticker = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_add_stock_to_watchlist_click',
    numbered(ticker),
    'Add stock to watchlist click',
  ],
  removeFromWatchlistPress: (ticker = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_remove_stock_from_watchlist_click',
    numbered(ticker),
    'Remove stock from watchlist click',
  ],
  fundingCardLoad: () => [
    'screen_load',
    'tr_stock_details_add_funds_card',
    [],
    'Add funds card viewed',
  ],
  fundingCardDismissClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_add_funds_card_cross_click',
    [],
    'Add funds popup closed on stock details',
  ],
  fundingCardAddFundsClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_add_funds_card_cta_click',
    [],
    'Add funds button clicked on stock details add funds popup',
  ],
  yearChangeClick: (year = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_year_change_click',
    numbered('success', year),
    'Change year for metric view click',
  ],
  peerPicksIndicatorClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_peer_picks_click',
    [],
    'Stock details peer picks click',
  ],
  viewAllEventsClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_view_all_events_click',
    [],
    'View all stock events click',
  ],
} satisfies EventTable;

export const OVERVIEW_NEWS_EVENTS = {
  newsExpandClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_news_expand_click',
    [],
    'Stock detail overview news expand click',
  ],
  newsCollapseClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_news_collapse_click',
    [],
    'Stock detail overview news collapse click',
  ],
  newsCardClick: (ticker = '', title = '') => [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_news_card_click',
    named({ Label1: ticker, Label3: title }),
    'Stock detail overview news card click',
  ],
  newsViewMoreClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_news_view_more_click',
    [],
    'Stock detail overview news view more click',
  ],
} satisfies EventTable;

const ANALYSIS_LOG_EVENTS = {
  analysisExpandClick: [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_analysis_expand_click',
    [],
    'Stock detail overview analysis expand click',
  ],
  analysisCollapseClick: [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_analysis_collapse_click',
    [],
    'Stock detail overview analysis collapse click',
  ],
  analystRatingCardClick: [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_analysis_analyst_ratings_click',
    [],
    'Stock detail overview analysis analyst rating card click',
  ],
  historicPECardClick: [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_analysis_historic_pe_click',
    [],
    'Stock detail overview analysis historic PE card click',
  ],
  targetPriceCardClick: [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_analysis_target_price_click',
    [],
    'Stock detail overview analysis target price card click',
  ],
  viewMoreClick: [
    'stockdetail_button_clicks',
    'tr_stock_details_overview_analysis_view_more_click',
    [],
    'Stock detail overview analysis view more click',
  ],
} satisfies EventTable;

/** The same events, asked for by a call. */
export const STOCK_ANALYSIS_EVENTS = {
  analysisExpandClick: () => ANALYSIS_LOG_EVENTS.analysisExpandClick,
  analysisCollapseClick: () => ANALYSIS_LOG_EVENTS.analysisCollapseClick,
  analystRatingCardClick: () => ANALYSIS_LOG_EVENTS.analystRatingCardClick,
  historicPECardClick: () => ANALYSIS_LOG_EVENTS.historicPECardClick,
  targetPriceCardClick: () => ANALYSIS_LOG_EVENTS.targetPriceCardClick,
  viewMoreClick: () => ANALYSIS_LOG_EVENTS.viewMoreClick,
} satisfies EventTable;

/** @public */
export const ANALYST_RATING_GRAPH_EVENTS = {
  analystRatingClick: (isCollapsed) => {
    const change = isCollapsed ? 'collapse' : 'expand';
    return [
      'stockdetail_button_clicks',
      `tr_stock_details_analyst_ratings_${change}_click`,
      numbered('success'),
      `Analyst ratings ${change} click`,
    ];
  },
} satisfies EventTable;

export const ESTIMATED_PRICE_EVENTS = {
  estimatedPriceTooltipClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_estimated_target_price_tooltip_click',
    [],
    'Estimated target price tooltip click',
  ],
} satisfies EventTable;

export const INVESTMENT_EVENTS = {
  expandClick: (change, ticker) => [
    'stockdetail_button_clicks',
    `tr_stock_details_my_holdings_${change}_click`,
    numbered(ticker),
    `Stock details overview 'my investment' ${change} click`,
  ],
  historyClick: (ticker) => [
    'stockdetail_button_clicks',
    'tr_stock_details_view_history_pill_click',
    numbered(ticker),
    'Stock history button click',
  ],
} satisfies EventTable;

export const RECOMMENDED_RATING_EVENTS = {
  analystTooltipClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_analyst_rating_tooltip_click',
    [],
    'Analyst rating tooltip click',
  ],
} satisfies EventTable;

export const RECURRING_ORDER_EVENTS = {
  recurringBuyClick: (ticker, status) => [
    'stockdetail_button_clicks',
    'tr_stock_details_recurring_buy_click',
    numbered(ticker, status),
    'Recurring buy card click',
  ],
} satisfies EventTable;

export const RELATED_COLLECTION_EVENTS = {
  relatedCollectionClick: (collection) => [
    'stockdetail_button_clicks',
    'tr_stock_details_related_collection_click',
    numbered('success', collection),
    'Related collections selection click',
  ],
} satisfies EventTable;

export const STOCK_DATA_EVENTS = {
  statsTooltipClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_statistics_tooltip_click',
    numbered('success'),
    'Key statistics tooltip click',
  ],
  expandClick: (change, ticker) => [
    'stockdetail_button_clicks',
    `tr_stock_details_key_statistics_${change}_click`,
    numbered(ticker),
  ],
} satisfies EventTable;

export const STOCK_GRAPH_EVENTS = {
  graphFilterClick: (status, period) => [
    'stockdetail_button_clicks',
    'tr_stock_details_graph_filter_click',
    numbered(status, period),
    'Stock graph click',
  ],
  delayedTooltipClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_price_may_be_delayed_tooltip',
    [],
  ],
} satisfies EventTable;

/** @public */
export const STOCK_PRICE_EVENTS = {
  alertIconClick: (ticker) => [
    'stockdetail_button_clicks',
    'tr_stock_details_alerts_icon',
    numbered(ticker),
    'Alert icon on Stock details screen is clicked.',
  ],
} satisfies EventTable;

export const STOCK_PROFILE_EVENTS = {
  expandClick: (change, ticker) => [
    'stockdetail_button_clicks',
    `tr_stock_details_profile_${change}_click`,
    numbered(ticker),
  ],
} satisfies EventTable;

export const VALUATION_ANALYSIS_EVENTS = {
  valuationTooltipClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_valuation_analysis_tooltip_click',
    numbered('success'),
    'P/E / Valuation analysis tooltip click',
  ],
} satisfies EventTable;

export const STOCK_EVENTS_ANALYTICS = {
  screenLoad: () => ['screen_load', 'tr_stock_events_screen_load', [], 'Stock events screen load'],
} satisfies EventTable;
