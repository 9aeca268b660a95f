import { dropRoutes } from '@/app/navigation/dropRoutes';
import type { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { type RouteName, Routes } from '@/constants/routes';

/** To the list once something has changed. The pages of the finished flow go: "back" must not open them again. */
export function resetNavigation(
  navigation: ReturnType<typeof useAppNavigation>,
  finished: readonly RouteName[],
  portfolioId?: string | number | null,
) {
  // Without one, a list that is open already stays with its own portfolio.
  const ofPortfolio = portfolioId ? { portfolioId } : {};
  navigation.returnTo(Routes.AUTO_INVEST_LIST, { ...ofPortfolio, fromEditScreen: true });
  navigation.dispatch(dropRoutes(...finished));
}
