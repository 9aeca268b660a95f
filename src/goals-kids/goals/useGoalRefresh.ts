import { useEffect, useRef } from 'react';

import { getStockId } from '@/constants/security';
import { refreshGoalData } from '@/goals-kids/store/goalThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHoldings, selectIsHoldingsLoaded } from '@/store/trade-account/selectors';

/**
 * An order changes what is held when it is filled, which may be long after it was placed. So the goal follows the
 * holdings, whoever loads them.
 */
export function useGoalRefresh() {
  const dispatch = useAppDispatch();
  const holdings = useAppSelector(selectHoldings);
  const isLoaded = useAppSelector(selectIsHoldingsLoaded);
  const known = useRef<ReadonlyMap<string, number>>(undefined);
  useEffect(() => {
    if (!isLoaded) return;
    const units = new Map(holdings.map((holding) => [getStockId(holding), Number(holding.units)]));
    const before = known.current;
    known.current = units;
    if (!before) return;
    const changed = [...new Set([...before.keys(), ...units.keys()])].filter(
      (stockId) => before.get(stockId) !== units.get(stockId),
    );
    if (changed.length > 0) dispatch(refreshGoalData(...changed));
  }, [holdings, isLoaded, dispatch]);
}
