import type {
  AnalystRating,
  AnalystRatingMonth,
  TargetPrice,
  ValuationPoint,
  YearMetrics,
} from '@/trade/security/store/slice';
import type { World } from '@backend/world';
import { toTwoDecimals } from '@backend/world/core/money';
import { random } from '@backend/world/core/random';

import type { Point } from './chart';
import { DAY, dateOf } from './hours';
import { securityQuote } from './prices';
import { has, type Security } from './securities';

/** Days are counted since 1970; months may lie outside of the year. */
const dayOf = (year: number, month: number, date: number) => Date.UTC(year, month, date) / DAY;

/** Analysts write about companies, not about funds and coins. */
const isFollowed = (security: Security) =>
  security.assetClass === 'EQUITY' && !has(security, 'ETF') && !has(security, 'NO_ANALYSIS');

const nobody = {
  buyCount: 0,
  overweightCount: 0,
  holdCount: 0,
  underweightCount: 0,
  sellCount: 0,
};

/** What analysts said on the first of each of the last 13 months, oldest first. */
export function ratings(world: World, security: Security): AnalystRatingMonth[] {
  if (!isFollowed(security)) return [];
  const chance = (name: string, month = 0) => random(world.seed, security.id, name, month);
  const now = new Date(world.clock.now());
  const analysts = 12 + Math.floor(chance('analysts') * 30);
  const mood = 0.25 + chance('mood') / 2;

  return Array.from({ length: 13 }, (_, index) => {
    const day = dayOf(now.getUTCFullYear(), now.getUTCMonth() + index - 12, 1);
    const month = Math.round(day / 30);
    const positive = Math.round(analysts * (mood + chance('month', month) / 10));
    const negative = Math.round((analysts - positive) * chance('negative') * 0.4);
    const buyCount = Math.round(positive * 0.7);
    const sellCount = Math.round(negative * 0.6);
    const price = securityQuote(world, security.id, day * DAY).price;
    return {
      date: dateOf(day),
      buyCount,
      overweightCount: positive - buyCount,
      holdCount: analysts - positive - negative,
      underweightCount: negative - sellCount,
      sellCount,
      targetPrice: String(toTwoDecimals(price * (0.9 + mood / 2))),
    };
  });
}

/** How the analysts are divided today; all 0 where there are none. */
export function latestRating(world: World, security: Security): AnalystRating {
  const { buyCount, overweightCount, holdCount, underweightCount, sellCount } =
    ratings(world, security).at(-1) ?? nobody;
  const counts = { buyCount, overweightCount, holdCount, underweightCount, sellCount };
  return { ...counts, ratingsNestTotal: Object.values(counts).reduce((sum, count) => sum + count) };
}

/** The analysts' latest target, and how far they are apart. */
export function targetPrice(world: World, security: Security): TargetPrice | null {
  const latest = ratings(world, security).at(-1);
  if (!latest) return null;
  const value = Number(latest.targetPrice);
  const spread = (value * security.swing) / 150;
  return {
    high: String(toTwoDecimals(value + spread)),
    low: String(toTwoDecimals(value - spread)),
    value: latest.targetPrice,
  };
}

/** What a company that earns something does in a year. Its size and its ratio are of the year in which the world begins. */
function resultOf(world: World, { id, value, earningsRatio = 1 }: Security, year: number) {
  const chance = (name: string, of = 0) => random(world.seed, id, name, of);
  const success = (of: number) => 0.95 + chance('profit', of) / 10;
  const begin = new Date(world.start).getUTCFullYear();
  const growth = (1.02 + chance('growth') / 10) ** (year - begin);
  const usual = ((value * 1e9) / earningsRatio / success(begin)) * growth;
  return { revenue: usual / (0.08 + chance('margin') / 4), profit: usual * success(year) };
}

const sharesOf = ({ value, price }: Security) => (value * 1e9) / price;

/** A price in years of profit, going by the year that it is from; none for whoever earns nothing. */
export function earningsRatioAt(world: World, security: Security, { price, time }: Point) {
  if (!security.earningsRatio) return null;
  const { profit } = resultOf(world, security, new Date(time).getUTCFullYear());
  return toTwoDecimals((price * sharesOf(security)) / profit);
}

/** Price in years of profit, month by month over five years, oldest first. */
export function valuations(world: World, security: Security): ValuationPoint[] {
  const { id, earningsRatio } = security;
  if (!earningsRatio || !isFollowed(security)) return [];
  const now = new Date(world.clock.now());
  return Array.from({ length: 61 }, (_, index) => {
    const day = dayOf(now.getUTCFullYear(), now.getUTCMonth() + index - 60, 1);
    const value = earningsRatioAt(world, security, securityQuote(world, id, day * DAY)) ?? 0;
    return { value, date: dateOf(day) };
  });
}

/** Results of the last three years and what is expected of this one and the next two. */
export function metrics(world: World, security: Security): YearMetrics[] {
  if (!security.earningsRatio || !isFollowed(security)) return [];
  const now = new Date(world.clock.now()).getUTCFullYear();
  const results = Array.from({ length: 7 }, (_, index) => {
    const year = now + index - 4;
    const { revenue, profit } = resultOf(world, security, year);
    const share = profit / sharesOf(security);
    return { year, Revenue: revenue, 'Net profit': profit, 'Earnings per share': share };
  });
  return results.slice(1).map(({ year, ...figures }, index) => ({
    year,
    data: Object.entries(figures).map(([property, figure]) => {
      const before = results[index]?.[property as keyof typeof figures] ?? figure;
      const changePerc = toTwoDecimals((figure / before - 1) * 100);
      return { property, value: String(toTwoDecimals(figure)), changePerc };
    }),
  }));
}
