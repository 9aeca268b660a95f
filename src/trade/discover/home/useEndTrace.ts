import { useEffect } from 'react';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { endTransaction } from '@/services/tracing';

/** Discover counts as opened once the tab in sight has something to show. */
export function useEndTrace(isShown: boolean) {
  useEffect(() => {
    if (isShown) endTransaction(SENTRY_TRANSACTIONS.TRADE_DISCOVER);
  }, [isShown]);
}
