/*
 * Settles which portfolio type the guaranteed pages work with. The route's portfolio wins, then
 * the pending one, then the route's bare type, and last the guaranteed SGD type; an empty string
 * or null falls through like undefined.
 */
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { getCashExtensionPortfolio } from '@/store/user/onboardingSelectors';
import type { OverviewParams } from '@/wealth/create/confirm/params';

/** The type that the two overview pages are about. */
export function useOverviewType({ portfolio, portfolioType }: OverviewParams = {}): string {
  const pendingType = useAppSelector((state) => getCashExtensionPortfolio(state)?.type);
  return portfolio?.type || pendingType || portfolioType || PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD;
}
