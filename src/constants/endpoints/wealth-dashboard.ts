export const wealthDashboard = {
  COMPOSITION_HISTORY: '/portfolios/{{portfolioId}}/composition',
  MANAGEMENT_FEE: '/portfolios/{{portfolioId}}/management-fees',
  HIDE_PORTFOLIO_FIT_BANNERS: '/portfolios/{{portfolioId}}/hidden-banners',
  FIRST_LIVE_PORTFOLIO_VIDEO_STATUS: '/account/first-portfolio-video',
  /** A page of the web host; the access token follows. */
  FUTURE_VALUE: '/portfolio/:portfolioId/future-value?token=',
} as const;
