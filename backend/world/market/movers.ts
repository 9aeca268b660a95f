import { MoverCategories } from '@/constants/trade';
import type { ExchangeEnum } from '@/constants/trade';
import type { Security as SecurityRecord } from '@/trade/security/store/records';
import type { World } from '@backend/world';

import { yearRange } from './chart';
import { securityRecord } from './records';
import { allSecurities, type Security } from './securities';

const change = ({ currentPrice, lastClosingPrice }: SecurityRecord) =>
  currentPrice / lastClosingPrice - 1;

/** How much of the year's range may lie between a price and the end that it is near to. */
const NEAR = 0.25;
/** Where a price stands between the year's lowest (0) and its highest (1). */
function placeInYear(world: World, security: Security, { currentPrice }: SecurityRecord) {
  const { low, high } = yearRange(world, security);
  return high > low ? (currentPrice - low) / (high - low) : 0.5;
}

/** By what the securities of each category stand out: the greatest comes first, and 0 or less is left out. */
const ranks: Record<MoverCategories, (world: World, one: Security, r: SecurityRecord) => number> = {
  GAINERS: (_world, _one, record) => change(record),
  LOSERS: (_world, _one, record) => -change(record),
  NEAR_52W_HIGH: (world, one, record) => placeInYear(world, one, record) - (1 - NEAR),
  NEAR_52W_LOW: (world, one, record) => NEAR - placeInYear(world, one, record),
  POSITIVE_MOMENTUM: (_world, { swing }, record) => change(record) / swing,
  NEGATIVE_MOMENTUM: (_world, { swing }, record) => -change(record) / swing,
  VOLUME: (_world, { value, swing }) => value * swing,
  BOUGHT_BY_VALUE: (_world, { value }) => value,
};

/** The securities of these markets that stand out most. */
export function movers(
  world: World,
  category: MoverCategories,
  exchanges: readonly ExchangeEnum[],
  count: number,
): SecurityRecord[] {
  const rankOf = ranks[category];
  return allSecurities
    .filter(({ country }) => exchanges.includes(country))
    .map((one) => {
      const record = securityRecord(world, one);
      return { record, rank: rankOf(world, one, record) };
    })
    .filter(({ rank }) => rank > 0)
    .toSorted((one, other) => other.rank - one.rank)
    .slice(0, count)
    .map(({ record }) => record);
}

const ON_THE_HOME = 5;

export const allMovers = (world: World, exchanges: readonly ExchangeEnum[]) =>
  Object.values(MoverCategories).flatMap((category) =>
    movers(world, category, exchanges, ON_THE_HOME).map((record) => ({ ...record, category })),
  );
