export const fundingWithdrawals = {
  /** After `PORTFOLIO_URL` and the portfolio id. */
  WITHDRAW_URL: '/withdraw',
  /** After `PORTFOLIO_URL` and the portfolio id; followed by the withdrawal id and `CANCEL`. */
  WITHDRAWALS: '/withdrawals/',
  CANCEL: '/cancel',
  WITHDRAWAL_REASONS: '/portfolios/{{portfolioId}}/get-withdrawal-reasons-data',
  WITHDRAW_FUND: '/trade/{{portfolioId}}/withdraw',
  FETCH_WITHDRAWABLE_PORTFOLIOS: '/account/transferable-portfolios',
  FETCH_WITHDRAWABLE_BALANCE: '/portfolios/{{portfolioId}}/withdrawable',
  FETCH_FOREX_RATE: '/forex/quote',
  FOREX_CONVERT: '/forex/convert',
  CONVERSION_HISTORY: '/trade/{{portfolioId}}/conversions',
  CASH_RATE_CONFIRMATION: '/portfolios/{{portfolioId}}/rate-confirmation',
  BANK_DETAIL: '/bank-accounts',
} as const;
