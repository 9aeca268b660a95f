import type { Holding } from './slice';

const AMOUNTS = [
  'cost',
  'lastClosingPrice',
  'units',
  'currentVal',
  'sellableUnits',
  'lastClosingCost',
  'lastClosingValue',
] as const;
type Amount = (typeof AMOUNTS)[number];

/** The second form of a holding: its amounts may be texts, and the price has another name. */
export type ReceivedHolding = Omit<Holding, Amount | 'currentPrice'> &
  Record<Amount | 'latestTickPrice', number | string>;

/** What is missing stays missing: a price that isn't known is no price of 0. */
const toNumber = (value: number | string) => (value ? Number(value) : (value as number));

export const holdingsDataV2Transformer = (received: ReceivedHolding): Holding => ({
  ...received,
  ...(Object.fromEntries(AMOUNTS.map((name) => [name, toNumber(received[name])])) as Record<
    Amount,
    number
  >),
  currentPrice: toNumber(received.latestTickPrice),
});
