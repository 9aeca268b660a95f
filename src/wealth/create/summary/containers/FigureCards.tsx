import type { ReactNode } from 'react';

import { AboutPortfolio } from '@/wealth/create/summary/about/AboutPortfolio';
import { CompositionCard } from '@/wealth/create/summary/cards/CompositionCard';
import { ExpertCard } from '@/wealth/create/summary/cards/ExpertCard';
import { ForecastCard } from '@/wealth/create/summary/cards/ForecastCard';
import { PastReturnsCard } from '@/wealth/create/summary/cards/PastReturnsCard';
import { SourceDisclaimer } from '@/wealth/create/summary/cards/SourceDisclaimer';

import type { useSummary } from './useSummary';

interface FigureCardsProps {
  summary: ReturnType<typeof useSummary>;
  showSummary?: boolean;
  showForecast?: boolean;
  /** Cards of the family, after the composition. */
  children?: ReactNode;
}

/** The cards that all managed portfolios have. One that has nothing to show of a type leaves itself out. */
export function FigureCards({
  summary: { card, expert, portfolio },
  showSummary = false,
  showForecast = true,
  children,
}: FigureCardsProps) {
  return (
    <>
      {showSummary && <AboutPortfolio {...card} />}
      <CompositionCard {...card} />
      {children}
      <PastReturnsCard {...card} />
      {showForecast && <ForecastCard {...card} inputs={portfolio} />}
      {!showSummary && <AboutPortfolio {...card} />}
      <ExpertCard {...expert} />
      <SourceDisclaimer isThemeDark={card.isThemeDark} showIcon={false} />
    </>
  );
}
