export interface AutoInvestIntroParams {
  /** The portfolio that it is set up for afterwards. */
  portfolioId?: number | string | null;
}

export interface AutoInvestSetupParams extends AutoInvestIntroParams {
  flowType?: string;
  /** The instruction that is changed. */
  instructionId?: number | string;
}

export interface AutoInvestListParams {
  portfolioId?: number | string | null;
  /** The portfolio is the source of one of the instructions. */
  isFromPortfolio?: boolean;
  fromEditScreen?: boolean;
  skipExplore?: boolean;
  previousScreen?: string;
  sourceScreen?: string;
  isTradeTransfer?: boolean;
}

export interface AutoInvestDetailsParams {
  instructionId: number | string;
  portfolioId?: number | string | null;
}
