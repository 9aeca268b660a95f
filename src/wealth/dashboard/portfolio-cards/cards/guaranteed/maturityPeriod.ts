import { DEFAULT_GUARANTEED_TERM } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';

/** The key of its term in the catalogue's rates; the record names the term only in words. */
export function getMaturityPeriod({ guaranteedPortfolioDetails: details }: Portfolio) {
  const terms = Object.entries(details?.tenureDetails ?? {});
  return terms.find(([, { label }]) => label === details?.tenure)?.[0] ?? DEFAULT_GUARANTEED_TERM;
}
