export const tradeDiscover = {
  SEARCH_STOCKS: '/securities/search?query={{query}}&exchanges={{exchanges}}',
  TRENDING_SEARCH: '/securities/trending',
  DISCOVER_DATA: '/discover/{{exchange}}',
  COLLECTION_DATA: '/collections/{{collectionId}}',
  MOVERS_BY_CATEGORY: '/movers/{{category}}/{{exchanges}}',
  NEWS_PAGE: '/news/page',
  NEWS_DETAIL: '/news/article?id={{articleUrl}}&symbol={{symbol}}&country={{country}}',
  PEER_PICKS: '/portfolios/{{portfolioId}}/peer-picks',
  UCITS_LIST: '/ucits',
} as const;
