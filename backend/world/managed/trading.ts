import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { balance, book, type Cause, history, type Pot } from '@backend/world/core/ledger';
import { smaller, toCents } from '@backend/world/core/money';
import { exchange } from '@backend/world/market/exchange';
import { DAY, HOUR } from '@backend/world/market/hours';

import { currencyOf, type ManagedPortfolio, type Mix, mixOn } from './portfolios';
import { drifted, lastRebalance, unitOf, unitPrice } from './series';

/** Managed and cash portfolios are kept by the day of Singapore and Hong Kong. */
export const portfolioDay = (time: number) => Math.floor((time + 8 * HOUR) / DAY);
export const startOf = (day: number) => day * DAY - 8 * HOUR;
export const portfolioToday = (world: World) => portfolioDay(world.clock.now());

/** A mix that is set now. */
export const mixSince = (world: World, shares: Mix['shares']): Mix => ({
  since: portfolioToday(world),
  begunAt: world.clock.now(),
  shares,
});

/** What it consisted of at a moment: the shares move with the prices until they are set right again. */
export function holdingsAt(world: World, portfolio: ManagedPortfolio, time: number) {
  const day = portfolioDay(time);
  const own = portfolio.mixes.findLast(({ begunAt }) => begunAt <= time);
  const since = Math.max(own?.since ?? 0, lastRebalance(day));
  return drifted(world, mixOn(portfolio, time), since, day);
}

export const potOf = ({ id }: ManagedPortfolio) => `portfolio:${id}` as const;

export const unitsOf = (world: World, portfolio: ManagedPortfolio) =>
  balance(world, potOf(portfolio), unitOf(portfolio));

export const worth = (world: World, unit: string, units: Big, day: number) =>
  toCents(units.times(unitPrice(world, unit, day)));

/** What a portfolio is worth today. */
export const navOf = (world: World, portfolio: ManagedPortfolio) =>
  worth(world, unitOf(portfolio), unitsOf(world, portfolio), portfolioToday(world));

/** When that last changed: with the day's prices, or with money that was moved. */
export const valuedAt = (world: World, portfolio: ManagedPortfolio) =>
  Math.max(startOf(portfolioToday(world)), history(world, potOf(portfolio)).at(-1)?.time ?? 0);

const UNIT_DECIMALS = 8;

/** Buys units for money that lies in a pot, whatever its currency. */
export function invest(
  world: World,
  portfolio: ManagedPortfolio,
  pot: Pot,
  amount: Big,
  currency: Currency,
  cause: Cause,
): void {
  const own = currencyOf(portfolio);
  const unit = unitOf(portfolio);
  // Before any money moves: it may fail.
  const price = unitPrice(world, unit, portfolioToday(world));
  const money = exchange(world, pot, amount, { from: currency, to: own, id: cause.id });
  const units = money.div(price).round(UNIT_DECIMALS, Big.roundHalfUp);
  book(world, { ...cause, price }, [
    { from: pot, to: 'market', unit: own, amount: money },
    { from: 'market', to: potOf(portfolio), unit, amount: units },
  ]);
}

/** Sells units worth an amount, or all that is there; answers the money that went to the pot. */
export function redeem(
  world: World,
  portfolio: ManagedPortfolio,
  pot: Pot,
  amount: Big,
  cause: Cause,
): Big {
  const unit = unitOf(portfolio);
  const held = unitsOf(world, portfolio);
  const price = unitPrice(world, unit, portfolioToday(world));
  const money = smaller(amount, toCents(held.times(price)));
  const isAll = money.lt(amount) || money.eq(toCents(held.times(price)));
  const units = isAll ? held : money.div(price).round(UNIT_DECIMALS, Big.roundHalfUp);
  book(world, { ...cause, price }, [
    { from: potOf(portfolio), to: 'market', unit, amount: units },
    { from: 'market', to: pot, unit: currencyOf(portfolio), amount: money },
  ]);
  return money;
}

/** Exchanges all units for others of the same value, after `change` has altered the portfolio. */
export function renew(world: World, portfolio: ManagedPortfolio, change: () => void): void {
  const day = portfolioToday(world);
  const before = { unit: unitOf(portfolio), units: unitsOf(world, portfolio) };
  const value = before.units.times(unitPrice(world, before.unit, day));
  change();
  const unit = unitOf(portfolio);
  const units = value.div(unitPrice(world, unit, day)).round(UNIT_DECIMALS, Big.roundHalfUp);
  book(world, { kind: 'renewal' }, [
    { from: potOf(portfolio), to: 'market', unit: before.unit, amount: before.units },
    { from: 'market', to: potOf(portfolio), unit, amount: units },
  ]);
}
