import type { RefObject } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import type { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';

/** What the Overview tab hands to the page of a portfolio type. The tab scrolls; the page doesn't. */
export interface OverviewPageProps {
  portfolioType: PortfolioType;
  insideDashboard: boolean;
  isUpcomingOvraSelectPortfolio: boolean;
  navigation: ReturnType<typeof useAppNavigation>;
  /** The page is scrolled past half of its hero. */
  playGIF: boolean;
  scrollViewRef: RefObject<ScrollView | null>;
  /** 0 is the overview, 1 the details. */
  toggleTab: (index: number) => void;
  onLayoutHero: (event: LayoutChangeEvent) => void;
}
