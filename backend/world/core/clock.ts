import dayjs, { type ManipulateType } from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { runApart } from './apart';

dayjs.extend(utc);

/** The time of a world. It only moves forwards. */
export interface Clock {
  /** Milliseconds since 1970. */
  now: () => number;
  /** To an instant: milliseconds or "2026-03-05T02:00:00Z". Due jobs run on the way. */
  set: (time: number | string) => void;
  /** By "90 seconds", "2 days", "1 month". Due jobs run on the way. */
  advance: (duration: string) => void;
  /** Calls back after each move, and each second of a running clock. Returns how to end it. */
  watch: (listener: () => void) => () => void;
  /** Tells the watchers that time has passed. */
  tick: () => void;
  /** Shows `run` the given instant as now. */
  during: (time: number, run: () => void) => void;
}

interface Options {
  /** When the world begins. */
  start: number;
  /** Goes on with the computer's clock; else it stands still until it is moved. */
  running: boolean;
}

export function createClock({ start, running }: Options): Clock {
  const begun = Date.now();
  const watchers = new Set<() => void>();
  let shift = 0;
  let shown: number | undefined;

  const now = () => shown ?? start + shift + (running ? Date.now() - begun : 0);
  const tick = () => watchers.forEach(runApart);
  const set = (time: number | string) => {
    const ahead = (typeof time === 'number' ? time : Date.parse(time)) - now();
    if (!(ahead >= 0)) throw new Error(`The clock can't be set to ${time}`);
    shift += ahead;
    tick();
  };

  return {
    now,
    set,
    tick,
    advance: (duration) => {
      const [count, unit] = duration.split(' ');
      // Where the computer stands, a day may have 23 hours.
      const then = dayjs.utc(now()).add(Number(count), unit as ManipulateType);
      set(then.valueOf());
    },
    watch: (listener) => {
      // A function of its own, so that the same listener may watch twice.
      const watcher = () => listener();
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
    during: (time, run) => {
      const before = shown;
      shown = time;
      try {
        run();
      } finally {
        shown = before;
      }
    },
  };
}
