import { isHomeTab } from '@/app/navigation/homeTabs';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { type RouteName, Routes } from '@/constants/routes';

import type { TransferPlanParams } from './params';

/** The screen that the plan's screens lead back to. Some callers only name a place that is no screen. */
export function useOrigin({ sourceScreen = '', portfolioId }: TransferPlanParams): {
  sourceScreen: RouteName;
  data?: object;
} {
  const { routeNames } = useAppNavigation().getState();
  if (sourceScreen === Routes.PORTFOLIO_ACTIVE && portfolioId)
    return { sourceScreen: Routes.ACTIVE_PORTFOLIO, data: { portfolioId } };
  const isScreen = isHomeTab(sourceScreen) || routeNames.includes(sourceScreen);
  return { sourceScreen: isScreen ? (sourceScreen as RouteName) : Routes.DASHBOARD };
}
