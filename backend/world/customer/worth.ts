import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { ProductLineSummary } from '@/home/store/slice';
import type { World } from '@backend/world';
import { accountOf, cashPot } from '@backend/world/brokerage/accounts';
import { heldPositions } from '@backend/world/brokerage/positions';
import { pastWorth, worthOf } from '@backend/world/brokerage/worth';
import type { Pot } from '@backend/world/core/ledger';
import { toCents, total } from '@backend/world/core/money';
import { movementsOf } from '@backend/world/core/movements';
import { arrivingIn } from '@backend/world/funding/arrivals';
import { groupOf } from '@backend/world/managed/groups';
import { pastDays } from '@backend/world/managed/past';
import {
  accountCurrency,
  currencyOf,
  type ManagedPortfolio,
  portfoliosOf,
} from '@backend/world/managed/portfolios';
import { statusOf } from '@backend/world/managed/status';
import { portfolioToday, potOf } from '@backend/world/managed/trading';
import { convert } from '@backend/world/market/forex';
import { DAY, dayWithDate } from '@backend/world/market/hours';

import type { Customer } from './customers';

/** A product line at the end of a day. */
interface Point {
  value: Big;
  /** Paid in less paid out. */
  invested: Big;
}

type Line = Map<number, Point>;

const nothing: Point = { value: new Big(0), invested: new Big(0) };

/** With what is on its way there from another line. */
function withArrivals(line: Line, today: number, arriving: Big): Line {
  if (arriving.eq(0)) return line;
  const { value, invested } = line.get(today) ?? nothing;
  return line.set(today, { value: value.plus(arriving), invested: invested.plus(arriving) });
}

function managedLine(
  world: World,
  customer: Customer,
  portfolios: readonly ManagedPortfolio[],
  currency: Currency,
): Line {
  const line: Line = new Map();
  for (const portfolio of portfolios) {
    const change = (amount: Big) =>
      toCents(convert(world, amount, currencyOf(portfolio), currency));
    for (const { day, nav, payouts, invested } of pastDays(world, portfolio)) {
      const known = line.get(day) ?? nothing;
      line.set(day, {
        value: known.value.plus(change(nav)),
        // What was paid out was earned, like what is still there.
        invested: known.invested.plus(change(invested.minus(payouts))),
      });
    }
  }
  const pots = portfolios.map(potOf);
  const isHere = (pot: Pot) => pots.some((one) => one === pot);
  return withArrivals(
    line,
    portfolioToday(world),
    arrivingIn(world, customer.id, currency, isHere),
  );
}

function brokerageLine(world: World, customer: Customer, currency: Currency): Line {
  const account = accountOf(world, customer);
  const line: Line = new Map(
    pastWorth(world, account, currency).map(({ date, value, paidIn }) => [
      Date.parse(date) / DAY,
      { value: new Big(value), invested: new Big(paidIn) },
    ]),
  );
  const isHere = (pot: Pot) => pot === cashPot(account);
  return withArrivals(
    line,
    Math.floor(world.clock.now() / DAY),
    arrivingIn(world, customer.id, currency, isHere),
  );
}

/** The day from which a number of months is counted. */
type MonthsBefore = (day: number, months: number) => number;

// Each as the line's own graphs do.
const inDays: MonthsBefore = (day, months) => day - Math.round((months * 365) / 12);
const byCalendar: MonthsBefore = (day, months) => {
  const date = new Date(day * DAY);
  return dayWithDate(date.getUTCFullYear(), date.getUTCMonth() - months, date.getUTCDate());
};

/** What was earned, and how much that is of what was there for it. */
function earned(value: Big, base: Big) {
  const percentage = base.gt(0) ? value.div(base).times(100).round(2).toNumber() : 0;
  return { value: value.toNumber(), percentage };
}

function returnsOf(
  line: Line,
  monthsBefore: MonthsBefore,
): NonNullable<ProductLineSummary['returns']> {
  const last = Math.max(...line.keys());
  const now = line.get(last) ?? nothing;
  const since = (day: number) => {
    const then = line.get(day) ?? nothing;
    const base = then.value.plus(now.invested).minus(then.invested);
    return earned(now.value.minus(base), base);
  };
  return {
    oneDay: since(last - 1),
    oneWeek: since(last - 7),
    oneMonth: since(monthsBefore(last, 1)),
    oneYear: since(monthsBefore(last, 12)),
    max: since(-Infinity),
  };
}

function summary(
  line: Line,
  currency: Currency,
  count: number,
  monthsBefore = inDays,
): Required<ProductLineSummary> | undefined {
  if (line.size === 0) return undefined;
  const { value } = line.get(Math.max(...line.keys())) ?? nothing;
  const returns = returnsOf(line, monthsBefore);
  return { currentWorth: { value: value.toNumber(), currency }, count, returns };
}

function brokerageSummary(world: World, customer: Customer, currency: Currency) {
  const account = accountOf(world, customer);
  const count = heldPositions(world, account).length;
  const line = summary(brokerageLine(world, customer, currency), currency, count, byCalendar);
  if (!line) return undefined;
  // Its day begins with the markets' last close, not at midnight.
  const { total, oneDayChange } = worthOf(world, account, currency);
  const oneDay = earned(oneDayChange, total.minus(oneDayChange));
  return { ...line, returns: { ...line.returns, oneDay } };
}

/** After tax, from securities and portfolios alike. */
export function dividendsReceived(world: World, customer: Customer): Big {
  const currency = accountCurrency(customer);
  return total(
    movementsOf(world, customer.id)
      .filter(({ kind }) => kind === 'dividend')
      .map((one) =>
        toCents(convert(world, one.amount.minus(one.tax ?? 0), one.currency, currency)),
      ),
  );
}

/** Everything that a customer has with us, by product line. */
export function productLines(world: World, customer: Customer) {
  const currency = accountCurrency(customer);
  const all = portfoliosOf(world, customer);
  const isCash = (portfolio: ManagedPortfolio) => groupOf(portfolio) === 'plova';
  const managedSummary = (portfolios: readonly ManagedPortfolio[]) => {
    // An emptied one counts again as soon as money has left for it.
    const isAwaited = (one: ManagedPortfolio) =>
      arrivingIn(world, customer.id, currency, (pot) => pot === potOf(one)).gt(0);
    const open = portfolios.filter((one) => statusOf(world, one) !== 'dormant' || isAwaited(one));
    return summary(managedLine(world, customer, portfolios, currency), currency, open.length);
  };
  return {
    currency,
    brokerage: customer.brokeragePortfolioId
      ? brokerageSummary(world, customer, currency)
      : undefined,
    managedPortfolios: managedSummary(all.filter((one) => !isCash(one))),
    cashManagement: managedSummary(all.filter(isCash)),
  };
}
