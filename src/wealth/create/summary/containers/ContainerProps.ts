import type { NewPortfolioData, PortfolioType } from '@/constants/portfolios';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';
import { SCOPES } from '@/wealth/information/scopes';

/** A portfolio that is being chosen or changed. */
export interface PortfolioRecord extends NewPortfolioData {
  /** REITs only: the amount on which their dividends are shown. */
  lumpsumDividend?: number;
}

export const RECOMMENDED = { scope: SCOPES.RECOMMENDED_PORTFOLIO, showSummary: true } as const;
export const ADD = { scope: SCOPES.ADD_PORTFOLIO, isThemeDark: true } as const;
export const EDIT = { scope: SCOPES.EDIT_PORTFOLIO, isThemeDark: true } as const;
export const DETAILS = { scope: SCOPES.PORTFOLIO_DETAILS } as const;

export interface ContainerProps {
  portfolioType: PortfolioType;
  scope: (typeof RECOMMENDED | typeof ADD | typeof EDIT | typeof DETAILS)['scope'];
  isThemeDark?: boolean;
  /** Counts once, when the container mounts. */
  initialPortfolio?: PortfolioRecord;
  /** The card about the portfolio comes first, not last. */
  showSummary?: boolean;
  isSelectedRiskLow?: boolean;
  /** Of a landing page. Pages that add or edit are always inside. */
  insideDashboard?: boolean;
  /** What the forecast handed back. */
  updatedData?: Partial<ForecastInputs> | null;
  onSubmitAction?: (values?: PortfolioRecord) => void;
  onChangePortfolio?: (type: PortfolioType) => void;
  /** Makes a mix of the customer's own out of a theme. */
  onCustomise?: () => void;
}

/** What the caller gives holds over what the variant sets. */
export type VariantProps = Partial<ContainerProps> & Pick<ContainerProps, 'portfolioType'>;

/** The page brings the live portfolio's values, and loads the data of its type. */
export type EditVariantProps = VariantProps & { initialPortfolio: PortfolioRecord };
