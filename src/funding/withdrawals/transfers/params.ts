import type { CreatePortfolioRequest } from '@/store/portfolio/records';

export interface ManageFundsParams {
  /** A text when a link names it, and then perhaps somebody else's. */
  portfolioId?: number | string | null;
  sourceScreen?: string;
}

export interface InternalTransferParams {
  portfolioId?: number | string | null;
  isTradeTransfer?: boolean;
  /** A portfolio that was just made to take the money. */
  crossTransferPortfolio?: { id: string } & Partial<CreatePortfolioRequest>;
}

export interface WithdrawToCashParams {
  portfolioId?: number | string | null;
}
