import { type Clock, createClock } from './core/clock';
import { createJobs, type Jobs } from './core/jobs';
import type { Message } from './customer/outbox';

export interface WorldOptions {
  /** Another number, another market. */
  seed: number;
  /** The instant at which the world begins, such as "2026-03-04T15:00:00Z"; else the computer's. */
  now: string | undefined;
  /** The clock goes on by itself. */
  running: boolean;
  /** Markets that never close, or with their true hours and holidays. */
  hours: 'always' | 'real';
  /** Password of every demo account. */
  password: string;
  /** One-time code that is always accepted. */
  code: string;
  /** Where this backend is reached, for links in messages. A request's own address is its sender's word. */
  address: string;
  /** Where the app is opened in a browser. */
  appAddress: string;
  /** Sees each mail, SMS, call and push that goes out. */
  deliver?: (message: Message) => void;
}

/** Everything that the backend knows hangs on this; see `part` for how. */
export interface World extends Readonly<Omit<WorldOptions, 'now' | 'running'>> {
  /** When it began. */
  readonly start: number;
  readonly clock: Clock;
  readonly jobs: Jobs;
}

export function createWorld({ now, running, ...settings }: WorldOptions): World {
  const start = now === undefined ? Date.now() : Date.parse(now);
  if (Number.isNaN(start)) throw new Error(`"${now}" is no time`);
  const clock = createClock({ start, running });
  const jobs = createJobs(clock);
  clock.watch(jobs.runDue);
  return { ...settings, start, clock, jobs };
}
