import { random } from '@backend/world/core/random';

/** Of a price, both yearly, 0.07 = 7 %. */
export interface Pace {
  growth: number;
  swing: number;
  /** On how many days of a year it moves. */
  days: number;
}

export const seedOf = (...names: Parameters<typeof random>) =>
  Math.floor(random(...names) * 2 ** 32);

/** Evenly spread around 0, with a standard deviation of 1. */
const chance = (seed: number, name: number) => (random(seed, name) - 0.5) * Math.sqrt(12);

/**
 * The logarithm of a price day by day. It is 0 on day 0 and found from there, in both directions
 * and as far as anybody asks.
 */
export function createWalk(seed: number, { growth, swing, days }: Pace): (day: number) => number {
  const later = [0];
  const earlier = [0];
  const move = (day: number) => growth / days + (swing / Math.sqrt(days)) * chance(seed, day);
  return (day) => {
    const side = day < 0 ? earlier : later;
    const distance = Math.abs(day);
    for (let next = side.length; next <= distance; next += 1)
      side.push((side[next - 1] ?? 0) + (day < 0 ? -move(1 - next) : move(next)));
    return side[distance] ?? 0;
  };
}

/** Markets open and close at multiples of it. */
export const KNOT = 300_000;

/** What a price does between two known ones, by the milliseconds since the first. */
export type Path = (elapsed: number) => number;

interface Bridge {
  from: number;
  to: number;
  /** Milliseconds from one to the other. */
  length: number;
  /** How far the price strays on the way. */
  swing: number;
  /** How far it leaves the straight line between two knots at most, as part of the price. */
  flutter: number;
}

/** A knot every five minutes, and a new value each second. */
export function createBridge(seed: number, { from, to, length, swing, flutter }: Bridge): Path {
  const count = length / KNOT;
  const stride = swing * Math.sqrt(12 / count);
  const strayed = new Float64Array(count + 1);
  // A whole way needs hundreds of numbers at once, so each follows from the one before.
  let state = seed;
  for (let knot = 1; knot <= count; knot += 1) {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    strayed[knot] = (strayed[knot - 1] ?? 0) + stride * (state / 2 ** 32 - 0.5);
  }
  const climb = (Math.log(to / from) - (strayed[count] ?? 0)) / count;
  const knots = strayed.map((stray, knot) => from * Math.exp(stray + climb * knot));

  return (elapsed) => {
    const knot = Math.floor(elapsed / KNOT);
    const last = knots[knot] ?? to;
    const way = elapsed / KNOT - knot;
    if (way === 0) return last;
    const straight = last + ((knots[knot + 1] ?? to) - last) * way;
    return straight * (1 + flutter * (2 * random(seed, elapsed / 1000) - 1));
  };
}
