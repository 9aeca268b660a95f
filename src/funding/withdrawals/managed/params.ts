import type { NewPortfolioData } from '@/constants/portfolios';

export interface PreWithdrawFundsParams {
  /** A text when a link names it. */
  portfolioId?: number | string | null;
  previousScreen?: string;
  sourceScreen?: string;
  /** From a guaranteed portfolio's maturity instruction: the bank chosen there, if any. */
  maturityWithdrawalBankId?: number | null;
  isMaturityInstruction?: boolean;
  isTradeTransfer?: boolean;
  skipExplore?: boolean;
}

export interface WealthFundWithdrawalParams extends Pick<
  PreWithdrawFundsParams,
  'maturityWithdrawalBankId' | 'isMaturityInstruction' | 'previousScreen'
> {
  withdraw?: 'partial' | 'full';
  /** Of the portfolio */
  id: number | string;
}

/** All but the last are there when it opens; the suitability check comes back to it without any. */
export interface LowRiskPortfoliosParams {
  /** The portfolio that money is withdrawn from. */
  portfolioId?: number | string;
  portfolioTypeList?: string[];
  withdrawalReason?: string;
  /** What the forecast of a pop-up has handed back */
  updatedData?: Partial<NewPortfolioData>;
}
