import { durations, type GraphPeriod } from '@/forms-charts/graph/periods';
import { getLatestPrice } from '@/trade/security/latestPrice';
import { GraphFilterDurationEnum } from '@/trade/security/store/graphFilters';
import type { PriceHistory, PricePoint } from '@/trade/security/store/slice';

/** In the order of the buttons. */
const LABELS = [
  [GraphFilterDurationEnum.ONE_DAY, durations.ONE_DAY],
  [GraphFilterDurationEnum.ONE_WEEK, durations.ONE_WEEK],
  [GraphFilterDurationEnum.ONE_MONTH, durations.ONE_MONTH],
  [GraphFilterDurationEnum.THREE_MONTHS, durations.THREE_MONTHS],
  [GraphFilterDurationEnum.YEAR_TO_DATE, durations.YEAR_TO_DATE],
  [GraphFilterDurationEnum.ONE_YEAR, durations.ONE_YEAR],
  [GraphFilterDurationEnum.FIVE_YEARS, '5Y'],
] as const satisfies [GraphFilterDurationEnum, GraphPeriod][];

export type ChartPeriod = (typeof LABELS)[number][1];

export interface GraphFilter {
  filter: ChartPeriod;
  displayName: string;
  /** What the period's change is measured against. */
  lastClosingPrice: number | undefined;
  ticks: readonly PricePoint[];
}

export type GraphFilters = ReadonlyMap<ChartPeriod, GraphFilter>;

export const ticksOf = (
  history: readonly PriceHistory[] | undefined,
  duration: GraphFilterDurationEnum,
) => history?.find((entry) => entry.duration === duration)?.ticks;

/** The periods that a history offers. Early in January there is no year to date yet. */
export function getFilters(
  history: readonly PriceHistory[] | undefined,
  lastClose: number | undefined,
): GraphFilters {
  const filters = new Map<ChartPeriod, GraphFilter>();
  for (const [duration, label] of LABELS) {
    const ticks = ticksOf(history, duration);
    if (!ticks || (label === durations.YEAR_TO_DATE && ticks.length === 0)) continue;
    const lastClosingPrice = label === durations.ONE_DAY ? lastClose : ticks[0]?.price;
    filters.set(label, { filter: label, displayName: label, lastClosingPrice, ticks });
  }
  return filters;
}

/** The chosen period as long as there is one, else the shortest. */
export const getSelectedFilter = (filters: GraphFilters, chosen: ChartPeriod | undefined) =>
  (chosen && filters.get(chosen)) ?? [...filters.values()][0];

/** As far apart as the stored ticks of a day. */
const LIVE_POINT_DISTANCE = 5 * 60_000;

/** Whether a live price stays in today's line. Those between only move its end. */
export const isNextLivePoint = (live: PricePoint, last: PricePoint | undefined) =>
  !last || live.timestampInMillis - last.timestampInMillis >= LIVE_POINT_DISTANCE;

interface Prices {
  filter: GraphFilter | undefined;
  /** Today's stored ticks and the live points after them. */
  today: readonly PricePoint[];
  detailsPoint: PricePoint | undefined;
  livePoint: PricePoint | undefined;
}

export interface GraphModel {
  data: readonly PricePoint[];
  lastGraphPoint: PricePoint | undefined;
  trend: 'gain' | 'loss';
}

/** A period's line, which ends on the newest price that is known. */
export function getGraphModel({ filter, today, detailsPoint, livePoint }: Prices): GraphModel {
  if (!filter) return { data: [], lastGraphPoint: undefined, trend: 'gain' };
  const lastTick = today.at(-1);
  const latest = getLatestPrice(detailsPoint, livePoint, lastTick);
  const isToday = filter.filter === durations.ONE_DAY;
  const series = isToday ? today : filter.ticks;
  const endsOnLatest = isToday && latest?.timestampInMillis === lastTick?.timestampInMillis;
  const isBelow = latest && latest.price < (filter.lastClosingPrice ?? 0);
  return {
    data: latest && series.length > 0 && !endsOnLatest ? [...series, latest] : series,
    lastGraphPoint: latest,
    trend: isBelow ? 'loss' : 'gain',
  };
}
