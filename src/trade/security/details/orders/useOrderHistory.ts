import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { logAnalytics } from '@/services/analytics/logEvent';
import { INVESTMENT_EVENTS } from '@/services/analytics/tradeSecurity';

/** Opens all of the customer's orders of one security. */
export function useOrderHistory(stockId: string) {
  const navigation = useAppNavigation();
  return () => {
    logAnalytics(INVESTMENT_EVENTS.historyClick(splitStockId(stockId).ticker));
    navigation.navigate(ActRoutes.HOLDINGS_STOCK, { securityId: stockId });
  };
}
