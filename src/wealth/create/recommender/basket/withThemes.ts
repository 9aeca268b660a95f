/*
 * Rebuilds the theme category from the chosen themes and names the banner that fits the change.
 * The category is found by the role of a known theme, then removed, appended or replaced in a new
 * array, so the input stays untouched.
 */
import type {
  RecommendedAllocation,
  RecommendedBasket,
  RecommendedPortfolio,
} from '@/wealth/catalogue/store/records';

interface ThemeChange {
  allocations: RecommendedAllocation[];
  banner: 'theme_updated' | 'theme_added' | 'themes_removed';
}

/**
 * The categories with `selection` as their themes. One that stays keeps its share; a new one is carried by
 * `portfolioType` and comes in switched off.
 */
export function withThemes(
  { allocations, themesData = {} }: Pick<RecommendedBasket, 'allocations' | 'themesData'>,
  selection: readonly string[],
  portfolioType: string,
): ThemeChange | undefined {
  // An empty selection still needs a role to find the category to remove, so the first known theme
  // stands in.
  const first = themesData[selection[0] ?? ''] ?? Object.values(themesData)[0];
  if (!first) return undefined;
  const { role, tags, color } = first;
  const category = allocations.find((one) => one.role === role);
  if (selection.length === 0)
    return {
      allocations: allocations.filter((one) => one !== category),
      banner: 'themes_removed',
    };

  // With A stored at 20, the selection A and B gives A at 20 and B at 0. The share of a dropped
  // theme is not handed to the others.
  const portfolios = selection.map(
    (theme): RecommendedPortfolio =>
      category?.portfolios.find((entry) => entry.theme === theme) ?? {
        title: themesData[theme]?.title ?? theme,
        description: themesData[theme]?.description ?? '',
        portfolioType,
        allocationPercentage: 0,
        isDisabled: true,
        theme,
      },
  );
  if (!category)
    return {
      allocations: [...allocations, { role, tags, color, portfolios }],
      banner: 'theme_added',
    };
  return {
    allocations: allocations.map((one) => (one === category ? { ...one, portfolios } : one)),
    banner: 'theme_updated',
  };
}
