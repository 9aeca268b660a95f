export const wealthGuaranteedCash = {
  USER_TRADE_PORTFOLIO_DETAILS: '/portfolios/{{portfolioId}}',
  INTEREST_INCOME_TRANSACTIONS: '/portfolios/{{portfolioId}}/transactions',
  FETCH_MONTHLY_INTEREST_EARNING: '/portfolios/{{portfolioId}}/interest/monthly',
} as const;
