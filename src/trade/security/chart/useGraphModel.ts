/*
 * Joins a security's stored history with its live price and hands both to `getGraphModel`. The
 * day's line is state of the hook: it starts from the stored one-day ticks and grows by each live
 * point that `isNextLivePoint` accepts, without a write to the store.
 */
import { useState } from 'react';

import { splitStockId } from '@/constants/security';
import { useAppSelector } from '@/store/hooks';
import { useScreenSelector } from '@/store/prices/screenData';
import { selectTickerData } from '@/store/prices/selectors';
import { GraphFilterDurationEnum } from '@/trade/security/store/graphFilters';
import { selectGraphData, selectStockOverviewData } from '@/trade/security/store/selectors';
import type { PricePoint } from '@/trade/security/store/slice';

import { getGraphModel, type GraphFilter, isNextLivePoint, ticksOf } from './priceHistory';

/**
 * A price of 0 still gives a point; null and undefined give none. A time that is left out becomes
 * 0.
 */
const pointOf = (price: number | null | undefined, time = 0): PricePoint | undefined =>
  typeof price === 'number' ? { price, timestampInMillis: time } : undefined;

/** A period's line as it follows the live price. Whoever calls it is drawn at each of the security's ticks. */
export function useGraphModel(stockId: string, filter: GraphFilter | undefined) {
  const { ticker, exchange } = splitStockId(stockId);
  const history = useAppSelector((state) => selectGraphData(state, stockId));
  const details = useAppSelector((state) => selectStockOverviewData(state, stockId)?.stockDetails);
  const live = useScreenSelector((state) => selectTickerData(state, ticker, exchange));
  const livePoint = pointOf(live?.currentPrice, live?.timestamp);

  // A new history has what was gathered until then.
  const stored = ticksOf(history, GraphFilterDurationEnum.ONE_DAY);
  const [gathered, setGathered] = useState({ stored, today: stored ?? [] });
  // Points gathered on another history are left out at once, though the state itself changes only
  // with the next accepted point.
  const today = gathered.stored === stored ? gathered.today : (stored ?? []);
  // Setting state while rendering makes React render again at once, so the check must refuse a
  // point that is already the last, or the renders would not end.
  if (stored && livePoint && isNextLivePoint(livePoint, today.at(-1)))
    setGathered({ stored, today: [...today, livePoint] });

  const detailsPoint = pointOf(details?.currentPrice, details?.currentPriceTimestampInMillis);
  return getGraphModel({ filter, today, detailsPoint, livePoint });
}
