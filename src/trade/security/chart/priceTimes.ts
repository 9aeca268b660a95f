import type { Dayjs } from 'dayjs';

import { EXCHANGE_TIMEZONE } from '@/constants/money';
import { type ExchangeEnum, TIMEZONE } from '@/constants/trade';
import {
  DATE_AND_MONTH,
  DATE_FORMAT,
  format,
  getTimezoneDate,
  MONTH_YEAR_FORMAT,
} from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

import { CLOCK_FORMAT } from './marketStatus';
import type { ChartPeriod } from './priceHistory';

const MOMENT_FORMAT = 'MMM D, H:mm';

const AXIS_FORMATS: Record<ChartPeriod, string> = {
  '1D': CLOCK_FORMAT,
  '1W': DATE_AND_MONTH,
  '1M': DATE_AND_MONTH,
  '3M': DATE_AND_MONTH,
  YTD: DATE_AND_MONTH,
  '1Y': MONTH_YEAR_FORMAT,
  '5Y': MONTH_YEAR_FORMAT,
};

/** `TIMEZONE` has one name for each market. Where the clocks change, this is that of the other season, by its offset. */
const OTHER_SEASON: Partial<Record<ExchangeEnum, Partial<Record<number, string>>>> = {
  US: { [-300]: 'EST' },
  AU: { 600: 'AEST' },
  UCITS: { 60: 'BST' },
};

const zoneOf = (date: Dayjs, exchange: ExchangeEnum) =>
  OTHER_SEASON[exchange]?.[date.utcOffset()] ?? TIMEZONE[exchange] ?? 'UTC';

/** On the exchange's clocks, with the name of its zone. A text without an offset is the exchange's own time already. */
export function formatMoment(time: number | string | undefined, exchange: ExchangeEnum) {
  if (!time || !dayjs.utc(time).isValid()) return '';
  const isLocal = typeof time === 'string' && !/:\d\d(?:\.\d+)?(?:Z|[+-]\d\d:?\d\d)$/.test(time);
  const date = isLocal
    ? dayjs.tz(time, EXCHANGE_TIMEZONE[exchange])
    : getTimezoneDate(time, exchange);
  return `${format(date, MOMENT_FORMAT)} ${zoneOf(date, exchange)}`;
}

/** Beyond a week the points are closing prices, whose hour says nothing. */
export const formatPointTime = (time: number, period: ChartPeriod, exchange: ExchangeEnum) =>
  period === '1D' || period === '1W'
    ? formatMoment(time, exchange)
    : format(getTimezoneDate(time, exchange), DATE_FORMAT);

export const formatAxisTime = (time: number, period: ChartPeriod, exchange: ExchangeEnum) =>
  getTimezoneDate(time, exchange).format(AXIS_FORMATS[period]);
