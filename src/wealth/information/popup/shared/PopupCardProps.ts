import type { PortfolioType } from '@/constants/portfolios';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

/** What the pop-up's tab strip gives to every card. */
export interface PopupCardProps {
  portfolioType: PortfolioType;
  /** The risk under which the catalogue keeps the type's data. */
  placeHolderRisk: string;
  /** Of the expand control. Without it the card has none. */
  onPress?: () => void;
  scope: PortfolioDataScope;
  /** Analytics report it as "Dashboard" or "Onboarding". */
  insideDashboard?: boolean;
  /** What the forecast starts from, or what the customer made of it. */
  forecastInputs?: ForecastInputs;
  /** The older design only. */
  theme?: 'light' | 'dark';
  /** Closes the pop-up. */
  onDismiss?: () => void;
}
