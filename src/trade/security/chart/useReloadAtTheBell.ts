import { useEffect, useRef } from 'react';

import { splitStockId } from '@/constants/security';
import { useAppDispatch } from '@/store/hooks';
import { fetchOneDayTicks, fetchSecurityDetailsData } from '@/trade/security/store/thunks';

import { useIsMarketOpen } from './useIsMarketOpen';

/** When the market opens or closes under the customer's eyes, the day's line and the last close are other ones. */
export function useReloadAtTheBell(stockId: string) {
  const dispatch = useAppDispatch();
  const isOpen = useIsMarketOpen(splitStockId(stockId).exchange);
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    const hasRung = wasOpen.current !== undefined && wasOpen.current !== isOpen;
    wasOpen.current = isOpen;
    if (!hasRung || isOpen === undefined) return;
    dispatch(fetchSecurityDetailsData(stockId));
    dispatch(fetchOneDayTicks(stockId));
  }, [dispatch, isOpen, stockId]);
}
