export interface StandingInstructionsParams {
  standingInstructionId?: number | string;
  portfolioId?: number | string | null;
  previousScreen?: string;
  sourceScreen?: string;
}

export interface TransferPlanIntroParams {
  portfolioId?: number | string;
  sourceScreen?: string;
}
