import type { Portfolio } from '@/store/portfolio/records';
import type { TransferablePortfolio } from '@/store/trade-user/slice';
import type { ReceiptFacts } from '@/ui/surfaces/Receipt';

/** Where a transfer goes: an entry of the offered list, or a portfolio's own record, which only has an `id`. */
export type DestinationPortfolio = Pick<TransferablePortfolio, 'name' | 'type' | 'theme'> &
  Partial<Pick<TransferablePortfolio, 'portfolioId'> & Pick<Portfolio, 'id'>>;

export interface ActFundWithdrawalParams {
  /** Into a managed portfolio instead of a bank account. */
  isWealthTransfer?: boolean;
  reason?: string;
  /** In the customer's words, for the reason "OTHER". */
  otherReason?: string;
}

export interface ActFundWithdrawalSuccessParams extends ReceiptFacts {
  isWealthTransfer?: boolean;
}

export interface ConvertCurrencyParams {
  fromCurrency?: string;
  toCurrency?: string;
  /** The conversion was for a withdrawal, and its success leads back there. */
  showWithdrawalCtaOnSuccess?: boolean;
  isWealthTransfer?: boolean;
}
