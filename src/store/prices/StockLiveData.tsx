import { memo, type ReactNode, useMemo } from 'react';

import { type LiveData, type LiveDataOptions, useLiveData } from './useLiveData';

export interface StockChange extends Omit<LiveData, 'currentPriceNumber'> {
  showOneDay?: boolean;
  currency: string;
}

interface StockLiveDataProps extends LiveDataOptions {
  showOneDay?: boolean;
  /** Give it the same function each time: another one draws again. */
  render: (stock: StockChange) => ReactNode;
}

/** Draws a security's live price. In a list, a tick draws only the rows whose price it changed. */
export const StockLiveData = memo(function StockLiveData({
  showOneDay,
  render,
  ...options
}: StockLiveDataProps) {
  const { currency } = options;
  const { currentPrice, change, changePercent, changeType, changeSign } = useLiveData(options);
  return useMemo(
    () =>
      render({
        currentPrice,
        change,
        changePercent,
        changeType,
        changeSign,
        showOneDay,
        currency,
      }),
    [render, currentPrice, change, changePercent, changeType, changeSign, showOneDay, currency],
  );
});
