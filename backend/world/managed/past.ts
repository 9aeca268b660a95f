import Big from 'big.js';

import type { World } from '@backend/world';
import { history, type Posting } from '@backend/world/core/ledger';
import { DAY } from '@backend/world/market/hours';

import { currencyOf, type ManagedPortfolio } from './portfolios';
import { unitPrice } from './series';
import { portfolioDay, portfolioToday, potOf, worth } from './trading';

/** A portfolio at the end of a day. */
export interface PastDay {
  day: number;
  nav: Big;
  /** Paid in less paid out, without what the portfolio earned. */
  invested: Big;
  /** Taken out since the beginning, without dividends. */
  withdrawn: Big;
  /** Dividends that left the portfolio. */
  payouts: Big;
  /** What one unit of money has become since the beginning, whatever was paid in or out. */
  growth: number;
}

/** Profit since the beginning, in money. */
export const pnl = ({ nav, payouts, invested }: PastDay) => nav.plus(payouts).minus(invested);

const nothing = new Big(0);

/** How much there was on average in the month before a day, of the days on which there was anything. */
function averageBefore(day: number, held: readonly { since: number; amount: number }[]): number {
  const date = new Date((day - 1) * DAY);
  const first = Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), 1) / DAY;
  let end = day;
  let sum = 0;
  let days = 0;
  for (const { since, amount } of held.toReversed()) {
    const length = end - Math.max(since, first);
    if (length <= 0) continue;
    end -= length;
    if (amount === 0) continue;
    sum += amount * length;
    days += length;
  }
  return sum / days;
}

/** Walks through everything that happened to a portfolio, and tells where it stood in between. */
function createStory(world: World, portfolio: ManagedPortfolio) {
  const pot = potOf(portfolio);
  const currency = currencyOf(portfolio);
  let unit = '';
  let units = nothing;
  let invested = nothing;
  let withdrawn = nothing;
  let payouts = nothing;
  /** While the portfolio is empty, and what one unit counts since it isn't. */
  let growth = 1;
  let factor = 0;
  /** Units by what each counts, so that only money that is moved changes how many there are. */
  const held: { since: number; amount: number }[] = [];

  const priceOn = (day: number) => unitPrice(world, unit, day).toNumber();
  return {
    add: ({ kind, time, moves }: Posting) => {
      const before = units;
      const day = portfolioDay(time);
      for (const move of moves) {
        if (move.from === pot) units = units.minus(move.amount);
        if (move.to !== pot) continue;
        if (move.unit !== unit) units = nothing;
        unit = move.unit;
        units = units.plus(move.amount);
      }
      const paid = moves.find((move) => move.unit === currency);
      const money = paid?.amount.times(paid.to === 'market' ? 1 : -1) ?? nothing;
      const isFlow = ['deposit', 'transfer', 'withdrawal', 'reward'].includes(kind);
      if (kind === 'dividend') payouts = payouts.minus(money);
      else if (isFlow) {
        invested = invested.plus(money);
        if (money.lt(0)) withdrawn = withdrawn.minus(money);
      }
      // What managing it costs is for all that was held in the month before, however little is left of it.
      else if (kind === 'fee' || kind === 'rebate')
        factor *= 1 + units.minus(before).toNumber() / factor / averageBefore(day, held);
      // Exchanged units are worth the same.
      else if (before.gt(0)) factor *= units.div(before).toNumber();

      if (before.eq(0)) factor = growth / priceOn(day);
      if (units.eq(0)) growth = factor * priceOn(day);
      held.push({ since: day, amount: units.toNumber() / factor });
    },
    at: (day: number): PastDay => ({
      day,
      nav: worth(world, unit, units, day),
      invested,
      withdrawn,
      payouts,
      growth: units.eq(0) ? growth : factor * priceOn(day),
    }),
  };
}

/** The end of each day from the first deposit, or a later day, until today, weekends included. */
export function pastDays(world: World, portfolio: ManagedPortfolio, from = 0): PastDay[] {
  const events = history(world, potOf(portfolio));
  const [first] = events;
  if (!first) return [];
  const story = createStory(world, portfolio);
  const days: PastDay[] = [];
  let next = 0;
  for (let day = portfolioDay(first.time); day <= portfolioToday(world); day += 1) {
    for (let event = events[next]; event && portfolioDay(event.time) <= day; event = events[next]) {
      story.add(event);
      next += 1;
    }
    if (day >= from) days.push(story.at(day));
  }
  return days;
}

/** Where it stands today; nothing before the first deposit. */
export function standing(world: World, portfolio: ManagedPortfolio): PastDay | undefined {
  const events = history(world, potOf(portfolio));
  if (events.length === 0) return undefined;
  const story = createStory(world, portfolio);
  events.forEach(story.add);
  return story.at(portfolioToday(world));
}
