import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { startTransaction } from '@/services/tracing';
import { useBrokeragePortfolioPageEnabled } from '@/shared/account/useBrokeragePortfolioPageEnabled';

/** The way to the page with all of the portfolio's figures, which is marked until it has been seen. */
export function useOverview() {
  const navigation = useAppNavigation();
  const hasPortfolioPage = useBrokeragePortfolioPageEnabled();
  const [isNew, setNew] = useState(
    () => !keyValueStorage.getBoolean(STORAGE_KEYS.HAS_SEEN_PERF_SCREEN),
  );
  const handleOverviewPress = () => {
    keyValueStorage.setBoolean(STORAGE_KEYS.HAS_SEEN_PERF_SCREEN, true);
    setNew(false);
    if (hasPortfolioPage) {
      startTransaction(SENTRY_TRANSACTIONS.BROKERAGE_PORTFOLIO);
      navigation.navigate(ActRoutes.PORTFOLIO_SCREEN);
    } else {
      startTransaction(SENTRY_TRANSACTIONS.TRADE_PORTFOLIO_PERFORMANCE);
      navigation.navigate(ActRoutes.PERFORMANCE_SCREEN);
    }
    logAnalytics(HOME_EVENTS.portfolioOverviewClick(isNew ? 'new' : 'seen'));
  };
  return { isNew, handleOverviewPress };
}
