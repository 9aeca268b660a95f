import type { Dispatch } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { ApiUrls } from '@/constants/endpoints';
import { logger } from '@/services/debugLogger';
import { updateTickerPrice } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PriceTicks } from '@/store/prices/slice';

import { useEventSource } from './useEventSource';

const LOG_INTERVAL = 60_000;

function createReceiver(dispatch: Dispatch) {
  let loggedAt = -LOG_INTERVAL;
  return (data: unknown) => {
    // Text, such as the page of a proxy, holds no prices.
    if (typeof data !== 'object') return;
    const ticks = data as PriceTicks;
    // A line for each message would push everything else out of the log within minutes.
    if (performance.now() - loggedAt >= LOG_INTERVAL) {
      loggedAt = performance.now();
      logger.log(`SSE ticks data; count ==> ${Object.keys(ticks).length}`);
    }
    dispatch(updateTickerPrice(ticks));
  };
}

/** Keeps live prices coming into the store for as long as the component is there. */
export function useTicksData() {
  const dispatch = useAppDispatch();
  const testPath = useAppSelector((state) => state.priceReducer.realTimeTicksUrl);
  // Another function would open another stream.
  const receive = useMemo(() => createReceiver(dispatch), [dispatch]);
  useEventSource(
    IS_BUILD_FOR_STORE ? ApiUrls.REAL_TIME_TICKS : testPath,
    'zentik',
    receive,
    true,
    1,
  );
}
