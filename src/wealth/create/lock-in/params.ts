/*
 * Params of the two lock-in routes; sourceScreen decides how they are left.
 */
import type { PortfolioId } from '@/store/portfolio/slice';

export interface LockInParams {
  portfolioId: PortfolioId;
  sourceScreen?: string;
}

export interface LockInSuccessParams extends LockInParams {
  amount: number | string;
  rate: number | string;
}
