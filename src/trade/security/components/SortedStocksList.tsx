import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { shallowEqual } from 'react-redux';

import { selectTickerLastCloseList, selectTickerPriceList } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';

import { type SortableStock, type SortedStock, type SortOptions, sortStocks } from './sortStocks';

/** Rows that change places with every price can't be read. */
const PAUSE = 10_000;

interface SortedStocksListProps<Stock extends SortableStock> extends SortOptions {
  stocks: readonly Stock[];
  children: (stocks: SortedStock<Stock>[]) => ReactNode;
}

/** Keeps securities in the order of their live prices, and gives them rest in between. */
export function SortedStocksList<Stock extends SortableStock>({
  stocks,
  children,
  order,
  sortKey,
  shouldFilter,
  keepStocksWithNullPrice,
}: SortedStocksListProps<Stock>) {
  const sortedAt = useRef(0);
  const isEqual = (held: unknown, next: unknown) =>
    shallowEqual(held, next) || Date.now() - sortedAt.current <= PAUSE;
  const prices = useFocusedSelector((state) => selectTickerPriceList(state, stocks), isEqual);
  const closes = useFocusedSelector((state) => selectTickerLastCloseList(state, stocks), isEqual);
  useEffect(() => {
    sortedAt.current = Date.now();
  }, [prices, closes]);
  // The rows go by the identity of what they get.
  const sorted = useMemo(
    () =>
      sortStocks(stocks, prices, closes, {
        order,
        sortKey,
        shouldFilter,
        keepStocksWithNullPrice,
      }),
    [stocks, prices, closes, order, sortKey, shouldFilter, keepStocksWithNullPrice],
  );
  return children(sorted);
}
