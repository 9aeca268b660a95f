import type { ReactNode } from 'react';

import type { PortfolioCardActions } from '@/wealth/dashboard/portfolio-cards/cards/cardProps';

/** What the owner of a list hands it. The actions go on to every card. */
export interface PortfolioListProps extends PortfolioCardActions {
  portfolioGroupType: string;
  /** Stands above the first card. */
  bannerComponent?: () => ReactNode;
}
