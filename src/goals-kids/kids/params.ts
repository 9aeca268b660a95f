import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { NewPortfolioData } from '@/constants/portfolios';
import type { KidRecord } from '@/goals-kids/store/kidsSlice';
import type { Portfolio } from '@/store/portfolio/records';
import type { PortfolioId } from '@/store/portfolio/slice';
import type { ChosenPortfolio, ConfirmPortfolioParams } from '@/wealth/create/confirm/params';

import type { AddChildMode } from './add/AddChildMode';

export interface KidsSelectPortfolioParams {
  /** What the forecast has handed back. */
  updatedData?: Partial<NewPortfolioData>;
}

/** What the confirmation of a new portfolio needs; the children's screens only pass it on. */
interface KidsRoad extends Pick<
  ConfirmPortfolioParams,
  'sourceScreen' | 'etfList' | 'goBack' | 'isThemeCustomization'
> {
  /** It has an id once it exists. */
  portfolio?: Portfolio | ChosenPortfolio;
}

export interface AddChildParams extends KidsRoad {
  /** Without it, the child's portfolio comes next. */
  mode?: AddChildMode;
  /** The child that is edited. */
  prefillChildData?: KidRecord;
}

export interface TagChildParams extends KidsRoad {
  /** Without these four, the selected child of the store. */
  childName?: string;
  /** "YYYY-MM-DD" */
  childDob?: string | null;
  imageSrc?: string;
  childId?: string;
  isTagEditFlow?: boolean;
  /** Leaving is asked about first. */
  showBackModal?: boolean;
  /** The goal that the portfolio has now, and the customer's own words for it. */
  preSelectReason?: string;
  goalDescription?: string;
}

export interface ManageFamilyParams {
  /** Takes the chosen child, for a screen that wants another one. */
  onSelect?: RouteCallback<[kid: KidRecord]>;
}

export interface KidsPortfolioSuccessParams {
  childName?: string;
  portfolioId: PortfolioId;
}
