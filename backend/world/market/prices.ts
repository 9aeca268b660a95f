import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';

import { calendar, type Session } from './hours';
import { tradedUntil } from './restrictions';
import { findSecurity, type Security, toStep } from './securities';
import { createBridge, createWalk, KNOT, type Path, seedOf } from './walk';

export interface Quote {
  /** Of market hours: outside them the last one. */
  price: number;
  time: number;
  /** What the day's change is measured against. */
  lastClose: number;
  lastCloseTime: number;
  /** The latest price before or after hours, until the market opens. */
  outside?: { price: number; time: number };
}

export interface Range {
  low: number;
  high: number;
}

const wholeSecond = (time: number) => Math.floor(time / 1000) * 1000;

/** From this instant on the price is so many times what it would have been. */
interface Jump {
  time: number;
  factor: number;
}

/** How a security moves through a session. */
interface Course {
  session: Session;
  previous: Session;
  following: Session;
  day: Path;
  /** From the close to the next opening, where there is trade outside market hours. */
  night?: Path;
}

/** All prices of one security: each follows from the instant alone. */
function createSeries(world: World, security: Security) {
  const { id, country, price: start, swing } = security;
  const { at, before, after, days } = calendar(world, country);
  const seed = seedOf(world.seed, security.tracks ?? id);
  const yearly = swing / 100;
  const daily = yearly / Math.sqrt(days);
  const flutter = daily / 50;
  // Who bears more risk is paid more.
  const walk = createWalk(seed, { growth: 0.03 + yearly / 5, swing: yearly, days });
  const first = at(world.start).number;
  const closing = ({ number }: Session) => start * Math.exp(walk(number - first));

  const makeCourse = (session: Session): Course => {
    const previous = before(session);
    return {
      session,
      previous,
      following: after(session),
      day: createBridge(seedOf(seed, session.number, 1), {
        from: closing(previous),
        to: closing(session),
        length: session.close - session.open,
        swing: daily,
        flutter,
      }),
    };
  };
  let course: Course | undefined;
  const courseAt = (time: number) => {
    const session = at(time);
    if (course?.session.number !== session.number) course = makeCourse(session);
    return course;
  };

  const jumps: Jump[] = [];
  const moved = (price: number, time: number) =>
    jumps.reduce((now, jump) => (jump.time <= time ? now * jump.factor : now), price);
  const allowed = (price: number, time: number) => toStep(country, moved(price, time));

  const regular = (time: number) => {
    const { session, day } = courseAt(time);
    return day(Math.min(time, session.close) - session.open);
  };
  const outside = (time: number) => {
    const current = courseAt(time);
    const { session, following } = current;
    const evening = session.late - session.close;
    if (time < session.close || evening === 0) return undefined;
    current.night ??= createBridge(seedOf(seed, session.number, 2), {
      from: closing(session),
      to: closing(session),
      length: evening + following.open - following.early,
      swing: daily / 3,
      flutter,
    });
    const late = Math.min(time, session.late);
    const early = Math.max(time - following.early, 0);
    return {
      price: allowed(current.night(late - session.close + early), time),
      time: early ? time : late,
    };
  };

  const quoteAt = (time: number): Quote => {
    const { session, previous } = courseAt(time);
    const set = jumps.filter((jump) => jump.time <= time);
    return {
      price: allowed(regular(time), time),
      // The app drops a price that isn't newer, also when a test sets it and time stands still.
      time: Math.max(Math.min(time, session.close), set.at(-1)?.time ?? 0) + set.length,
      lastClose: allowed(closing(previous), previous.close),
      lastCloseTime: previous.close,
      outside: outside(time),
    };
  };

  let latest: { second: number; quote: Quote } | undefined;
  return {
    /** Asked for all securities at once and many times a second, always for now. */
    quote: (time: number): Quote => {
      const second = wholeSecond(tradedUntil(world, id, time));
      if (latest?.second !== second) latest = { second, quote: quoteAt(second) };
      return latest.quote;
    },
    close: (session: Session, until: number) => {
      const time = tradedUntil(world, id, until);
      return time < session.close
        ? quoteAt(wholeSecond(time)).price
        : allowed(closing(session), time);
    },
    /** From one whole second to another. */
    range: (from: number, to: number): Range => {
      const priceAt = (instant: number) => {
        const time = tradedUntil(world, id, instant);
        return moved(regular(time), time);
      };
      const stops = [from];
      for (let time = from - (from % KNOT) + KNOT; time < to; time += KNOT) stops.push(time);
      stops.push(to);
      const prices = stops.map(priceAt);
      let low = Math.min(...prices);
      let high = Math.max(...prices);

      // Between two stops only a flutter can lead further, or somebody who sets the price.
      for (const [index, stop] of stops.entries()) {
        const next = stops[index + 1] ?? stop;
        const ends = prices.slice(index, index + 2);
        const isFar =
          Math.max(...ends) * (1 + flutter) < high && Math.min(...ends) * (1 - flutter) > low;
        const isSet = jumps.some(({ time }) => time > stop && time <= next);
        if (!isSet && (isFar || stop >= at(stop).close)) continue;
        for (let time = stop + 1000; time < next; time += 1000) {
          const price = priceAt(time);
          low = Math.min(low, price);
          high = Math.max(high, price);
        }
      }
      return { low: toStep(country, low), high: toStep(country, high) };
    },
    set: (price: number) => {
      const time = wholeSecond(world.clock.now());
      jumps.push({ time, factor: price / moved(regular(time), time) });
      latest = undefined;
    },
  };
}

const allSeries = part(() => new Map<string, ReturnType<typeof createSeries>>());

function seriesOf(world: World, id: string) {
  const made = allSeries(world).get(id);
  if (made) return made;
  const security = findSecurity(id);
  if (!security) throw new Refusal(0, `There is no security "${id}".`);
  const series = createSeries(world, security);
  allSeries(world).set(id, series);
  return series;
}

/** Of a listed security, now or at any other instant. `quotes.ts` also knows option contracts. */
export const securityQuote = (world: World, id: string, time = world.clock.now()) =>
  seriesOf(world, id).quote(time);

/** What a session closed with. Until a later instant somebody may have set another price. */
export const closeOf = (world: World, id: string, session: Session, until = session.close) =>
  seriesOf(world, id).close(session, until);

/** Lowest and highest price of market hours in a stretch of time, both ends included. */
export const priceRange = (world: World, id: string, from: number, to = world.clock.now()) =>
  seriesOf(world, id).range(wholeSecond(from), wholeSecond(to));

/** A sudden move: everything after this instant starts from it. */
export const setPrice = (world: World, id: string, price: number) => {
  seriesOf(world, id).set(price);
  world.clock.tick();
};
