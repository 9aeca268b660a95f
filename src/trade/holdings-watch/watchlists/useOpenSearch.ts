import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';

/** Securities come onto a list by their star in the search. */
export function useOpenSearch(event: AnalyticsEventTuple) {
  const navigation = useAppNavigation();
  return () => {
    navigation.navigate(ActRoutes.SEARCH, { sourceScreen: ActRoutes.WATCHLIST });
    logAnalytics(event);
  };
}
