import type { RouteName } from '@/constants/routes';

export interface DormantPortfolioParams {
  /** A link brings it as text. */
  portfolioId?: number | string;
  sourceScreen?: string;
}

export interface ActivePortfolioParams extends DormantPortfolioParams {
  previousScreen?: RouteName;
}

/** Nothing for what can't be a portfolio's id. */
export const toPortfolioId = (given: unknown) =>
  /^\d{1,15}$/.test(String(given)) ? Number(given) : undefined;
