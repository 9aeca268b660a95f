/*
 * Sorts ETFs by risk or by past returns, both through one helper. For returns, each ETF first goes
 * to the group of the longest period, from the chosen one down, for which it has a value; the
 * groups are sorted one by one and joined. The arrays passed in stay as they are, since `filter`
 * and `toSorted` make new ones.
 */
import { toDecimal } from '@/utils/decimal';
import { PastReturnPeriods } from '@/wealth/catalogue/store/enums';
import { getEtfTraits } from '@/wealth/catalogue/store/etfDetails';
import type { EtfRecord } from '@/wealth/catalogue/store/records';

const { LAST_5_YEARS, LAST_3_YEARS, LAST_1_YEAR, YTD } = PastReturnPeriods;
const PERIODS: number[] = [LAST_5_YEARS, LAST_3_YEARS, LAST_1_YEAR];

/** What has no value stands last in either order. */
function sortByValue<Etf>(
  etfs: readonly Etf[],
  order: string,
  valueOf: (etf: Etf) => number | undefined,
) {
  // Any text other than "ascending" sorts descending.
  const direction = order === 'ascending' ? 1 : -1;
  return etfs.toSorted((one, other) => {
    const [a, b] = [valueOf(one), valueOf(other)];
    // Returns before `direction` is applied, which would otherwise put missing values first when
    // descending. Two missing ones give 0 and keep their order.
    if (a === undefined || b === undefined)
      return Number(a === undefined) - Number(b === undefined);
    return direction * (a - b);
  });
}

/** A return of 0 is one; a dash isn't. */
const returnOf = ({ pastPerformance }: EtfRecord, period: number) =>
  toDecimal(pastPerformance?.find((entry) => entry.period === period)?.returns)?.toNumber();

export const sortByRisk =
  (order: string) =>
  <Etf extends EtfRecord>(etfs: readonly Etf[]) =>
    sortByValue(etfs, order, (etf) => getEtfTraits(etf)?.riskScore);

const sortByYear = <Etf extends EtfRecord>(etfs: readonly Etf[], period: number, order: string) =>
  sortByValue(etfs, order, (etf) => returnOf(etf, period));

/** Returns of different periods don't compare, so ETFs too young for the period follow in groups of their own. */
export function sortPast<Etf extends EtfRecord>(
  order: string,
  years: number | undefined,
  etfs: readonly Etf[],
) {
  // Three years leave the periods of three years and one. A number that isn't listed, NaN
  // included, leaves none, so all ETFs are sorted by the year to date.
  const periods =
    years !== undefined && PERIODS.includes(years) ? PERIODS.slice(PERIODS.indexOf(years)) : [];
  const groupOf = (etf: Etf) =>
    periods.find((period) => returnOf(etf, period) !== undefined) ?? YTD;
  return [...periods, YTD].flatMap((period) =>
    sortByYear(
      etfs.filter((etf) => groupOf(etf) === period),
      period,
      order,
    ),
  );
}
