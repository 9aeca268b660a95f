import type { CreatePortfolioRequest, Share } from '@/store/portfolio/records';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';
import type { CreationRoad } from '@/wealth/create/confirm/params';

export type FundingOption = NonNullable<CatalogueEntry['config']>[number];

export interface CashChoiceParams extends Pick<CreationRoad, 'sourceScreen'> {
  /** Its category comes first. */
  type?: string;
}

export interface FundingSourceParams extends Pick<
  CreationRoad,
  'sourceScreen' | 'withdrawingPortfolioId'
> {
  config: FundingOption[];
  /** The option that was chosen before, on a tab of the pop-up. */
  selectedPortfolioType?: string;
  isCash?: boolean;
  /** It was picked from the portfolios that suit the customer, so it needs no check. */
  isSuitable?: boolean;
  suitabilityPayload?: CreatePortfolioRequest;
}

export interface SuitabilityParams extends Pick<
  CreationRoad,
  'sourceScreen' | 'withdrawingPortfolioId' | 'isKidsFlow' | 'goBack'
> {
  /** Of a mix of one's own, or a theme that was changed. */
  etfList?: Share[];
  isThemeCustomization?: boolean;
  /** What the customer has planned on the summary. */
  plan?: ForecastInputs;
}

/** Outside the onboarding, where the account doesn't remember the choice. */
export interface SuitabilityDashboardParams extends SuitabilityParams {
  /** What the verdict is about: a type, or a theme. */
  portfolioType: string;
}
