import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { startTransaction } from '@/services/tracing';
import type { Holding } from '@/store/trade-account/slice';

/** Opens the details of a security that is held. */
export function useOpenHolding(sourceScreen: string) {
  const navigation = useAppNavigation();
  return (holding: Holding) => {
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    navigation.navigate(ActRoutes.STOCK_DETAILS, { securityId: getStockId(holding), sourceScreen });
  };
}
