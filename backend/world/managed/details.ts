import type { CompositionRow, HistoricalValue, Portfolio } from '@/store/portfolio/records';
import type { World } from '@backend/world';
import { shares, toCents, total } from '@backend/world/core/money';
import { latestOf, type Movement, movementsOf } from '@backend/world/core/movements';
import type { Customer } from '@backend/world/customer/customers';
import { dateOf, DAY } from '@backend/world/market/hours';

import { rebalanceStatusOf } from './changes';
import { groupOf } from './groups';
import { dividendsOf, isEligibleForPayout, nextDividend } from './income';
import { nudgesOf, volatilityBanner } from './notices';
import { type PastDay, pastDays, pnl } from './past';
import { figuresOf, type ManagedPortfolio } from './portfolios';
import { projectionOf } from './projection';
import { portfolioSummary } from './records';
import { fundName, groupedTransactions, mixOf, mixOn, splitByFund } from './transactions';
import { navOf, portfolioDay, portfolioToday, potOf } from './trading';

/** Levels that only protected portfolios have. */
function protectionOn(portfolio: ManagedPortfolio, { nav, invested }: PastDay) {
  const { protection } = figuresOf(portfolio);
  if (!protection || invested.lte(0))
    return {
      capValue: null,
      bufferValue: null,
      gapToBufferValue: null,
      capPercentage: null,
      bufferPercentage: null,
      gapToBufferPercentage: null,
    };
  const { cap, buffer } = protection;
  // A buffer begins at what was invested and reaches down from there; full protection has no beginning.
  const isFull = buffer === 100;
  const level = isFull ? invested : toCents(invested.times(1 - buffer / 100));
  const gap = nav.gt(invested) ? nav.minus(invested).div(nav).times(100).round(2).toNumber() : 0;
  return {
    capValue: toCents(invested.times(1 + cap / 100)).toNumber(),
    bufferValue: level.toNumber(),
    gapToBufferValue: isFull ? null : invested.toNumber(),
    capPercentage: cap,
    bufferPercentage: buffer,
    gapToBufferPercentage: isFull ? null : gap,
  };
}

const pastValue = (portfolio: ManagedPortfolio, past: PastDay): HistoricalValue => ({
  date: dateOf(past.day),
  nav: past.nav.toNumber(),
  investmentAmount: past.invested.toNumber(),
  cumulativeSimpleReturn: pnl(past).toNumber(),
  cumulativeTimeWeightedReturn: Number(past.growth.toFixed(6)),
  ...protectionOn(portfolio, past),
});

/** Shares of what a portfolio is made of, the largest first. */
export function composition(customer: Customer, mix: Record<string, number>): CompositionRow[] {
  const entries = Object.entries(mix).toSorted(([, one], [, other]) => other - one);
  const percentages = shares(entries.map(([, share]) => share));
  return entries.map(([symbol], index) => ({
    displayName: fundName(customer, symbol),
    description: symbol,
    percentage: percentages[index] ?? 0,
  }));
}

/** At the beginning of each quarter the shares are set right again; the latest first. */
function rebalances(world: World, portfolio: ManagedPortfolio) {
  if (groupOf(portfolio) === 'plova') return [];
  const today = new Date(portfolioToday(world) * DAY);
  const quarter = Math.floor(today.getUTCMonth() / 3) * 3;
  const since = portfolioDay(portfolio.createdAt);
  return Array.from({ length: 8 }, (_, back) =>
    Date.UTC(today.getUTCFullYear(), quarter - 3 * back, 2),
  )
    .map((time) => time / DAY)
    .filter((day) => day > since && day <= portfolioToday(world))
    .map((day) => ({
      date: dateOf(day),
      preRebalanceDR: Number((portfolio.risk * (1 + ((day % 7) - 3) / 50)).toFixed(1)),
      selectedDR: portfolio.risk,
    }));
}

const monthOf = (time: number) => dateOf(portfolioDay(time)).slice(0, 7);

/** Fees of each month, the newest first. */
export const feesOf = (world: World, portfolio: ManagedPortfolio) =>
  movementsOf(world, portfolio.owner)
    .filter(({ kind, from }) => kind === 'fee' && from === potOf(portfolio))
    .map((movement) => ({
      // They are taken on the first day of the month after.
      month: `${monthOf(latestOf(movement) - DAY)}-01`,
      fee: movement.amount.toNumber(),
    }))
    .toReversed();

/** The month that is still running comes first. */
function rebates(world: World, portfolio: ManagedPortfolio) {
  const paid = movementsOf(world, portfolio.owner).filter(
    ({ kind, to }) => kind === 'rebate' && to === potOf(portfolio),
  );
  const entry = (time: number, cashRebatePaid: number) => ({
    month: `${monthOf(time)}-01`,
    endDate: dateOf(portfolioDay(time)),
    cashRebatePaid,
  });
  return {
    cashRebates: [
      entry(world.clock.now(), 0),
      ...paid.map((one) => entry(latestOf(one) - DAY, one.amount.toNumber())).toReversed(),
    ],
    totalCashRebate: total(paid.map(({ amount }) => amount)).toNumber(),
  };
}

/** What each fund gave to each dividend, the newest first. */
const bySecurity = (customer: Customer, portfolio: ManagedPortfolio, earned: Movement[]) =>
  earned.toReversed().flatMap((dividend) => {
    const day = portfolioDay(latestOf(dividend));
    return splitByFund(dividend.amount, mixOn(portfolio, day)).map(({ symbol, amount }) => ({
      securityName: fundName(customer, symbol),
      date: dateOf(day),
      amount,
    }));
  });

/** Everything about one portfolio. */
export function portfolioDetails(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  web: (path: string) => string,
): Portfolio {
  const { payout } = figuresOf(portfolio);
  const { earned, paidOut } = dividendsOf(world, portfolio);
  const coming = nextDividend(world, portfolio);
  const next = coming && { date: dateOf(coming.day), amount: coming.amount.toNumber() };
  const projection = projectionOf(portfolio, navOf(world, portfolio));
  const rows = composition(customer, mixOf(portfolio));
  const days = portfolio.isHistoryMissing ? [] : pastDays(world, portfolio);
  return {
    ...portfolioSummary(world, customer, portfolio),
    inceptionDate: new Date(portfolio.createdAt).toISOString(),
    historicalData: days.map((past) => pastValue(portfolio, past)),
    totalDividend: total(earned.map(({ amount }) => amount)).toNumber(),
    dividendsBySecurity: bySecurity(customer, portfolio, earned),
    dividendOption: payout && portfolio.dividendOption,
    dividendPayout: {
      total: total(paidOut.map(({ amount }) => amount)).toNumber(),
      all: paidOut
        .map((one) => ({
          date: dateOf(portfolioDay(latestOf(one))),
          amount: one.amount.toNumber(),
        }))
        .toReversed(),
      ...(next && (payout?.everyMonths === 1 ? { nextMonth: next } : { nextQuarter: next })),
    },
    portfolioReturnOption: portfolio.returnOption,
    ...(payout && {
      eligibilityForCashPayout: {
        isEligibleForPayout: isEligibleForPayout(world, portfolio),
        learnMoreLink: web('/pages/dividends'),
      },
    }),
    futureValueData: projection && {
      projectedAmount: projection.end.expected,
      years: projection.years.length - 1,
    },
    rebalanceHistory: rebalances(world, portfolio),
    holdings: rows,
    compositionOrdered: rows,
    etfs: Object.entries(mixOf(portfolio)).map(([symbol, value]) => ({ symbol, value })),
    ...rebates(world, portfolio),
    mgmtFees: feesOf(world, portfolio),
    customRebalancing: rebalanceStatusOf(world, portfolio),
    nativeNudges: nudgesOf(customer, portfolio, web),
    volatilityBanner: portfolio.isVolatile ? volatilityBanner(customer, web) : undefined,
    groupedTransactions: groupedTransactions(world, customer, portfolio),
  };
}
