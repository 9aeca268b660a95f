import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { NewPortfolioData } from '@/constants/portfolios';
import type { ChildTag, CreatePortfolioRequest, Share } from '@/store/portfolio/records';
import type { PortfolioId } from '@/store/portfolio/slice';

/** `defaultPortfolioData` with what the customer has chosen so far. */
export type ChosenPortfolio = Partial<Omit<NewPortfolioData, 'type'>> &
  Omit<CreatePortfolioRequest, keyof NewPortfolioData> & { type: string | null };

/** Where the customer came from, and so where the new portfolio is handed on to. */
export interface CreationRoad {
  /** Where the whole way began. */
  sourceScreen?: string;
  /** The new portfolio is funded out of this one. */
  withdrawingPortfolioId?: PortfolioId;
  isKidsFlow?: boolean;
  childName?: string;
  /** In place of the plain way back, for a caller with screens of its own in between. */
  goBack?: RouteCallback;
}

export interface ConfirmPortfolioParams extends CreationRoad {
  portfolio: ChosenPortfolio;
  /** Of a mix of one's own, or a theme that was changed. */
  etfList?: Share[];
  isThemeCustomization?: boolean;
  childPortfolioData?: ChildTag;
}

export interface OverviewParams extends CreationRoad {
  portfolio?: ChosenPortfolio;
  portfolioType?: string;
  /** A key of the type's guaranteed rates. */
  maturityPeriod?: string;
}
