import type { ExchangeEnum } from '@/constants/trade';

import { allSecurities, type Security } from './securities';

/** From the best kind of hit to the weakest; all texts are in lower case. */
const hits: ((query: string, ticker: string, names: string[]) => boolean)[] = [
  (query, ticker) => ticker === query,
  (query, ticker) => ticker.startsWith(query),
  (query, _ticker, names) => names.some((name) => name.startsWith(query)),
  (query, ticker, names) => [ticker, ...names].some((text) => text.includes(query)),
];

export function searchSecurities(typed: string, exchanges: readonly ExchangeEnum[]): Security[] {
  const query = typed.trim().toLowerCase();
  const rankOf = ({ ticker, name, fullName = name }: Security) =>
    hits.findIndex((isHit) =>
      isHit(query, ticker.toLowerCase(), [name.toLowerCase(), fullName.toLowerCase()]),
    );
  return allSecurities
    .filter((one) => exchanges.includes(one.country) && rankOf(one) >= 0)
    .toSorted((one, other) => rankOf(one) - rankOf(other));
}
