import type { PortfolioType } from '@/constants/portfolios';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';

export interface PortfolioLandingParams {
  portfolioType: PortfolioType;
  /** False for a visitor who hasn't signed up. */
  insideDashboard?: boolean;
  sourceScreen?: string;
  checkSuitability?: boolean;
  /** Takes the choice in place of the screen. While its promise is open, further presses do nothing. */
  onSubmit?: (portfolioType: PortfolioType) => unknown;
  /** What the forecast page brings back. */
  updatedData?: Partial<ForecastInputs>;
  fromSuitabilityScreen?: boolean;
  /** The catalogue decides unless told. */
  isUpcomingOvraSelectPortfolio?: boolean;
  /** Counts for a type that has both tabs. */
  initialTab?: 'overview' | 'details';
}
