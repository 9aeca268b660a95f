import type { CompositionRow, HistoricalValue, Portfolio } from '@/store/portfolio/records';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { history } from '@backend/world/core/ledger';
import { shares, total } from '@backend/world/core/money';
import { isOver, latestOf, type Movement, movementsOf } from '@backend/world/core/movements';
import type { Customer } from '@backend/world/customer/customers';
import { dateOf, DAY } from '@backend/world/market/hours';

import { rebalanceStatusOf } from './changes';
import { groupOf } from './groups';
import { dividendsOf, isEligibleForPayout, nextPayout } from './income';
import { nudgesOf, volatilityBanner } from './notices';
import { type PastDay, pastDays, pnl } from './past';
import { choiceOn, figuresOf, type ManagedPortfolio, mixOf } from './portfolios';
import { projectionOf } from './projection';
import { type ProtectedYear, protectedYears, protectionOn } from './protection';
import { portfolioSummary } from './records';
import { lastRebalance } from './series';
import { statusOf } from './status';
import { holdingsAt, navOf, portfolioDay, portfolioToday, potOf, startOf } from './trading';
import { fundName, groupedTransactions, splitByFund } from './transactions';

const pastValue = (
  portfolio: ManagedPortfolio,
  past: PastDay,
  protectedYear?: ProtectedYear,
): HistoricalValue => ({
  date: dateOf(past.day),
  nav: past.nav.toNumber(),
  investmentAmount: past.invested.toNumber(),
  withdrawnAmount: past.withdrawn.toNumber(),
  cumulativeSimpleReturn: pnl(past).toNumber(),
  cumulativeTimeWeightedReturn: Number(past.growth.toFixed(6)),
  ...protectionOn(portfolio, past, protectedYear),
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

const MOST_REBALANCES = 8;

/** The latest first. */
function rebalances(world: World, portfolio: ManagedPortfolio) {
  if (groupOf(portfolio) === 'plova') return [];
  const since = portfolioDay(portfolio.createdAt);
  const emptied =
    statusOf(world, portfolio) === 'dormant' && history(world, potOf(portfolio)).at(-1);
  const until = emptied ? portfolioDay(emptied.time) : portfolioToday(world);
  const days: number[] = [];
  for (let day = lastRebalance(until); day > since; day = lastRebalance(day - 1)) days.push(day);
  return days.slice(0, MOST_REBALANCES).map((day) => {
    const { risk } = choiceOn(portfolio, startOf(day));
    return {
      date: dateOf(day),
      preRebalanceDR: Number((risk * (1 + ((day % 7) - 3) / 50)).toFixed(1)),
      selectedDR: risk,
    };
  });
}

/** Before anything is bought: the money that has arrived, or else what would be bought. Nothing once it is emptied. */
function holdingsOf(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): CompositionRow[] {
  if (navOf(world, portfolio).gt(0))
    return composition(customer, holdingsAt(world, portfolio, world.clock.now()));
  const hasCash = movementsOf(world, portfolio.owner).some(
    (one) => one.to === potOf(portfolio) && one.times.received !== undefined && !isOver(one),
  );
  if (hasCash) return [{ displayName: say(customer, 'Cash', '現金'), percentage: 100 }];
  return statusOf(world, portfolio) === 'dormant' ? [] : composition(customer, mixOf(portfolio));
}

const monthOf = (time: number) => dateOf(portfolioDay(time)).slice(0, 7);

/** Fees of each month, the newest first: that is the running one, for which none was taken yet. */
export const feesOf = (world: World, portfolio: ManagedPortfolio) => [
  { month: `${monthOf(world.clock.now())}-01`, fee: 0 },
  ...movementsOf(world, portfolio.owner)
    .filter(({ kind, from }) => kind === 'fee' && from === potOf(portfolio))
    .map((movement) => ({
      // They are taken on the first day of the month after.
      month: `${monthOf(latestOf(movement) - DAY)}-01`,
      fee: movement.amount.toNumber(),
    }))
    .toReversed(),
];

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
const bySecurity = (
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  earned: Movement[],
) =>
  earned.toReversed().flatMap((dividend) => {
    const time = latestOf(dividend);
    return splitByFund(dividend.amount, holdingsAt(world, portfolio, time)).map(
      ({ symbol, amount }) => ({
        securityName: fundName(customer, symbol),
        date: dateOf(portfolioDay(time)),
        amount,
      }),
    );
  });

/** Everything about one portfolio. */
export function portfolioDetails(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  web: (path: string) => string,
): Portfolio {
  const { payout, protection } = figuresOf(portfolio);
  const { earned, paidOut } = dividendsOf(world, portfolio);
  const coming = nextPayout(world, portfolio);
  const next = coming && { date: dateOf(coming.day), amount: coming.amount.toNumber() };
  const projection = projectionOf(world, portfolio, navOf(world, portfolio));
  const days = portfolio.isHistoryMissing ? [] : pastDays(world, portfolio);
  const years = protection ? protectedYears(days) : [];
  return {
    ...portfolioSummary(world, customer, portfolio),
    inceptionDate: new Date(portfolio.createdAt).toISOString(),
    depositOneTime: portfolio.plan.once,
    depositMonthly: portfolio.plan.monthly,
    goalPeriod: portfolio.plan.years,
    historicalData: days.map((past, index) => pastValue(portfolio, past, years[index])),
    totalDividend: total(earned.map(({ amount }) => amount)).toNumber(),
    dividendsBySecurity: bySecurity(world, customer, portfolio, earned),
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
    ...(payout && {
      eligibilityForCashPayout: {
        isEligibleForPayout: isEligibleForPayout(world, portfolio),
        learnMoreLink: web(
          `/pages/dividends?region=${customer.region}&language=${say(customer, 'en', 'zh')}`,
        ),
      },
    }),
    futureValueData: projection && {
      projectedAmount: projection.end.expected,
      years: projection.years.length - 1,
      monthlyDeposit: projection.monthly,
    },
    rebalanceHistory: rebalances(world, portfolio),
    holdings: holdingsOf(world, customer, portfolio),
    compositionOrdered: composition(customer, mixOf(portfolio)),
    etfs: Object.entries(mixOf(portfolio)).map(([symbol, value]) => ({ symbol, value })),
    ...rebates(world, portfolio),
    mgmtFees: feesOf(world, portfolio),
    customRebalancing: rebalanceStatusOf(world, portfolio),
    nativeNudges: nudgesOf(customer, portfolio, web),
    volatilityBanner: portfolio.isVolatile ? volatilityBanner(customer, web) : undefined,
    groupedTransactions: groupedTransactions(world, customer, portfolio),
  };
}
