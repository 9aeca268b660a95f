import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';

import type { LockInParams } from './params';

/** Leaves for the portfolio's details, so that the way back doesn't lead to the lock-in again. */
export function useOpenLockedPortfolio({ portfolioId, sourceScreen }: LockInParams) {
  const { goBack, replace } = useAppNavigation();
  return () => {
    if (sourceScreen === Routes.ACTIVE_PORTFOLIO) goBack();
    else
      replace(Routes.ACTIVE_PORTFOLIO, {
        portfolioId,
        previousScreen: Routes.FD_LOCKIN_SUCCESS,
        sourceScreen: Routes.TAB_HOME,
      });
  };
}
