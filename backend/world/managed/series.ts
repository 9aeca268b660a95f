import Big from 'big.js';

import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { funds } from '@backend/fixtures/catalogue/funds';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import { DAY, weekdays } from '@backend/world/market/hours';
import { findSecurity } from '@backend/world/market/securities';
import { createWalk, seedOf } from '@backend/world/market/walk';

import {
  figuresOf,
  findPortfolio,
  isGuaranteed,
  type ManagedPortfolio,
  type Mix,
  type Term,
} from './portfolios';

/** Of every unit on the day the world begins. Guaranteed ones start at 1 and end at their rate. */
const FIRST_PRICE = 10;

/** Factor since the day the world begins, by the day since 1970. */
type Growth = (day: number) => number;

const growths = part(() => new Map<string, Growth>());

function growthOf(world: World, name: string, make: () => Growth): Growth {
  const made = growths(world).get(name) ?? make();
  growths(world).set(name, made);
  return made;
}

const firstDay = (world: World) => Math.floor(world.start / DAY);

/** Both yearly, in percent. */
function createGrowth(world: World, seed: number, growth: number, swing: number): Growth {
  const first = firstDay(world);
  const yearly = Math.log(1 + growth / 100);
  // Interest runs every day, prices move when markets are open.
  if (swing === 0) return (day) => Math.exp((yearly * (day - first)) / 365);
  const walk = createWalk(seed, { growth: yearly, swing: swing / 100, days: 261 });
  const start = weekdays.number(first);
  return (day) => Math.exp(walk(weekdays.number(day) - start));
}

/** A fund that is also on sale by itself moves alike there. */
const fundGrowth = (world: World, symbol: string) =>
  growthOf(world, symbol, () => {
    const { growth, swing } = funds[symbol] ?? { growth: 5, swing: 12 };
    const id = `${symbol}:US`;
    return createGrowth(
      world,
      seedOf(world.seed, findSecurity(id)?.tracks ?? id),
      growth,
      findSecurity(id)?.swing ?? swing,
    );
  });

/** SRS savings buy the same funds as cash does, so they have the same past. */
const CASH_TWINS: Partial<Record<PortfolioType, PortfolioType>> = {
  [PORTFOLIO_TYPES.SRS_GLOBALE100]: PORTFOLIO_TYPES.GLOBALE100,
  [PORTFOLIO_TYPES.SRS_INCOME_ENHANCED]: PORTFOLIO_TYPES.INCOME_ENHANCED,
  [PORTFOLIO_TYPES.SRS_INCOME_PRESERVE]: PORTFOLIO_TYPES.INCOME_PRESERVE,
};

const typeGrowth = (world: World, type: PortfolioType, risk: number) =>
  growthOf(world, `${type} ${risk}`, () => {
    const { growth, swing, course = CASH_TWINS[type] ?? type } = figuresOf({ type });
    const scale = type === PORTFOLIO_TYPES.GLOBAL ? risk / 15 : 1;
    return createGrowth(world, seedOf(world.seed, course), growth * scale, swing * scale);
  });

/** What one unit of a fund costs, to tell how many a customer holds. */
export const fundPrice = (world: World, symbol: string, day: number) =>
  100 * fundGrowth(world, symbol)(day);

/** Each mix goes on from where the one before it ended. */
function mixGrowth(world: World, mixes: readonly Mix[], day: number): number {
  const known = mixes.filter(({ since }, index) => index === 0 || since <= day);
  return known.reduce((price, { since, shares }, index) => {
    const until = known[index + 1]?.since ?? day;
    const parts = Object.entries(shares).map(([symbol, share]) => {
      const growth = fundGrowth(world, symbol);
      return (share / 100) * (growth(until) / growth(since));
    });
    return price * parts.reduce((sum, value) => sum + value, 0);
  }, 1);
}

/** Simple interest from the lock-in to the end of the term; then the value stays as it is. */
function termPrice(terms: readonly Term[], day: number): number {
  const term = terms.findLast(({ lockedOn }) => lockedOn <= day);
  if (!term) return 1;
  const days = Math.min(day, term.maturesOn) - term.lockedOn;
  return 1 + ((term.rate / 100) * days) / 365;
}

/** What a portfolio holds: units of its type's series, or of one of its own. */
export function unitOf(portfolio: ManagedPortfolio): string {
  const { id, type, theme, risk, mixes } = portfolio;
  if (isGuaranteed(portfolio)) return `term:${id}`;
  return mixes.length > 0 ? `mix:${id}` : `series:${theme ?? type}:${risk}`;
}

/** Of one unit on a day, the same for everybody who holds it. */
export function unitPrice(world: World, unit: string, day: number): Big {
  const [kind, name = '', risk] = unit.split(':');
  const price =
    kind === 'series'
      ? FIRST_PRICE * typeGrowth(world, name as PortfolioType, Number(risk))(day)
      : kind === 'mix'
        ? FIRST_PRICE * mixGrowth(world, findPortfolio(world, Number(name))?.mixes ?? [], day)
        : termPrice(findPortfolio(world, Number(name))?.terms ?? [], day);
  return new Big(price.toFixed(8));
}
