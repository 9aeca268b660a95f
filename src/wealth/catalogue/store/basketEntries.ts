import type { BasketChange, RecommendationBasketRequest } from '@/store/portfolio/records';

import type { RecommendedAllocation, RecommendedPortfolio } from './records';

type Categories = readonly RecommendedAllocation[];

export const WHOLE = 100;

/** In the order shown, which is that in which `updateRecAllocation` counts. */
export const entriesOf = (categories: Categories) =>
  categories.flatMap(({ portfolios }) => portfolios);

/** A basket holds each theme or type once. */
export const keyOf = ({ theme, portfolioType }: RecommendedPortfolio) => theme ?? portfolioType;

export const getsMoney = ({ isDisabled, allocationPercentage }: RecommendedPortfolio) =>
  !isDisabled && allocationPercentage !== 0;

export const totalOf = (entries: readonly RecommendedPortfolio[]) =>
  entries.filter(getsMoney).reduce((sum, entry) => sum + entry.allocationPercentage, 0);

/** The same text for all baskets that divide money in the same way. */
export const mixOf = (categories: Categories) =>
  entriesOf(categories)
    .filter(getsMoney)
    .map((entry) => `${keyOf(entry)} ${entry.allocationPercentage}`)
    .sort()
    .join();

const shareOf = ({ portfolioType, theme, allocationPercentage }: RecommendedPortfolio) => ({
  portfolioType,
  theme,
  allocationPercentage,
});

/** For a new basket. */
export const toPortfolioDetails = (
  categories: Categories,
): RecommendationBasketRequest['portfolioDetails'] =>
  entriesOf(categories).filter(getsMoney).map(shareOf);

/** For a basket that is there. A dormant portfolio that is taken in again is made anew. */
export const toBasketItems = (categories: Categories): BasketChange['basketItems'] =>
  entriesOf(categories).map((entry) => ({
    ...shareOf(entry),
    portfolioId: entry.isDormant && !entry.isDisabled ? null : entry.portfolioId,
    isDisabled: entry.isDisabled,
  }));

/** For the recommender, which works out the figures. */
export function toRecommenderChange(categories: Categories) {
  const byKey = new Map(entriesOf(categories).map((entry) => [keyOf(entry), entry]));
  return {
    portfolioAllocations: [...byKey.values()].map((entry) => ({
      ...shareOf(entry),
      isDisabled: entry.isDisabled,
    })),
    resetToRecommendedAllocation: false as const,
  };
}
