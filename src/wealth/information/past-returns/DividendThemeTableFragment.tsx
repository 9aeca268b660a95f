/*
 * Turns the annual figures of one risk level into a table with a row for each fund. Header and
 * rows are built from the same list of periods, which keeps each figure under its own heading.
 */
import { LANGUAGES } from '@/constants/countries';
import { performanceKeys } from '@/constants/portfolios';
import { useLocale, useTranslations } from '@/localisation/context';
import type { PastPerformance } from '@/wealth/catalogue/store/records';

import { BRMultiScrollTableFragment } from './BRMultiScrollTableFragment';
import { type Fund, getFundRows } from './fundRows';

interface DividendThemeTableFragmentProps {
  pastPerformance: PastPerformance;
  downsideRisk: number;
  compositionData: readonly Fund[];
}

/** What each fund returned a year, in the periods that the portfolio has figures for. */
export function DividendThemeTableFragment({
  pastPerformance,
  downsideRisk,
  compositionData,
}: DividendThemeTableFragmentProps) {
  const { funds } = useTranslations().select_portfolio_popup_tabs;
  // The short labels are English for everybody.
  const label = useLocale().appLanguage === LANGUAGES.ENGLISH ? 'year' : 'displayText';
  // Each step of the path may be missing, and then nothing is rendered. An empty list still passes
  // and leaves a table with the fund column alone.
  const periods = pastPerformance.ovra?.[downsideRisk]?.[performanceKeys.annual];
  if (!periods) return null;
  return (
    <BRMultiScrollTableFragment
      header={[funds, ...periods.map((period) => period[label])]}
      pastPerformance={getFundRows(compositionData, periods)}
      annualizedReturn={periods}
    />
  );
}
