import type { ExchangeEnum } from '@/constants/trade';
import type { GivenRange } from '@/forms-charts/graph/types';
import type { PricePoint } from '@/trade/security/store/slice';

import type { MarketTimes } from './marketStatus';
import type { GraphFilter } from './priceHistory';
import { formatAxisTime } from './priceTimes';

/** Points stand at even distances, so that nights and weekends leave no gaps. */
export interface ChartPoint extends PricePoint {
  x: number;
}

export interface ChartLayout {
  points: ChartPoint[];
  /** Trade outside the regular hours since the line's end, where it begins. */
  extendedPoints: ChartPoint[];
  range: GivenRange;
  xLabels: string[];
}

interface ChartInput {
  data: readonly PricePoint[];
  filter: GraphFilter;
  prePostTicks: readonly PricePoint[] | undefined;
  marketTimes: MarketTimes;
  exchange: ExchangeEnum;
}

/** Where a period's points stand. Nothing without two of them, which a line needs. */
export function getChartLayout({
  data,
  filter: { filter: period, lastClosingPrice },
  prePostTicks = [],
  marketTimes: { startTime, endTime },
  exchange,
}: ChartInput): ChartLayout | undefined {
  const [first, last] = [data[0], data.at(-1)];
  if (!first || !last || first === last) return undefined;
  const [start, end] = [first.timestampInMillis, last.timestampInMillis];
  const isToday = period === '1D';

  const later = isToday ? prePostTicks.filter((tick) => tick.timestampInMillis > end) : [];
  const all = [...data, ...later].map(({ price, timestampInMillis }, x) => ({
    price,
    timestampInMillis,
    x,
  }));
  const lastX = all.length - 1;

  // While the market is open, the line leaves room for the rest of the day.
  const [opening = Number.NaN, close = Number.NaN] = [
    startTime?.timeInMillies,
    endTime?.timeInMillies,
  ];
  const isUnderWay = isToday && opening <= start && start < end && end < close;
  const maxX = isUnderWay ? Math.round((lastX * (close - start)) / (end - start)) : lastX;
  const times = isUnderWay
    ? [start, (start + close) / 2, close]
    : [0, Math.round(lastX / 2), lastX].map((x) => all[x]?.timestampInMillis ?? end);

  const prices = all.map(({ price }) => price);
  if (lastClosingPrice) prices.push(lastClosingPrice);
  return {
    points: all.slice(0, data.length),
    extendedPoints: later.length > 0 ? all.slice(data.length - 1) : [],
    range: { x: { min: 0, max: maxX }, y: { min: Math.min(...prices), max: Math.max(...prices) } },
    xLabels: times.map((time) => formatAxisTime(time, period, exchange)),
  };
}
