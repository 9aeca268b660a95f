import type { ExchangeEnum } from '@/constants/trade';
import type { MarketHours } from '@/store/trade-account/slice';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** In hours of the market's own day: 9.5 = half past nine. */
interface Hours {
  zone: string;
  open: number;
  close: number;
  /** Where shares also change hands before and after: from when, until when. */
  early?: number;
  late?: number;
}

const roundTheClock: Hours = { zone: 'UTC', open: 0, close: 24 };
const hoursOf: Record<ExchangeEnum, Hours> = {
  US: { zone: 'America/New_York', open: 9.5, close: 16, early: 4, late: 20 },
  SG: { zone: 'Asia/Singapore', open: 9, close: 17 },
  HK: { zone: 'Asia/Hong_Kong', open: 9.5, close: 16 },
  AU: { zone: 'Australia/Sydney', open: 10, close: 16 },
  UCITS: { zone: 'Europe/London', open: 8, close: 16.5 },
  CRYPTO: roundTheClock,
};

const clocks = new Map<string, Intl.DateTimeFormat>();

/** Instants of a day in a zone, by the hour. Days are counted since 1970. */
export function hoursIn(zone: string, day: number): (hour: number) => number {
  let clock = clocks.get(zone);
  if (!clock) {
    clock = new Intl.DateTimeFormat('en', { timeZone: zone, hour: 'numeric', hourCycle: 'h23' });
    clocks.set(zone, clock);
  }
  // Clocks change in the night to Sunday, so noon speaks for all of a trading day.
  const ahead = Number(clock.format(day * DAY + 12 * HOUR)) - 12;
  return (hour) => day * DAY + (hour - ahead) * HOUR;
}

/** The day that an instant belongs to in a zone. */
export function dayIn(zone: string, time: number): number {
  const day = Math.floor(time / DAY) + 1;
  return [day, day - 1].find((one) => hoursIn(zone, one)(0) <= time) ?? day - 2;
}

/** "2026-03-04T16:00:00", as the clocks of a zone show it. */
export function localTime(zone: string, time: number): string {
  const day = dayIn(zone, time);
  return new Date(day * DAY + time - hoursIn(zone, day)(0)).toISOString().slice(0, 19);
}

/** "2026-03-04" */
export const dateOf = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);

const readable = new Intl.DateTimeFormat('en-GB', { dateStyle: 'medium', timeZone: 'UTC' });
/** "5 Sep 2026": British English alone has a month of four letters. */
export const writeDay = (day: number) => readable.format(day * DAY).replace('Sept', 'Sep');

/** The day with this date, or the month's last where it has no such date. */
export function dayWithDate(year: number, month: number, date: number): number {
  const last = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return Date.UTC(year, month, Math.min(date, last)) / DAY;
}

/** A market's day of trade. */
export interface Session {
  /** Two neighbours differ by one, or by more around a holiday. */
  number: number;
  /** Since 1970. */
  day: number;
  open: number;
  close: number;
  /** Trade before and after hours; the same as `open` and `close` where there is none. */
  early: number;
  late: number;
}

interface Calendar {
  /** The session that is on, else the last one. */
  at: (time: number) => Session;
  before: (session: Session) => Session;
  after: (session: Session) => Session;
  /** All from a day on that have opened by an instant. */
  since: (day: number, time: number) => Session[];
  /** The hours of any day, also of one without trade. */
  plan: (day: number) => Session;
  isHoliday: (day: number) => boolean;
  /** Makes one more day a holiday. */
  close: (day: number) => void;
  /** On how many days of a year there is trade. */
  days: number;
  zone: string;
}

const modulo = (value: number, by: number) => ((value % by) + by) % by;

/** Weekdays counted since Monday, 5 January 1970; a weekend has the number of its Friday. */
export const weekdays = {
  number: (day: number) => Math.floor((day - 4) / 7) * 5 + Math.min(modulo(day - 4, 7), 4),
  day: (number: number) => Math.floor(number / 5) * 7 + modulo(number, 5) + 4,
};

/** Neither a weekend nor one of the two holidays that every region keeps. */
export const isWorkingDay = (day: number) =>
  weekdays.day(weekdays.number(day)) === day &&
  !/-(01-01|12-25)T/.test(new Date(day * DAY).toISOString());

function createCalendar(hours: Hours): Calendar {
  const { zone, open, close, early = open, late = close } = hours;
  const always = hours === roundTheClock;

  const declared = new Set<number>();
  const isHoliday = (day: number) => declared.has(day) || (!always && !isWorkingDay(day));
  const plan = (day: number): Session => {
    const at = hoursIn(zone, day);
    return {
      number: always ? day : weekdays.number(day),
      day,
      open: at(open),
      close: at(close),
      early: at(early),
      late: at(late),
    };
  };
  const next = (from: number, step: 1 | -1): Session => {
    let day = from + step;
    while (isHoliday(day)) day += step;
    return plan(day);
  };

  // Nearly every question is about now.
  let last: { session: Session; until: number } | undefined;
  const at = (time: number): Session => {
    if (last && last.session.open <= time && time < last.until) return last.session;
    // East of Greenwich the day may have begun before.
    let session = next(Math.floor((time + 14 * HOUR) / DAY) + 1, -1);
    while (session.open > time) session = next(session.day, -1);
    last = { session, until: next(session.day, 1).open };
    return session;
  };

  return {
    at,
    before: ({ day }) => next(day, -1),
    after: ({ day }) => next(day, 1),
    since: (day, time) => {
      const sessions: Session[] = [];
      for (let session = at(time); session.day >= day; session = next(session.day, -1))
        sessions.unshift(session);
      return sessions;
    },
    plan,
    isHoliday,
    close: (day) => {
      declared.add(day);
      last = undefined;
    },
    days: always ? 365 : 261,
    zone,
  };
}

const calendars = part((world) => {
  const made = new Map<ExchangeEnum, Calendar>();
  return (exchange: ExchangeEnum) => {
    let calendar = made.get(exchange);
    if (!calendar) {
      calendar = createCalendar(world.hours === 'always' ? roundTheClock : hoursOf[exchange]);
      made.set(exchange, calendar);
    }
    return calendar;
  };
});
export const calendar = (world: World, exchange: ExchangeEnum) => calendars(world)(exchange);

export const isOpen = (world: World, exchange: ExchangeEnum, time = world.clock.now()) =>
  time < calendar(world, exchange).at(time).close;

/** When an order can be filled: at once, or when the market opens again. */
export function nextTrade(world: World, exchange: ExchangeEnum, time = world.clock.now()): number {
  const { at, after } = calendar(world, exchange);
  return isOpen(world, exchange, time) ? time : after(at(time)).open;
}

/** Orders for funds are collected until 14:00 and filled together at 15:00, London time. */
export function fundCycle(world: World, time = world.clock.now()) {
  const { at, after, zone } = calendar(world, 'UCITS');
  const cycle = ({ day }: Session) => {
    const hour = hoursIn(zone, day);
    return { scheduled: hour(14), executed: hour(15) };
  };
  const session = at(time);
  const today = cycle(session);
  return time < today.scheduled ? today : cycle(after(session));
}

/** The day whose closing comes next, with trade or without. */
function comingDay({ plan }: Calendar, time: number): number {
  let day = Math.floor(time / DAY) - 1;
  while (plan(day).close <= time) day += 1;
  return day;
}

/** No trade today or, where today's is over, tomorrow. */
export function declareHoliday(world: World, exchange: ExchangeEnum): void {
  const days = calendar(world, exchange);
  days.close(comingDay(days, world.clock.now()));
}

const utc = (time: number) => new Date(time).toISOString().replace('.000Z', 'Z');

/**
 * Of the day whose closing comes next. The app asks once a UTC day, often hours before the market
 * opens, and goes by the answer until midnight.
 */
export function marketHours(
  world: World,
  exchange: ExchangeEnum,
  time = world.clock.now(),
): MarketHours {
  const { plan, isHoliday } = calendar(world, exchange);
  const day = comingDay(calendar(world, exchange), time);
  const { open, close, early, late } = plan(day);

  const session = { startTimeUTC: utc(open), endTimeUTC: utc(close) };
  // What isn't listed may be sent at any time and waits for the market.
  const wholeUnits = { MARKET_SHARE: session };
  const sellsWait = exchange === 'SG' || exchange === 'AU' ? wholeUnits : {};
  const { scheduled, executed } = fundCycle(world, time);
  return {
    isHoliday: isHoliday(day),
    ...session,
    ...(early < open && {
      preMarketHoursStartTimeUTC: utc(early),
      preMarketHoursEndTimeUTC: utc(open),
      afterMarketExtendedHoursStartTimeUTC: utc(close),
      afterMarketExtendedHoursEndTimeUTC: utc(late),
    }),
    orderSideAndTypeToAllowedTimeRangeMap: {
      BUY: { ...wholeUnits, STOP: session },
      SELL: { ...sellsWait, STOP: session },
    },
    ...(exchange === 'UCITS' && {
      exchangeMetadata: {
        orderScheduledTimeUTC: utc(scheduled),
        orderExecutionTimeUTC: utc(executed),
      },
    }),
  };
}
