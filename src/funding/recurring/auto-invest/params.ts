export interface AutoInvestIntroParams {
  /** The portfolio that it is set up for afterwards. */
  portfolioId?: number | string | null;
}

export interface AutoInvestSetupParams extends AutoInvestIntroParams {
  /** The instruction that is changed. */
  instructionId?: number | string;
}

export interface AutoInvestListParams {
  portfolioId?: number | string | null;
  fromEditScreen?: boolean;
}

export interface AutoInvestDetailsParams {
  instructionId: number | string;
  portfolioId?: number | string | null;
}
