import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';

import { useWayBehind } from './useWayBehind';

export interface PortfolioOfScreen {
  portfolioId?: string;
  /** The customer has it, so it can be shown. */
  isValidPortfolioId?: boolean;
}

/** Behind a portfolio's inner screen that a link has opened lies the portfolio, or the dashboard. */
export function usePortfolioLeaving({
  portfolioId,
  isValidPortfolioId = false,
}: PortfolioOfScreen) {
  const { replace } = useAppNavigation();
  useWayBehind(Boolean(portfolioId), () =>
    replace(isValidPortfolioId ? Routes.ACTIVE_PORTFOLIO : Routes.DASHBOARD, { portfolioId }),
  );
}
