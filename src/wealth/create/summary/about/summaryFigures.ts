/*
 * Turns catalogue records into the figures and placeholder values of a portfolio's introduction.
 * Both exported functions start from headlineReturn, which picks the yearly return over the span
 * that belongs to the type. From there one builds titled key figures for the card, and the other
 * builds the values for the full text, including the comparison with a benchmark. Gaps in the data
 * come out as a dash, apart from the sector count of a REIT type.
 */
import {
  COMPOSITION_COUNTRIES_KEY,
  COMPOSITION_ETF_KEY,
  COMPOSITION_REIT_KEY,
  COMPOSITION_SECTORS_KEY,
  GLOBAL_BENCHMARK_KEY,
  performanceKeys,
  PORTFOLIO_TYPES as T,
  type PortfolioType,
  returnYearsPortfolioTypeMap,
} from '@/constants/portfolios';
import { getNumberWithPercentSign, roundOff } from '@/localisation/amounts';
import { LocalizedStrings } from '@/localisation/strings';
import type { PastPerformance, PastReturns, TypeRecord } from '@/wealth/catalogue/store/records';
import type { KeyFigure } from '@/wealth/create/summary/cards/KeyFigures';

/**
 * Serves in both directions: shown for an unknown figure, and recognised in the data as one.
 */
const MISSING = '-';

export interface FullTextData {
  portfolioType: PortfolioType;
  compositionSummary: TypeRecord['compositionCounts'];
  pastPerformance?: PastPerformance;
  benchmarkDetails: TypeRecord['benchmarkDetails'];
  /**
   * The key under which counts, past returns and benchmark mapping are looked up.
   */
  risk: number;
}

/** Percent a year, over the years behind the type's headline return. */
function headlineReturn(type: PortfolioType, series?: PastReturns) {
  // The row is found by its exact label, so a span of 5 looks for "Last 5 yrs" and ignores the
  // others.
  const label = `Last ${returnYearsPortfolioTypeMap[type]} yrs`;
  const returns = series?.[performanceKeys.annual]?.find(({ year }) => year === label)?.returns;
  // A dash becomes undefined, so that callers have one case for unknown and do not calculate with
  // a string.
  return returns === MISSING ? undefined : returns;
}

/** The introduction and the key figures of a global or a REIT type. */
export function getPortfolioSummaryData(
  type: PortfolioType,
  compositionSummary: TypeRecord['compositionCounts'],
  pastPerformance: PastPerformance | undefined,
  sectorData: { sectors: object } | undefined,
  risk: number,
): { intro: string | undefined; data: KeyFigure[] } {
  // Read at call time and without a hook, so this also works outside a component.
  const { landingPages, portfolioData } = LocalizedStrings;
  const texts = portfolioData.portfolioSummary;
  const intro = landingPages.portfolio_summary_texts[type]?.[risk];
  const counts = compositionSummary?.[risk];
  const title = `${returnYearsPortfolioTypeMap[type]}Y ${texts.returnString}`;
  const returns = roundOff(headlineReturn(type, pastPerformance?.ovra?.[risk]), 1);
  // An empty result from the formatter becomes a dash too.
  const value = getNumberWithPercentSign(returns) || MISSING;

  if (type === T.GLOBALE100 || type === T.GLOBAL) {
    const data = [
      { title, value },
      { title: texts.etfs, value: counts?.[COMPOSITION_ETF_KEY] ?? MISSING },
      { title: texts.sectors, value: counts?.[COMPOSITION_SECTORS_KEY] ?? MISSING },
      { title: texts.countries, value: counts?.[COMPOSITION_COUNTRIES_KEY] ?? MISSING },
    ];
    return { intro, data };
  }
  if (type === T.REITS || type === T.REITS100) {
    // The sector count comes from the keys of sectorData and not from the counts. Without sector
    // data it reads "0", not a dash.
    const data = [
      { title: `Ann. ${title}`, value },
      { title: texts.reits, value: counts?.[COMPOSITION_REIT_KEY] ?? MISSING },
      { title: 'Sectors', value: String(Object.keys(sectorData?.sectors ?? {}).length) },
      { title: texts.currency, value: 'SGD' },
    ];
    return { intro, data };
  }
  // Other types may still have an introduction, and the empty list tells the card to leave the
  // figures out.
  return { intro, data: [] };
}

/** What a type's full text is filled with. Only one of them is set against its benchmark in words. */
export function getFullTextValues(data: FullTextData): Record<string, string | number> {
  const { portfolioType: type, pastPerformance, risk } = data;
  const own = headlineReturn(type, pastPerformance?.ovra?.[risk]);
  const returns = own ?? MISSING;
  // REIT types get no benchmark values, only the return and the number of REITs.
  if (type === T.REITS || type === T.REITS100)
    return {
      returns,
      numREITs: data.compositionSummary?.[risk]?.[COMPOSITION_REIT_KEY] ?? MISSING,
    };
  if (type !== T.GLOBAL) return {};

  // The mapping names the benchmark series that belongs to this risk level.
  const index = data.benchmarkDetails?.mapping[risk]?.[GLOBAL_BENCHMARK_KEY] ?? '';
  // Passing the portfolio's own type makes both returns cover the same number of years.
  const benchmark = headlineReturn(type, pastPerformance?.[GLOBAL_BENCHMARK_KEY]?.[index]);
  // Tested against undefined, because a return of 0 is a known figure and must not turn into a
  // dash.
  if (own === undefined || benchmark === undefined)
    return { returns, downsideRisk: risk, benchmarkReturns: MISSING, diff: MISSING };
  // How far the benchmark lies below the portfolio, in percent of the portfolio's return: 8
  // against 6 gives 25, and 4 against 6 gives -50. The checks in front avoid dividing by zero and
  // make the result 0 when either return is 0.
  const diff = own && benchmark && roundOff((1 - benchmark / own) * 100, 0);
  return { returns, downsideRisk: risk, benchmarkReturns: benchmark, diff };
}
