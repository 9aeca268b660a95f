import type Big from 'big.js';

import { paceOf } from '@backend/fixtures/catalogue/funds';
import type { World } from '@backend/world';
import { toCents, total } from '@backend/world/core/money';
import { type Instruction, instructionsOf } from '@backend/world/funding/instructions';
import { convert } from '@backend/world/market/forex';

import { groupOf } from './groups';
import { tierFor } from './income';
import { afterFees, currencyOf, figuresOf, type ManagedPortfolio, mixOf } from './portfolios';

export type Projection = NonNullable<ReturnType<typeof projectionOf>>;

const timesAMonth: Record<Instruction['frequency'], number> = {
  Daily: 365 / 12,
  Weekly: 52 / 12,
  Biweekly: 26 / 12,
  Monthly: 1,
};

/** What is planned each month, or comes by itself if that is more. */
function monthlyDeposit(world: World, portfolio: ManagedPortfolio): number {
  const recurring = instructionsOf(world, portfolio.owner)
    .filter(({ to, isPaused }) => to === portfolio.id && !isPaused)
    .map(({ amount, currency, frequency }) =>
      convert(world, amount, currency, currencyOf(portfolio)).times(timesAMonth[frequency]),
    );
  return Math.max(portfolio.plan.monthly, toCents(total(recurring)).toNumber());
}

/** What the plan leads to after all fees, year by year from today; cash and empty portfolios have none. */
export function projectionOf(world: World, portfolio: ManagedPortfolio, nav: Big) {
  if (groupOf(portfolio) === 'plova' || nav.eq(0)) return undefined;
  const monthly = monthlyDeposit(world, portfolio);
  const count = Math.max(1, Math.round(portfolio.plan.years));
  const pace = paceOf(mixOf(portfolio));
  const growth = afterFees(pace.growth, tierFor(world, portfolio), figuresOf(portfolio));
  const grown = (years: number, percent: number) => {
    const factor = (1 + percent / 100) ** years;
    const saved = monthly * 12 * (percent === 0 ? years : (factor - 1) / (percent / 100));
    return toCents(nav.times(factor).plus(saved)).toNumber();
  };
  const after = (years: number) => {
    // Good and bad years even out, the more of them there are.
    const spread = pace.swing / Math.sqrt(Math.max(years, 1));
    return {
      expected: grown(years, growth),
      low: grown(years, growth - spread),
      high: grown(years, growth + spread),
      invested: grown(years, 0),
    };
  };
  const years = Array.from({ length: count + 1 }, (_, year) => after(year));
  return { growth, monthly, years, end: after(count) };
}
