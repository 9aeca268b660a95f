export const wealthCreate = {
  /** Alone to create one, else followed by the portfolio id. */
  PORTFOLIO_URL: '/portfolios/',
  LOCK_IN_PORTFOLIO: '/lock-ins',
  /** Alone to create one, else followed by the basket id. */
  PORTFOLIO_BASKET: '/portfolio-baskets/',
  INCOME_REBALANCE_CONSENT: '/account/rebalance-consent',
} as const;
