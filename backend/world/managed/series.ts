import Big from 'big.js';

import type { PortfolioType } from '@/constants/portfolios';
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
  mixAt,
  type Mix,
  type Term,
} from './portfolios';

// All figures of types and portfolios follow from the prices of their funds.

type Shares = Readonly<Record<string, number>>;

/** By the day since 1970. */
type Price = (day: number) => number;

const firstDay = (world: World) => Math.floor(world.start / DAY);

/** Days on which prices move, since the world began. */
const daysOfTrade = (world: World) => {
  const start = weekdays.number(firstDay(world));
  return (day: number) => weekdays.number(day) - start;
};

const WEEKDAYS = 261;

/** The moves that most shares have in common, for a swing of 1. */
const commonMoves = part((world) =>
  createWalk(seedOf(world.seed, 'shares'), { growth: 0, swing: 1, days: WEEKDAYS }),
);

/**
 * What options make of the S&P 500. It climbs by the same each day, and strays from that by less than would turn a year
 * into a loss or lead beyond the cap, whichever day it begins. The least that a year brings pays our fee.
 */
function cappedPrice(world: World, cap: number): Price {
  const first = firstDay(world);
  const [least, most] = [Math.log(1.01), Math.log(1 + cap / 100)];
  const lastYear = (day: number) =>
    Math.log(fundPrice(world, 'VOO', day) / fundPrice(world, 'VOO', day - 365));
  const mood = (day: number) => Math.tanh(4 * lastYear(day));
  return (day) =>
    100 * Math.exp(((least + most) / 2) * ((day - first) / 365) + ((most - least) / 4) * mood(day));
}

function createFund(world: World, symbol: string): Price {
  const { growth, swing, lean, cap } = funds[symbol] ?? { growth: 5, swing: 12, lean: 0 };
  if (cap) return cappedPrice(world, cap);
  const yearly = Math.log(1 + growth / 100);
  const first = firstDay(world);
  // Interest runs every day, prices move when markets are open.
  if (swing === 0) return (day) => 100 * Math.exp((yearly * (day - first)) / 365);
  // A fund that is also on sale by itself moves alike there.
  const id = `${symbol}:US`;
  const alone = createWalk(seedOf(world.seed, findSecurity(id)?.tracks ?? id), {
    growth: yearly,
    swing: (swing / 100) * Math.sqrt(1 - lean ** 2),
    days: WEEKDAYS,
  });
  const together = (swing / 100) * lean;
  const number = daysOfTrade(world);
  return (day) =>
    100 * Math.exp(alone(number(day)) + (together && together * commonMoves(world)(number(day))));
}

const fundPrices = part(() => new Map<string, Price>());

/** What one unit of a fund costs, to tell how many a customer holds. */
export function fundPrice(world: World, symbol: string, day: number): number {
  const price = fundPrices(world).get(symbol) ?? createFund(world, symbol);
  fundPrices(world).set(symbol, price);
  return price(day);
}

/** What money becomes between two days that is divided once, on the first. */
const grown = (world: World, shares: Shares, from: number, to: number) =>
  Object.entries(shares).reduce(
    (sum, [symbol, share]) =>
      sum + ((share / 100) * fundPrice(world, symbol, to)) / fundPrice(world, symbol, from),
    0,
  );

/** Since 1970. The first day of a quarter still belongs to the one before, since orders take a day. */
function quarterOf(day: number): number {
  const date = new Date((day - 1) * DAY);
  return (date.getUTCFullYear() - 1970) * 4 + Math.floor(date.getUTCMonth() / 3);
}
const startOfQuarter = (quarter: number) => Date.UTC(1970, quarter * 3, 2) / DAY;

/** At the beginning of each quarter the shares of all mixes are set right again: the latest such day up to `day`. */
export const lastRebalance = (day: number) => startOfQuarter(quarterOf(day));

const mixPrices = part(() => new WeakMap<Shares, Price>());

/** Of a mix that has always been the same; 10 at the beginning of the quarter in which the world begins. */
export function mixPrice(world: World, shares: Shares): Price {
  const made = mixPrices(world).get(shares);
  if (made) return made;
  const starts = new Map([[quarterOf(firstDay(world)), 10]]);
  const between = (quarter: number) =>
    grown(world, shares, startOfQuarter(quarter), startOfQuarter(quarter + 1));
  const priceAtStart = (quarter: number): number => {
    const known = starts.get(quarter);
    if (known !== undefined) return known;
    const isLater = quarter > quarterOf(firstDay(world));
    const price = isLater
      ? priceAtStart(quarter - 1) * between(quarter - 1)
      : priceAtStart(quarter + 1) / between(quarter);
    starts.set(quarter, price);
    return price;
  };
  const price: Price = (day) => {
    const quarter = quarterOf(day);
    return priceAtStart(quarter) * grown(world, shares, startOfQuarter(quarter), day);
  };
  mixPrices(world).set(shares, price);
  return price;
}

/** Each mix goes on from where the one before it ended, and is bought on the day of the change. */
const changingPrice = (world: World, mixes: readonly Mix[], day: number) =>
  mixes.reduce((price, { since, shares }, index) => {
    const until = Math.min(day, mixes[index + 1]?.since ?? day);
    if (until <= since) return price;
    const set = Math.min(until, startOfQuarter(quarterOf(since) + 1));
    const later = mixPrice(world, shares);
    return (price * grown(world, shares, since, set) * later(until)) / later(set);
  }, 10);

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
      ? mixPrice(world, mixAt(figuresOf({ type: name as PortfolioType }), Number(risk)))(day)
      : kind === 'mix'
        ? changingPrice(world, findPortfolio(world, Number(name))?.mixes ?? [], day)
        : termPrice(findPortfolio(world, Number(name))?.terms ?? [], day);
  return new Big(price.toFixed(8));
}

/** What a mix that was set on a day has become: each share has moved with its fund's price. */
export const drifted = (world: World, shares: Shares, since: number, day: number) =>
  Object.fromEntries(
    Object.entries(shares).map(([symbol, share]) => [
      symbol,
      (share * fundPrice(world, symbol, day)) / fundPrice(world, symbol, since),
    ]),
  );
