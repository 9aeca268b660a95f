/*
 * Picks an ETF's recent and three-year returns from its list of past returns and turns each into a
 * labelled text, or into undefined where there is no figure to show.
 */
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { PastReturnPeriods } from '@/wealth/catalogue/store/enums';
import type { PastReturn } from '@/wealth/catalogue/store/records';

export interface ReturnFigure {
  year: 1 | 3 | 'YTD';
  returnValue: string;
}

type Returns = readonly Pick<PastReturn, 'period' | 'year' | 'returns'>[] | undefined;

function toFigure(year: ReturnFigure['year'], entry?: Pick<PastReturn, 'returns'>) {
  // An empty result must become undefined, not a figure without text, because the fallback to the
  // year to date works through `??`. A return of 0 gives '0%' and is kept.
  const returnValue = getNumberWithPercentSign(entry?.returns);
  return returnValue ? { year, returnValue } : undefined;
}

const findPeriod = (returns: Returns, years: number) =>
  returns?.find(({ period }) => period === years);

/** An ETF that is younger than a year has only the year to date. */
export function getLast1OrYTDYearData(returns: Returns): ReturnFigure | undefined {
  const toDate = returns?.find(({ year }) => year === 'YTD');
  return toFigure(1, findPeriod(returns, PastReturnPeriods.LAST_1_YEAR)) ?? toFigure('YTD', toDate);
}

export const getLast3YearData = (returns: Returns): ReturnFigure | undefined =>
  toFigure(3, findPeriod(returns, PastReturnPeriods.LAST_3_YEARS));
