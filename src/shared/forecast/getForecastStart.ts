import { getNow } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';
import type { ForecastRateTable } from '@/wealth/catalogue/store/records';

/** Today, unless the rates begin in another year: round New Year, or when the phone's date is wrong. */
export function getForecastStart(rates: ForecastRateTable | undefined, risk: number | string) {
  const now = getNow();
  const years = Object.keys(rates?.[risk]?.likely ?? {}).map(Number);
  return years.length === 0 || years.includes(now.year())
    ? now
    : dayjs(new Date(Math.min(...years), 0));
}
