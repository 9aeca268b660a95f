import type { PortfolioId } from '@/store/portfolio/slice';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';

import type { EditedPortfolio } from './changes';

export interface EditParams {
  portfolioId: PortfolioId;
  /** Where a saved change returns to. */
  sourceScreen?: string;
}

export interface EditPortfolioParams extends EditParams {
  /** Where leaving the composition editor returns to. */
  previousScreen?: string;
  /** Only the composition changes, so its editor saves without a confirmation. */
  isEditComposition?: boolean;
  /** What the forecast handed back. */
  updatedData?: Partial<ForecastInputs>;
}

export interface EditPortfolioConfirmParams extends EditParams {
  editedPortfolio: EditedPortfolio;
}
