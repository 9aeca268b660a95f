import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { startTransaction } from '@/services/tracing';
import { useBrokeragePortfolioPageEnabled } from '@/shared/account/useBrokeragePortfolioPageEnabled';

/** Opens all holdings: on the newer portfolio page where the customer has it. */
export function useOpenHoldings() {
  const navigation = useAppNavigation();
  const hasPortfolioPage = useBrokeragePortfolioPageEnabled();
  return () => {
    if (hasPortfolioPage) startTransaction(SENTRY_TRANSACTIONS.BROKERAGE_PORTFOLIO);
    navigation.navigate(hasPortfolioPage ? ActRoutes.PORTFOLIO_SCREEN : ActRoutes.HOLDINGS);
  };
}
