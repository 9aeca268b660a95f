export const store = {
  ACCOUNT_USER_INFO: '/account/user-info',
  ACCOUNTINFOURL: '/account/info',
  ACCOUNT_CONFIG_URL: '/account/config',
  USER_ACCOUNT_METADATA: '/account/metadata',
  ACCOUNT_PORTFOLIOS_INFO: '/account/portfolios',
  /** Followed by the portfolio id. */
  ACCOUNT_PORTFOLIO_DETAILS: '/account/portfolios/',
  SWITCH_PRODUCT: '/account/product',
  CREATE_WEALTH_USER: '/account/wealth-user',
  CREATE_PORTFOLIO: '/account/brokerage-portfolio',
  TAVREL_CONFIG: '/portfolios/{{portfolioId}}/config',
  FETCH_TOTAL_CASH_BALANCE: '/portfolios/{{portfolioId}}/cash/{{currency}}',
} as const;
