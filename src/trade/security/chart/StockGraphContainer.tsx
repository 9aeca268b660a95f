/*
 * Reads a security's price history and last close from the store, turns them into the periods on
 * offer and hands the chosen one to the chart, while the buttons get the whole set. A press comes
 * back through changeFilter, which stores the period and logs the click. The filter itself is
 * worked out on each render and not stored, so new history reaches the chart without any syncing.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { SENTRY_SPANS, SENTRY_TRANSACTIONS } from '@/constants/names';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_GRAPH_EVENTS } from '@/services/analytics/tradeSecurity';
import { startSpan } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectGraphData, selectStockOverviewData } from '@/trade/security/store/selectors';
import { useTheme } from '@/ui/theme/useTheme';

import { ChartPlaceholder } from './ChartPlaceholder';
import { FilterButtons } from './FilterButtons';
import { LivePriceChart } from './LivePriceChart';
import { type ChartPeriod, getFilters, getSelectedFilter } from './priceHistory';
import { useReloadAtTheBell } from './useReloadAtTheBell';

const LOGGED_NAMES: Partial<Record<ChartPeriod, string>> = {
  '1D': 'day',
  '1W': 'week',
  '1M': 'month',
  '3M': 'three_month',
  '1Y': 'year',
  '5Y': 'five_years',
};

/** A security's price, its chart and the chart's periods, as wide as the screen. */
export function StockGraphContainer({ stockId }: { stockId: string }) {
  const { spacing } = useTheme();
  const history = useAppSelector((state) => selectGraphData(state, stockId));
  const lastClose = useAppSelector(
    (state) => selectStockOverviewData(state, stockId)?.stockDetails.lastClosingPrice,
  );
  // Undefined until the first press. A chosen period that the history lacks stays stored, but
  // getSelectedFilter falls back to the first on offer: with 1W chosen and no weekly entry, 1D is
  // drawn.
  const [graphKey, setGraphKey] = useState<ChartPeriod>();
  // The last close is the reference of 1D alone; longer periods measure from their own first tick.
  const filters = getFilters(history, lastClose ?? undefined);
  const filter = getSelectedFilter(filters, graphKey);
  useReloadAtTheBell(stockId);

  // Depends on the history array itself, so each new array starts another span, and a missing or
  // empty one starts none.
  useEffect(() => {
    if (!history?.length) return;
    startSpan(
      SENTRY_SPANS.STOCK_DETAILS_GRAPH_PLOT_SPAN,
      'graph plotting',
      'js',
      SENTRY_TRANSACTIONS.STOCK_DETAILS,
    );
  }, [history]);

  const changeFilter = (period: ChartPeriod) => {
    setGraphKey(period);
    logAnalytics(STOCK_GRAPH_EVENTS.graphFilterClick('success', LOGGED_NAMES[period]));
  };

  return (
    <View style={{ gap: spacing.s2 }}>
      <LivePriceChart
        stockId={stockId}
        filter={filter}
        placeholder={<ChartPlaceholder stockId={stockId} />}
      />
      <FilterButtons filters={filters} selected={filter?.filter} onSelect={changeFilter} />
    </View>
  );
}
