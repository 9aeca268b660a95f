/*
 * Finds ETFs whose texts resemble a query and puts the closest first. Each ETF is scored by the
 * whole table: one score above its threshold is enough to be found, and the highest weighted score
 * then sets the place.
 */
import { getEtfTraits } from '@/wealth/catalogue/store/etfDetails';
import type { EtfRecord } from '@/wealth/catalogue/store/records';

import { partialRatio, ratio } from './fuzzy';
import { getDetailText } from './getDetail';

export type Searchable = EtfRecord & { displayName?: string };

interface Score {
  of: (etf: Searchable, query: string) => number;
  /** An ETF is found by a score above this. */
  threshold?: number;
  /** Only orders what is found. */
  weight?: number;
}

/**
 * A score must be above this, so 82 itself fails. One wrong letter in seven still passes:
 * "climete" against "Climate" gives 200 * 6 / 14, rounded to 86.
 */
const THRESHOLD = 82;

const inDetail = (key: string) => (etf: Searchable, query: string) =>
  partialRatio(getDetailText(etf, key), query);

/**
 * At a full match a symbol ranks 100, a display name 97 and a name 90, so the query "gold" puts
 * the symbol GOLD before "Gold miners".
 */
const SCORES: Score[] = [
  { of: ({ symbol }, query) => ratio(symbol, query), threshold: 90 },
  { of: ({ name }, query) => partialRatio(name, query), weight: 0.9 },
  { of: ({ displayName }, query) => partialRatio(displayName, query), weight: 0.97 },
  {
    // Compared as typed, "us" would reach only 50 against "U.S.", since no stretch of two letters
    // there holds both.
    of: (etf, query) => inDetail('geography')(etf, query.toLowerCase() === 'us' ? 'U.S.' : query),
    weight: 0.99,
  },
  { of: inDetail('sector') },
  { of: inDetail('classification') },
  { of: inDetail('asset-class') },
  {
    // The best tag counts. The 0 covers an ETF without tags, for which `Math.max` would otherwise
    // give -Infinity.
    of: (etf, query) =>
      Math.max(0, ...(getEtfTraits(etf)?.tags ?? []).map((tag) => partialRatio(tag, query))),
    weight: 0.98,
  },
];

/** The ETFs that are close enough to the query, the closest first. */
export const searchEtfs = <Etf extends Searchable>(etfs: readonly Etf[], query: string) =>
  etfs
    .flatMap((etf) => {
      const scores = SCORES.map(({ of, threshold = THRESHOLD, weight = 1 }) => {
        const score = of(etf, query);
        return { isMatch: score > threshold, rank: score * weight };
      });
      if (!scores.some(({ isMatch }) => isMatch)) return [];
      return { etf, rank: Math.max(...scores.map(({ rank }) => rank)) };
    })
    .toSorted((one, other) => other.rank - one.rank)
    .map(({ etf }) => etf);
