import type { RouteName } from '@/constants/routes';
import type { PortfolioId } from '@/store/portfolio/slice';

export interface TransferPlanParams {
  /** The portfolio that the customer came from. */
  portfolioId?: PortfolioId;
  sourceScreen?: string;
  /** A page to come back to. Without it, as after most creations, "back" from the plan's form leads to the source. */
  previousScreen?: string;
}

export interface TransferSummaryParams {
  sourceScreen?: RouteName;
  /** The parameters with which `sourceScreen` is opened afterwards. */
  data?: object;
}
