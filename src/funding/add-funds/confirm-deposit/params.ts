import type { Currency } from '@/constants/countries';
import type { RouteName } from '@/constants/routes';
import type { FundingOrigin } from '@/funding/add-funds/params';
import type { PortfolioId } from '@/store/portfolio/slice';
import type { ReceiptFacts } from '@/ui/surfaces/Receipt';

export interface ConfirmDepositParams extends FundingOrigin {
  portfolioId?: PortfolioId;
  currency?: Currency | (string & {});
  /** A transfer type. */
  paymentMethod?: string;
  /** What the customer has named for a basket: the amount starts with it. */
  basketAmount?: number | string;
}

export type ConfirmDepositSuccessParams = FundingOrigin & ReceiptFacts;

export interface ActAddFundsSuccessParams extends ReceiptFacts {
  paymentMethod?: string;
  isRegularTransfer?: boolean;
  /** Without it, the brokerage's home. */
  nextScreen?: RouteName;
}
