import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { NewPortfolioData } from '@/constants/portfolios';

export interface PreWithdrawFundsParams {
  /** A text when a link names it. */
  portfolioId?: number | string | null;
  /** From a guaranteed portfolio's maturity instruction: the bank chosen there, if any. */
  maturityWithdrawalBankId?: number | null;
  isMaturityInstruction?: boolean;
  /** Hears which account the money at maturity is to go to, once that is settled. */
  onBankChosen?: RouteCallback<[bankId: number]>;
}

export interface WealthFundWithdrawalParams extends Pick<
  PreWithdrawFundsParams,
  'maturityWithdrawalBankId' | 'isMaturityInstruction' | 'onBankChosen'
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
