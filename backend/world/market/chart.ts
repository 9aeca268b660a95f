import type { World } from '@backend/world';

import { calendar, DAY, dayIn, dayWithDate, HOUR, type Session } from './hours';
import { closeOf, priceRange, type Range, securityQuote } from './prices';
import { has, type Security } from './securities';

export interface Point {
  time: number;
  price: number;
}

const MAX_POINTS = 250;
const FIVE_MINUTES = HOUR / 12;

export const durations = [
  'ONE_DAY',
  'ONE_DAY_PRE_POST',
  'ONE_WEEK',
  'ONE_MONTH',
  'THREE_MONTHS',
  'YEAR_TO_DATE',
  'ONE_YEAR',
  'FIVE_YEARS',
] as const;
export type ChartDuration = (typeof durations)[number];

const months: Partial<Record<ChartDuration, number>> = {
  ONE_MONTH: 1,
  THREE_MONTHS: 3,
  ONE_YEAR: 12,
  FIVE_YEARS: 60,
};

/** Leaves out as many as needed, evenly, but never the first or the last. */
function thinned(points: Point[]): Point[] {
  const last = points.length - 1;
  const every = Math.ceil(last / (MAX_POINTS - 2));
  return every > 1
    ? points.filter((_, index) => index === 0 || (last - index) % every === 0)
    : points;
}

function times(from: number, to: number, step: number): number[] {
  const count = Math.max(0, Math.floor((to - from) / step) + 1);
  return Array.from({ length: count }, (_, index) => from + index * step);
}

/** The first day of a chart of so many months, or since New Year, counted since 1970. */
function firstDay({ since }: Security, today: number, back: number | undefined): number {
  const date = new Date(today * DAY);
  const [year, month, day] = [date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()];
  const first = back ? dayWithDate(year, month - back, day) : dayWithDate(year, 0, 1);
  return Math.max(first, since ? dayWithDate(since, 0, 1) : first);
}

/** What a chart of so many months begins with. */
export function firstPrice(world: World, security: Security, back: number): number {
  const { plan, after, isHoliday, zone } = calendar(world, security.country);
  const day = firstDay(security, dayIn(zone, world.clock.now()), back);
  return closeOf(world, security.id, isHoliday(day) ? after(plan(day)) : plan(day));
}

/** Before and after the hours of the last day on which there was such trade. */
function outsideHours(world: World, { id, country }: Security, now: number): Point[] {
  const { at, after } = calendar(world, country);
  const following = after(at(now));
  const { early, open, close, late } = now < following.early ? at(now) : following;
  return [
    ...times(early, Math.min(now, open - 1), FIVE_MINUTES),
    ...times(close, Math.min(now, late), FIVE_MINUTES),
  ].flatMap((time) => {
    const price = securityQuote(world, id, time).outside?.price;
    return price === undefined ? [] : { time, price };
  });
}

/** Closing prices since a day, counted since 1970; that of a day still going on isn't known. */
export function closes(world: World, { id, country }: Security, day: number): Point[] {
  const now = world.clock.now();
  return calendar(world, country)
    .since(day, now)
    .filter(({ close }) => close <= now)
    .map((session) => ({ time: session.close, price: closeOf(world, id, session) }));
}

/** What a security cost over a while, oldest first, up to its price now. */
export function chart(world: World, security: Security, duration: ChartDuration): Point[] {
  const now = world.clock.now();
  if (duration === 'ONE_DAY_PRE_POST') return outsideHours(world, security, now);

  const { at, since, zone } = calendar(world, security.country);
  const today = dayIn(zone, now);
  if (duration === 'YEAR_TO_DATE') {
    const isNewYear = at(now).day < firstDay(security, today, months[duration]);
    if (isNewYear || has(security, 'NO_YEAR_TO_DATE')) return [];
  }
  const within = (step: number) => (session: Session) =>
    times(session.open, Math.min(now, session.close), step).map((time) => ({
      time,
      price: securityQuote(world, security.id, time).price,
    }));
  const points =
    duration === 'ONE_DAY'
      ? within(FIVE_MINUTES)(at(now))
      : duration === 'ONE_WEEK'
        ? since(today - 6, now).flatMap(within(HOUR / 2))
        : closes(world, security, firstDay(security, today, months[duration]));
  const { time, price } = securityQuote(world, security.id);
  return thinned([...points.filter((point) => point.time < time), { time, price }]);
}

/** Of today so far, or of the last day with trade. */
export function dayRange(world: World, { id, country }: Security): Range {
  return priceRange(world, id, calendar(world, country).at(world.clock.now()).open);
}

/** Of all that the charts of twelve months show: days that are long past with their close only. */
export function yearRange(world: World, security: Security): Range {
  const now = world.clock.now();
  const { low, high } = priceRange(world, security.id, now - 7 * DAY);
  const year = closes(world, security, firstDay(security, Math.floor(now / DAY), 12));
  const prices = year.map(({ price }) => price);
  return { low: Math.min(low, ...prices), high: Math.max(high, ...prices) };
}
