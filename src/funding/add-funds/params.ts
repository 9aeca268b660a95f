import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { Currency } from '@/constants/countries';
import type { ProductEnum } from '@/constants/products';
import type { Portfolio } from '@/store/portfolio/records';
import type { PortfolioId } from '@/store/portfolio/slice';

import type { FundMethodKey } from './method/tables/methodKeys';

/** Where a funding journey started, and the tab that it belongs to. */
export interface FundingOrigin {
  previousScreen?: string;
  sourceScreen?: string;
}

export interface AddFundsParams extends FundingOrigin {
  /** A number from the cards, a text from links, "" for a basket. */
  portfolioId?: PortfolioId;
  /** For a portfolio whose record isn't loaded yet. */
  portfolioType?: string;
  isAIflow?: boolean;
  amount?: number;
  redirectToQRCode?: boolean;
  showProtectedRiskPopup?: boolean;
}

export interface ActAddFundsParams {
  redirectToQRCode?: boolean;
}

export interface AddFundsMethodParams extends FundingOrigin {
  portfolio?: Portfolio;
  portfolioId?: PortfolioId;
  /** Without it, a managed portfolio. */
  product?: ProductEnum;
  portfolioType?: string;
  selectedCurrency?: Currency;
  /** The tab that is open at first. */
  selectedPaymentMethod?: FundMethodKey;
  /** Where the customer has named one already, as for a basket. */
  amount?: number;
  /** The deposit is recorded, and the customer has read what comes next. */
  onDonePress?: RouteCallback;
  /** The way back, where this page stands in the place of the choice of methods. */
  onLeave?: RouteCallback;
  isAIFlow?: boolean;
  isOnboardingFlow?: boolean;
  /** The page is the transfer step of Hong Kong's onboarding. */
  isOnboarding?: boolean;
  isPortfolioCreationFlow?: boolean;
}

export interface AddFundsSuccessParams {
  /** The method's value, or "SRS". */
  transferType?: string;
  /** What "done" does. Without it the home opens. */
  onGotIt?: RouteCallback;
}
