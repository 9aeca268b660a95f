import { useTranslations } from '@/localisation/context';

import type { ReturnsRoute } from './TableRoute';

export const CHART_TAB = 'first';

/** The two tabs that the card and both pages have. */
export function useReturnsRoutes(isCompared = false): [chart: ReturnsRoute, table: ReturnsRoute] {
  const texts = useTranslations().portfolioData.pastReturnsPage;
  return [
    { key: CHART_TAB, title: isCompared ? texts.compare : texts.history },
    { key: 'second', title: texts.trailing, performanceKeyString: 'annual' },
  ];
}
