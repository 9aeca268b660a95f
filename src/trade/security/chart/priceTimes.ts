import { ExchangeEnum, TIMEZONE } from '@/constants/trade';
import {
  DATE_AND_MONTH,
  DATE_FORMAT,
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

const zoneOf = (exchange: ExchangeEnum) =>
  exchange === ExchangeEnum.CRYPTO ? 'UTC' : TIMEZONE[exchange];

/** On the exchange's clocks, with the name of its zone. */
export const formatMoment = (time: number | string, exchange: ExchangeEnum) =>
  `${getTimezoneDate(time, exchange).format(MOMENT_FORMAT)} ${zoneOf(exchange)}`;

/** A text without an offset is the exchange's own time already. */
export function formatClosingTime(closedAt: string | undefined, exchange: ExchangeEnum) {
  if (!closedAt || !dayjs.utc(closedAt).isValid()) return '';
  return /:\d\d(?:\.\d+)?(?:Z|[+-]\d\d:?\d\d)$/.test(closedAt)
    ? formatMoment(closedAt, exchange)
    : `${dayjs.utc(closedAt).format(MOMENT_FORMAT)} ${zoneOf(exchange)}`;
}

/** Beyond a week the points are closing prices, whose hour says nothing. */
export const formatPointTime = (time: number, period: ChartPeriod, exchange: ExchangeEnum) =>
  period === '1D' || period === '1W'
    ? formatMoment(time, exchange)
    : getTimezoneDate(time, exchange).format(DATE_FORMAT);

export const formatAxisTime = (time: number, period: ChartPeriod, exchange: ExchangeEnum) =>
  getTimezoneDate(time, exchange).format(AXIS_FORMATS[period]);
