import type { RecommendedAllocation } from './records';

/** Switches off the entries whose portfolios were emptied. */
export const withoutDormant = (allocations: readonly RecommendedAllocation[]) =>
  allocations.map((role) => ({
    ...role,
    portfolios: role.portfolios.map((portfolio) => ({
      ...portfolio,
      isDisabled: portfolio.isDormant || portfolio.isDisabled,
    })),
  }));
