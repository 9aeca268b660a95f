import { type ComponentType, useEffect, useEffectEvent } from 'react';

import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PortfolioDetailsCashContainer } from '@/wealth/create/summary/containers/Cash';
import type { VariantProps } from '@/wealth/create/summary/containers/ContainerProps';
import { PortfolioDetailsCoreContainer } from '@/wealth/create/summary/containers/Core';
import { PortfolioDetailsReitContainer } from '@/wealth/create/summary/containers/Reit';
import { PortfolioDetailsVuzozi100Container } from '@/wealth/create/summary/containers/Vuzozi100';

import { LANDING_EVENTS } from './events';
import type { PortfolioLandingParams } from './params';

type PortfolioDetailsProps = Pick<
  PortfolioLandingParams,
  'portfolioType' | 'updatedData' | 'insideDashboard' | 'fromSuitabilityScreen'
>;

const SUMMARIES: Partial<Record<PortfolioType, ComponentType<VariantProps>>> = {
  [PORTFOLIO_TYPES.GLOBALE100]: PortfolioDetailsVuzozi100Container,
  [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: PortfolioDetailsVuzozi100Container,
  [PORTFOLIO_TYPES.CASH]: PortfolioDetailsCashContainer,
  [PORTFOLIO_TYPES.PLOVA_HK_USD]: PortfolioDetailsCashContainer,
  [PORTFOLIO_TYPES.CORE_DEFENSIVE]: PortfolioDetailsCoreContainer,
  [PORTFOLIO_TYPES.CORE_DEFENSIVE_HK]: PortfolioDetailsCoreContainer,
  [PORTFOLIO_TYPES.CORE_BALANCED]: PortfolioDetailsCoreContainer,
  [PORTFOLIO_TYPES.CORE_BALANCED_HK]: PortfolioDetailsCoreContainer,
  [PORTFOLIO_TYPES.CORE_GROWTH]: PortfolioDetailsCoreContainer,
  [PORTFOLIO_TYPES.CORE_GROWTH_HK]: PortfolioDetailsCoreContainer,
  [PORTFOLIO_TYPES.REITS]: PortfolioDetailsReitContainer,
  [PORTFOLIO_TYPES.REITS100]: PortfolioDetailsReitContainer,
};

export const getHasDetails = (portfolioType: PortfolioType) => portfolioType in SUMMARIES;

/** The Details tab: the figures of a portfolio type. */
export function PortfolioDetails({ fromSuitabilityScreen, ...props }: PortfolioDetailsProps) {
  const logLoad = useEffectEvent(() =>
    logAnalytics(
      fromSuitabilityScreen
        ? LANDING_EVENTS.suitableDetailsLoad()
        : LANDING_EVENTS.detailsLoad(props.portfolioType),
    ),
  );
  useEffect(() => logLoad(), []);
  const Summary = SUMMARIES[props.portfolioType];
  return Summary ? <Summary {...props} /> : null;
}
