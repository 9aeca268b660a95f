/*
 * Joins the price texts and the line of one security, and decides whether they show the live state
 * or the point under a finger. Store data passes through useGraphModel and getChartLayout to
 * PriceLine. A touched point comes back through selectPoint, which writes shared values for the
 * texts and holds the model until the finger is lifted. Without a filter or a layout the
 * placeholder replaces the line, while the price stays.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { splitStockId } from '@/constants/security';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import { GraphFilterDurationEnum } from '@/trade/security/store/graphFilters';
import { selectGraphData, selectStockOverviewData } from '@/trade/security/store/selectors';
import { usePrePostTicksEnabled } from '@/trade/security/usePrePostTicksEnabled';

import { type ChartPoint, getChartLayout } from './chartLayout';
import { getMarketTimes } from './marketStatus';
import { type GraphFilter, type GraphModel, ticksOf } from './priceHistory';
import { PriceLine } from './PriceLine';
import { formatMoment, formatPointTime } from './priceTimes';
import { StockPriceContainer } from './StockPriceContainer';
import { useGraphModel } from './useGraphModel';

interface LivePriceChartProps {
  stockId: string;
  /** Nothing until the history is there. */
  filter: GraphFilter | undefined;
  /** Stands where there is no line. */
  placeholder: ReactNode;
}

/** The price and its line: all of the chart that a tick draws. */
export function LivePriceChart({ stockId, filter, placeholder }: LivePriceChartProps) {
  const { exchange } = splitStockId(stockId);
  const overview = useAppSelector((state) => selectStockOverviewData(state, stockId));
  const marketTimes = useMarketTimes(stockId);
  const hasPrePostTicks = usePrePostTicksEnabled(exchange);
  // With these ticks switched off the selector gives a constant undefined, so their changes cause
  // no render.
  const prePostTicks = useAppSelector((state) =>
    hasPrePostTicks
      ? ticksOf(selectGraphData(state, stockId), GraphFilterDurationEnum.ONE_DAY_PRE_POST)
      : undefined,
  );

  // The line stands still while a finger is on it.
  const liveModel = useGraphModel(stockId, filter);
  // Undefined means live. Ticks still reach liveModel while another model is held, so the newest
  // state shows as soon as the hold ends.
  const [heldModel, holdModel] = useState<GraphModel>();
  const { data, trend, lastGraphPoint } = heldModel ?? liveModel;
  const layout = filter && getChartLayout({ data, filter, prePostTicks, marketTimes, exchange });
  const isSelectionPoint = heldModel !== undefined;

  const priceValue = useSharedValue<number | null>(null);
  // The end of the line comes first; the overview's time serves while there is no such point, as
  // before the history has loaded.
  const time =
    lastGraphPoint?.timestampInMillis ?? overview?.stockDetails.currentPriceTimestampInMillis;
  const latestTime = formatMoment(time, exchange);
  const timeValue = useSharedValue(latestTime);
  // Must not write during a selection, or a tick would replace the touched point's time. Since
  // isSelectionPoint is a dependency, the effect also runs on release and brings the latest time
  // back.
  useEffect(() => {
    if (!isSelectionPoint) timeValue.set(latestTime);
  }, [isSelectionPoint, latestTime, timeValue]);

  // The first point stores the live model and renders. Later points hand the same held model back,
  // which React treats as no change, so a drag only updates the shared values. A call without a
  // point clears the price and the hold, and leaves the time to the effect above.
  const selectPoint = (point?: ChartPoint) => {
    priceValue.set(point?.price ?? null);
    if (point && filter)
      timeValue.set(formatPointTime(point.timestampInMillis, filter.filter, exchange));
    holdModel(point && (heldModel ?? liveModel));
  };

  return (
    <>
      <StockPriceContainer
        stockId={stockId}
        currencySymbol={getCurrencySymbol(overview?.currency)}
        lastClosingPrice={
          filter ? filter.lastClosingPrice : (overview?.stockDetails.lastClosingPrice ?? undefined)
        }
        shouldUseLatestLastClosingPrice={!filter || filter.filter === '1D'}
        lastGraphPoint={lastGraphPoint}
        priceValue={priceValue}
        timeValue={timeValue}
        isSelectionPoint={isSelectionPoint}
      />
      {layout ? (
        <PriceLine
          layout={layout}
          trend={trend}
          filter={filter}
          exchange={exchange}
          onPointSelected={selectPoint}
        />
      ) : (
        placeholder
      )}
    </>
  );
}

function useMarketTimes(stockId: string) {
  const { exchange } = splitStockId(stockId);
  const hours = useAppSelector((state) => selectMarketHours(state, exchange));
  return getMarketTimes(hours, exchange);
}
