import type { PortfolioType } from '@/constants/portfolios';
import type { PastPerformance, PastReturn, PastReturns } from '@/wealth/catalogue/store/records';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { fundPrice, unitPrice } from '@backend/world/managed/series';
import { portfolioToday } from '@backend/world/managed/trading';
import { dateOf, DAY } from '@backend/world/market/hours';

/** Portfolios whose risk isn't chosen have the one that comes with them. */
export const DEFAULT_RISK = 15;

/** What something was worth on a day. */
type Price = (day: number) => number;

/** The last days of the latest months, the oldest first. All past returns are counted from one to another. */
export function monthEnds(world: World, months: number): number[] {
  const date = new Date(portfolioToday(world) * DAY);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  return Array.from(
    { length: months + 1 },
    (_, index) => Date.UTC(year, month - months + index, 0) / DAY,
  );
}

export const priceOfType =
  (world: World, type: PortfolioType, risk = DEFAULT_RISK): Price =>
  (day) =>
    unitPrice(world, `series:${type}:${risk}`, day).toNumber();
const priceOfFund =
  (world: World, symbol: string): Price =>
  (day) =>
    fundPrice(world, symbol, day);

const percent = (growth: number) => Number(((growth - 1) * 100).toFixed(2));

const YEARS = [15, 10, 8, 5, 3, 1];

/** What it brought in over several years, and in each calendar year. */
export function pastReturns(world: World, customer: Customer, price: Price): PastReturns {
  const end = monthEnds(world, 0)[0] ?? 0;
  const thisYear = new Date(end * DAY).getUTCFullYear();
  const yearEnd = (year: number) => Date.UTC(year + 1, 0, 0) / DAY;
  const since = (years: number) => price(end) / price(monthEnds(world, years * 12)[0] ?? end);
  const toDate: PastReturn = {
    period: 0,
    returns: percent(price(end) / price(Math.min(end, yearEnd(thisYear - 1)))),
    displayText: say(customer, 'Year to date', '年初至今'),
    year: 'YTD',
  };
  const over = (returnsOf: (years: number) => number): PastReturn[] => [
    ...YEARS.map((years) => ({
      period: years,
      returns: returnsOf(years),
      displayText: say(customer, years === 1 ? '1 year' : `${years} years`, `${years} 年`),
      year: years === 1 ? 'Last 1 yr' : `Last ${years} yrs`,
    })),
    toDate,
  ];
  return {
    'annualized return': over((years) => percent(since(years) ** (1 / years))),
    'cumulative return': over((years) => percent(since(years))),
    'calendar year return': YEARS.toReversed().flatMap((_, index) => {
      const year = thisYear - 1 - index;
      const returns = percent(price(yearEnd(year)) / price(yearEnd(year - 1)));
      return { period: index + 1, returns, displayText: String(year), year: String(year) };
    }),
  };
}

/** Of each fund a list for the tables: the years, and the year so far. */
export const fundReturns = (world: World, customer: Customer, symbol: string): PastReturn[] =>
  pastReturns(world, customer, priceOfFund(world, symbol))['annualized return'] ?? [];

const SHARE_OF_US = 0.7;

/** What portfolios are compared with, and the name of the index behind each. */
const benchmarks = {
  'S&P': 'S&P 500',
  SP: 'S&P 500',
  'MSCI World': 'MSCI World Index',
  iEdge: 'iEdge S-REIT Leaders Index',
} as const satisfies Partial<Record<keyof PastPerformance, string>>;
type Benchmark = keyof typeof benchmarks;

export const benchmarkNames: Record<Benchmark, string> = benchmarks;

export function benchmarkReturns(
  world: World,
  customer: Customer,
): Record<Benchmark, Record<string, PastReturns>> {
  const [american, other, property] = ['VOO', 'VEA', 'SRET'].map((one) => priceOfFund(world, one));
  const first = monthEnds(world, 0)[0] ?? 0;
  const relative = (price: Price | undefined, day: number) =>
    price ? price(day) / price(first) : 1;
  const worldIndex: Price = (day) =>
    SHARE_OF_US * relative(american, day) + (1 - SHARE_OF_US) * relative(other, day);
  const of = (price: Price | undefined) => (price ? pastReturns(world, customer, price) : {});
  return {
    'S&P': { [benchmarks['S&P']]: of(american) },
    SP: { [benchmarks.SP]: of(american) },
    'MSCI World': { [benchmarks['MSCI World']]: of(worldIndex) },
    iEdge: { [benchmarks.iEdge]: of(property) },
  };
}

export const updatedOn = (world: World) => dateOf(monthEnds(world, 0)[0] ?? 0);

/** Says how old the figures are. */
export function cutoffLine(world: World, customer: Customer) {
  const write = (locale: string, dateStyle: 'medium' | 'long') =>
    new Date(updatedOn(world)).toLocaleDateString(locale, { dateStyle, timeZone: 'UTC' });
  return {
    label: say(customer, `As of ${write('en-GB', 'medium')}`, `截至${write('zh-HK', 'long')}`),
  };
}
