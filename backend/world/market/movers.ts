import { MoverCategories } from '@/constants/trade';
import type { ExchangeEnum } from '@/constants/trade';
import type { Security as SecurityRecord } from '@/trade/security/store/records';
import type { World } from '@backend/world';

import { yearRange } from './chart';
import { securityRecord } from './records';
import { allSecurities, type Security } from './securities';

const change = ({ currentPrice, lastClosingPrice }: SecurityRecord) =>
  currentPrice / lastClosingPrice - 1;

/** By what the securities of each category stand out; the greatest comes first. */
const ranks: Record<MoverCategories, (world: World, one: Security, r: SecurityRecord) => number> = {
  GAINERS: (_world, _one, record) => change(record),
  LOSERS: (_world, _one, record) => -change(record),
  NEAR_52W_HIGH: (world, one, { currentPrice }) => currentPrice / yearRange(world, one).high,
  NEAR_52W_LOW: (world, one, { currentPrice }) => -currentPrice / yearRange(world, one).low,
  POSITIVE_MOMENTUM: (_world, { swing }, record) => change(record) / swing,
  NEGATIVE_MOMENTUM: (_world, { swing }, record) => -change(record) / swing,
  VOLUME: (_world, { value, swing }) => value * swing,
  BOUGHT_BY_VALUE: (_world, { value }) => value,
};

const COUNT = 5;

/** The five securities of these markets that stand out most. */
function movers(
  world: World,
  category: MoverCategories,
  exchanges: readonly ExchangeEnum[],
): SecurityRecord[] {
  const rank = ranks[category];
  return allSecurities
    .filter(({ country }) => exchanges.includes(country))
    .map((one) => {
      const record = securityRecord(world, one);
      return { record, rank: rank(world, one, record) };
    })
    .toSorted((one, other) => other.rank - one.rank)
    .slice(0, COUNT)
    .map(({ record }) => record);
}

export const allMovers = (world: World, exchanges: readonly ExchangeEnum[]) =>
  Object.values(MoverCategories).flatMap((category) =>
    movers(world, category, exchanges).map((record) => ({ ...record, category })),
  );
