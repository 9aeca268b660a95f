import { getTickValues } from '@/forms-charts/graph/ticks';
import { format } from '@/localisation/dates';
import type { ValuationPoint } from '@/trade/security/store/slice';
import { toDecimal } from '@/utils/decimal';

export interface ValuationGraphPoint {
  /** Its place among the points */
  x: number;
  y: number;
  date: string;
  displayDate: string;
  /** Shown while a finger is on the point */
  marker?: string;
}

type History = readonly (Partial<ValuationPoint> | null | undefined)[];

/** Entries without a value or a date leave no gap. */
export function toValuationPoints(history: History | null | undefined): ValuationGraphPoint[] {
  const points: ValuationGraphPoint[] = [];
  for (const entry of history ?? []) {
    const value = toDecimal(entry?.value);
    const date = entry?.date;
    if (!value || value.eq(0) || !date) continue;
    points.push({
      x: points.length,
      y: value.toNumber(),
      date,
      displayDate: format(date, "'YY"),
      marker: `${format(date, "MMM 'YY")}   ${value.toFixed(1)}`,
    });
  }
  return points;
}

/** The values of the vertical axis, lowest first, with some air above and below the line. */
export function getValuationTicks(values: readonly number[]): number[] {
  if (values.length < 2) return [...values];
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  const air = (highest - lowest) / 10;
  return getTickValues(lowest - air, highest + air, values.length === 2 ? 2 : 5, false);
}
