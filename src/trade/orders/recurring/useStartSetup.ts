import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { RecurringBuyTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeRecurringBuys';

/** A new recurring buy begins with the search for its security. */
export function useStartSetup() {
  const navigation = useAppNavigation();
  return (frequency?: RecurringBuyTypeEnum) => {
    logAnalytics(RECURRING_BUY_EVENTS.setupClick());
    navigation.navigate(ActRoutes.SEARCH, {
      sourceScreen: 'Recurring buy setup',
      defaultOrderType: frequency ?? RecurringBuyTypeEnum.DAILY,
    });
  };
}
