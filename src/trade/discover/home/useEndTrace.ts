import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { endTransaction } from '@/services/tracing';

/** Discover counts as opened once the tab in sight has something to show. */
export function useEndTrace(isShown: boolean) {
  useFocusEffect(
    useCallback(() => {
      if (isShown) endTransaction(SENTRY_TRANSACTIONS.TRADE_DISCOVER);
    }, [isShown]),
  );
}
