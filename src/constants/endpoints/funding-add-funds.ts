export const fundingAddFunds = {
  BANK_DETAILS: '/deposits/account?portfolioType={{portfolioType}}',
  /** After `PORTFOLIO_URL`, the portfolio id and "/". */
  CONFIRM_DEPOSIT: 'confirm-deposit',
  /** Callers append "&amount=" and "&date=". */
  QR_DEPOSIT: '/deposits/qr?product={{product}}&referenceCode={{referenceCode}}',
  FETCH_VIRTUAL_ACCOUNT_NUMBER: '/trade/{{portfolioId}}/virtual-account/{{currency}}',
  TRANSFER_HISTORY: '/trade/{{portfolioId}}/transfers',
} as const;
