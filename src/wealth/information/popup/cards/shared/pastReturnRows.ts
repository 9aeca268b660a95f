import {
  CORE_PORTFOLIO_TYPES,
  performanceKeys,
  PORTFOLIO_TYPES as T,
  THEME_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import { roundOff } from '@/localisation/amounts';
import { PastReturnPeriods as P } from '@/wealth/catalogue/store/enums';
import type { PastPerformance, PastReturn } from '@/wealth/catalogue/store/records';

/** The first row that names a type counts. */
const PERIODS: readonly (readonly [types: readonly string[], periods: readonly number[]])[] = [
  [[T.GLOBAL], [P.LAST_1_YEAR, P.LAST_3_YEARS, P.LAST_10_YEARS, P.LAST_15_YEARS]],
  [
    [...CORE_PORTFOLIO_TYPES, T.GLOBALE100, T.SRS_GLOBALE100, T.REITS, T.REITS100],
    [P.YTD, P.LAST_3_YEARS, P.LAST_5_YEARS, P.LAST_8_YEARS],
  ],
  [[T.THEME_CHINA_GROWTH], [P.YTD, P.LAST_1_YEAR]],
  [THEME_PORTFOLIO_TYPES, [P.YTD, P.LAST_1_YEAR, P.LAST_3_YEARS, P.LAST_5_YEARS]],
];

const getDataToRender = (type: string) =>
  PERIODS.find(([types]) => types.includes(type))?.[1] ?? [];

/** To one decimal. Nothing where the portfolio is younger than the period. */
export function getReturn(entries: readonly PastReturn[], period: number): number | undefined {
  const entry = entries.find((one) => one.period === period);
  if (!entry) throw new Error(`Performance data not found for year ${period}`);
  return roundOff(entry.returns, 1);
}

/** The returns of the periods that are shown for a type, in the record's order. */
export function getPastReturnData(record: PastPerformance | undefined, risk: string, type: string) {
  const entries = record?.ovra?.[risk]?.[performanceKeys.annual] ?? [];
  const periods = getDataToRender(type);
  return entries.flatMap(({ period, displayText, year }) => {
    const figure = periods.includes(period) ? getReturn(entries, period) : undefined;
    return figure === undefined ? [] : { year: displayText, return: figure, label: year };
  });
}
