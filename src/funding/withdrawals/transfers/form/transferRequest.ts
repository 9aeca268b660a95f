import { FUNDS } from '@/constants/portfolios';
import { getCommaRemovedNumber } from '@/localisation/amounts';
import type { Portfolio, WithdrawalRequest } from '@/store/portfolio/records';
import { toPlainAmount } from '@/utils/decimal';

/** A portfolio that gets the money. One that was just made may not be in the store yet. */
export type Target = Pick<Portfolio, 'id' | 'name' | 'type' | 'theme'> &
  Partial<Pick<Portfolio, 'currency'>>;

export type Destination =
  | { kind: 'portfolio'; target: Target }
  /** A cash portfolio that is made for the money. */
  | { kind: 'new'; name: string }
  | { kind: 'brokerage'; portfolioId: string };

export type TransferFundsRequest = Pick<
  WithdrawalRequest,
  | 'type'
  | 'transferToPortfolioId'
  | 'portfolioName'
  | 'isQuickTransfer'
  | 'transferToTrade'
  | 'transferToTradePortfolioId'
> & { amount: string };

interface Transfer {
  /** With separators. */
  amount: string;
  isPartial: boolean;
  destination: Destination;
  /** The source pays out a part on the same day. */
  supportsQuickTransfer: boolean;
}

export function toTransferRequest({
  amount,
  isPartial,
  destination,
  supportsQuickTransfer,
}: Transfer): TransferFundsRequest {
  return {
    amount: isPartial ? toPlainAmount(amount) : getCommaRemovedNumber(amount),
    ...(destination.kind === 'portfolio' && { transferToPortfolioId: destination.target.id }),
    type: isPartial ? FUNDS.PARTIAL_WITHDRAW : FUNDS.FULL_WITHDRAW,
    ...(destination.kind === 'new' && { portfolioName: destination.name }),
    ...(destination.kind === 'brokerage' && {
      transferToTrade: true,
      transferToTradePortfolioId: destination.portfolioId,
    }),
    ...(isPartial && destination.kind !== 'new' && { isQuickTransfer: supportsQuickTransfer }),
  };
}
