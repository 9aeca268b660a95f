import type { PortfolioType } from '@/constants/portfolios';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import type { TabDetail } from '@/wealth/information/popup/shared/tabTable';

type DetailRoute = NonNullable<TabDetail['routeToNavigate']>;

/** What a container gives to each card with figures. */
export interface SummaryCardProps {
  portfolioType: PortfolioType;
  /** The downside risk whose figures are shown. */
  risk: number;
  isThemeDark?: boolean;
  /** Opens the page that tells more; `expand` logs that, as it does for the pop-up's cards. */
  openDetail: (route: DetailRoute, expand: (card: PopupCardProps) => void) => void;
}
