/*
 * Places a moment in relation to a market's regular hours and writes the session's times on the
 * exchange's clocks. Both functions convert through getTimezoneDate first, so days and hours are
 * the exchange's and not the device's.
 */
import { type ExchangeEnum, TimestampMarketStatusEnum } from '@/constants/trade';
import { type DateValue, getTimezoneDate } from '@/localisation/dates';
import type { MarketHours } from '@/store/trade-account/slice';

const { AFTER_HOURS, MARKET_HOURS, PRE_MARKET_HOURS } = TimestampMarketStatusEnum;

type Session = Pick<MarketHours, 'startTimeUTC' | 'endTimeUTC' | 'isHoliday'>;

/** Whether a price was made before, within or after the regular hours. Days are the exchange's own. */
export function getTimestampMarketStatus(
  timestamp: DateValue,
  exchange: ExchangeEnum,
  { startTimeUTC, endTimeUTC, isHoliday }: Session,
): TimestampMarketStatusEnum {
  const time = getTimezoneDate(timestamp, exchange);
  const opening = getTimezoneDate(startTimeUTC, exchange);
  const close = getTimezoneDate(endTimeUTC, exchange);
  const isOnDayOf = (other: typeof time) => time.format('YYYYMMDD') === other.format('YYYYMMDD');

  // An earlier day's price belongs to the trade after that day's close: 20:00 on the eve is after
  // hours, 8:00 on the day itself is before the market.
  if (time.valueOf() < opening.valueOf())
    return isOnDayOf(opening) ? PRE_MARKET_HOURS : AFTER_HOURS;
  // The close is no longer within the hours: with a close at 16:00, a price of exactly 16:00 is
  // after hours.
  const hasClosed = time.valueOf() >= close.valueOf() && isOnDayOf(close);
  return hasClosed || isHoliday ? AFTER_HOURS : MARKET_HOURS;
}

interface MarketTime {
  /** On the exchange's clocks; empty where the market has no such time. */
  time: string;
  /**
   * NaN where the time is missing. Comparisons with it are false, so getChartLayout then leaves no
   * room for the rest of the day.
   */
  timeInMillies: number;
}

export type MarketTimes = Partial<
  Record<
    | 'startTime'
    | 'endTime'
    | 'preMarketStartTime'
    | 'preMarketEndTime'
    | 'postMarketStartTime'
    | 'postMarketEndTime',
    MarketTime
  >
>;

export const CLOCK_FORMAT = 'h:mm A';

export function getMarketTimes(
  hours: MarketHours | undefined,
  exchange: ExchangeEnum,
): MarketTimes {
  // Hours that aren't loaded give an object without times, so callers must expect each key to be
  // missing.
  if (!hours) return {};
  const timeOf = (utc: string | undefined): MarketTime => {
    const date = getTimezoneDate(utc, exchange);
    return { time: date.isValid() ? date.format(CLOCK_FORMAT) : '', timeInMillies: date.valueOf() };
  };
  return {
    startTime: timeOf(hours.startTimeUTC),
    endTime: timeOf(hours.endTimeUTC),
    preMarketStartTime: timeOf(hours.preMarketHoursStartTimeUTC),
    preMarketEndTime: timeOf(hours.preMarketHoursEndTimeUTC),
    postMarketStartTime: timeOf(hours.afterMarketExtendedHoursStartTimeUTC),
    postMarketEndTime: timeOf(hours.afterMarketExtendedHoursEndTimeUTC),
  };
}
