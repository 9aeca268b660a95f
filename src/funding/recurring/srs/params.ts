import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { Currency } from '@/constants/countries';
import type { FundingOrigin } from '@/funding/add-funds/params';

export interface SRSPortfolio {
  id: number;
  currency: Currency;
}

export interface SRSAddFundsParams extends FundingOrigin {
  portfolioId: number | string;
  portfolioType?: string;
}

export interface SRSAdditionalDetailsParams {
  amount: number;
  portfolio: SRSPortfolio;
  /** Leaves the funding; true once the deposit is recorded. */
  onBackPress?: RouteCallback<[isDone: boolean]>;
}
