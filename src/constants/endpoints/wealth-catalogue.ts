export const wealthCatalogue = {
  PORTFOLIO_CONTENT_DATA: '/catalogue',
  PORTFOLIO_DASHBOARD_CONTENT_DATA: '/catalogue/dashboard',
  PORTFOLIOS_DATA_API: '/catalogue/types',
  PORTFOLIOS_CUSTOM_DATA: '/catalogue/custom',
  ZURAREDE_CUSTOM_DATA: '/catalogue/custom/evaluation',
  CUSTOM_PORTFOLIO_META: '/catalogue/custom/meta',
  PORTFOLIO_CAROUSEL: '/catalogue/carousel/{{screen}}',
  REC_DATA: '/recommender/basket',
  SUITABILITY_CHECK_URL: '/suitability',
} as const;
