import type { CatalogueEntry, Category } from './records';

/** The entries of the listed types, in the order of that list; equal types keep the catalogue's order. */
export const getSortedCarouselItems = (
  categories: readonly Category[] | null | undefined,
  types: readonly string[],
): CatalogueEntry[] =>
  (categories ?? [])
    .flatMap(({ portfolios }) => portfolios ?? [])
    .filter(({ portfolioType }) => types.includes(portfolioType))
    .sort((a, b) => types.indexOf(a.portfolioType) - types.indexOf(b.portfolioType));
