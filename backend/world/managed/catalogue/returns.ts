import type { TierEnum } from '@/constants/account';
import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import type {
  PastPerformance,
  PastReturn,
  PastReturns,
  PastValue,
} from '@/wealth/catalogue/store/records';
import { funds } from '@backend/fixtures/catalogue/funds';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { afterFees, figuresOf, mixAt } from '@backend/world/managed/portfolios';
import { fundPrice, mixPrice } from '@backend/world/managed/series';
import { dayInWords } from '@backend/world/managed/termWords';
import { portfolioToday } from '@backend/world/managed/trading';
import { dateOf, DAY } from '@backend/world/market/hours';

/** Portfolios whose risk isn't chosen have the one that comes with them. */
export const DEFAULT_RISK = 15;

/** What something was worth on a day. */
type Price = (day: number) => number;

/** The last days of the latest months, the oldest first. All past returns are counted from one to another. */
function monthEnds(world: World, months: number): number[] {
  const date = new Date(portfolioToday(world) * DAY);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  return Array.from(
    { length: months + 1 },
    (_, index) => Date.UTC(year, month - months + index, 0) / DAY,
  );
}

/** After all fees, for customers of a tier. */
export function priceOfType(
  world: World,
  type: PortfolioType,
  tier: TierEnum,
  mix = mixAt(figuresOf({ type }), DEFAULT_RISK),
): Price {
  const yearly = afterFees(0, tier, figuresOf({ type })) / 100;
  const price = mixPrice(world, mix);
  const first = Math.floor(world.start / DAY);
  return (day) => price(day) * Math.exp((yearly * (day - first)) / 365);
}

const priceOfFund =
  (world: World, symbol: string): Price =>
  (day) =>
    fundPrice(world, symbol, day);

export const percent = (growth: number) => Number(((growth - 1) * 100).toFixed(2));

const YEARS = [15, 10, 8, 5, 3, 1];

/** What it brought in over several years, and in each calendar year; a dash for what began before the months known. */
export function pastReturns(
  world: World,
  customer: Customer,
  price: Price,
  known = Infinity,
): PastReturns {
  const end = monthEnds(world, 0)[0] ?? 0;
  const thisYear = new Date(end * DAY).getUTCFullYear();
  const month = new Date(end * DAY).getUTCMonth() + 1;
  const ifKnown = (months: number, returns: number): PastReturn['returns'] =>
    months <= known ? returns : '-';
  const yearEnd = (year: number) => Date.UTC(year + 1, 0, 0) / DAY;
  const since = (years: number) => price(end) / price(monthEnds(world, years * 12)[0] ?? end);
  const toDate: PastReturn = {
    period: 0,
    returns: ifKnown(month, percent(price(end) / price(Math.min(end, yearEnd(thisYear - 1))))),
    displayText: say(customer, 'Year to date', '年初至今'),
    year: 'YTD',
  };
  const over = (returnsOf: (years: number) => number): PastReturn[] => [
    ...YEARS.map((years) => ({
      period: years,
      returns: ifKnown(years * 12, returnsOf(years)),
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
      return {
        period: index + 1,
        returns: ifKnown(month + 12 * (index + 1), returns),
        displayText: String(year),
        year: String(year),
      };
    }),
  };
}

/** For how many months there are prices of a fund. */
function monthsKnown(world: World, symbol: string): number {
  const launched = funds[symbol]?.launched;
  if (!launched) return Infinity;
  const thisYear = new Date((monthEnds(world, 0)[0] ?? 0) * DAY).getUTCMonth() + 1;
  return { 'last year': thisYear + 12, 'this year': thisYear, 'this month': 0 }[launched];
}

/** For how many there are prices of all funds of a mix. */
export const monthsOfMix = (world: World, mix: Readonly<Record<string, number>>) =>
  Math.min(...Object.keys(mix).map((symbol) => monthsKnown(world, symbol)));

/** How many months the charts of the past show. */
const CHART_MONTHS = 60;

/** Nothing is drawn of what is only days old. */
const chartDays = (world: World, known: number) =>
  known === 0 ? [] : monthEnds(world, Math.min(known, CHART_MONTHS));

/** Of each fund a list for the tables: the years that it has seen, and the year so far. */
export function fundReturns(world: World, customer: Customer, symbol: string): PastReturn[] {
  const all = pastReturns(world, customer, priceOfFund(world, symbol))['annualized return'] ?? [];
  const months = monthsKnown(world, symbol);
  if (months === 0) return all.map((one) => ({ ...one, returns: '-' }));
  return all.filter(({ period }) => period * 12 <= months);
}

export const fundValues = (world: World, symbol: string): PastValue[] =>
  chartDays(world, monthsKnown(world, symbol)).map((day) => ({
    date: dateOf(day),
    value: Number(fundPrice(world, symbol, day).toFixed(4)),
  }));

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

/** The other types are compared with nothing. */
const comparedWith: Partial<Record<PortfolioType, Benchmark>> = {
  [T.GLOBAL]: 'S&P',
  [T.CORE_GROWTH]: 'SP',
  [T.CORE_BALANCED]: 'SP',
  [T.CORE_DEFENSIVE]: 'SP',
  [T.CORE_GROWTH_HK]: 'SP',
  [T.CORE_BALANCED_HK]: 'SP',
  [T.CORE_DEFENSIVE_HK]: 'SP',
  [T.GLOBALE100]: 'MSCI World',
  [T.SRS_GLOBALE100]: 'MSCI World',
  [T.GLOBAL_EQUITY_100_HK]: 'MSCI World',
  [T.REITS100]: 'iEdge',
};

function priceOfBenchmark(world: World, benchmark: Benchmark): Price {
  if (benchmark === 'iEdge') return priceOfFund(world, 'SRET');
  if (benchmark !== 'MSCI World') return priceOfFund(world, 'VOO');
  const last = monthEnds(world, 0)[0] ?? 0;
  const relative = (symbol: string, day: number) =>
    fundPrice(world, symbol, day) / fundPrice(world, symbol, last);
  return (day) => SHARE_OF_US * relative('VOO', day) + (1 - SHARE_OF_US) * relative('VEA', day);
}

export function benchmarkReturns(
  world: World,
  customer: Customer,
): Record<Benchmark, Record<string, PastReturns>> {
  const of = (benchmark: Benchmark) => ({
    [benchmarks[benchmark]]: pastReturns(world, customer, priceOfBenchmark(world, benchmark)),
  });
  return { 'S&P': of('S&P'), SP: of('SP'), 'MSCI World': of('MSCI World'), iEdge: of('iEdge') };
}

/** What a unit was worth month by month, and the same money in the type's benchmark. */
export function typeValues(
  world: World,
  type: PortfolioType,
  price: Price,
  known = Infinity,
): PastValue[] {
  const days = chartDays(world, known);
  const [first = 0] = days;
  const benchmark = comparedWith[type];
  const index = benchmark && priceOfBenchmark(world, benchmark);
  return days.map((day) => ({
    date: dateOf(day),
    value: Number(price(day).toFixed(6)),
    benchmark: index && Number(((price(first) * index(day)) / index(first)).toFixed(6)),
  }));
}

const latestMonthEnd = (world: World) => monthEnds(world, 0)[0] ?? 0;
export const updatedOn = (world: World) => dateOf(latestMonthEnd(world));

/** Says how old the figures are. */
export function cutoffLine(world: World, customer: Customer) {
  const day = dayInWords(customer, latestMonthEnd(world));
  return { label: say(customer, `As of ${day}`, `截至${day}`) };
}
