import { runApart } from './apart';
import type { Clock } from './clock';

interface Job {
  time: number;
  run: () => void;
}

export interface Jobs {
  /** Plans what happens at an instant. It sees that instant as now, however late it runs. */
  at: (time: number, run: () => void) => void;
  /**
   * Runs what is due, in order of time, with all that these jobs plan themselves. One that fails
   * stops no other, so a job that repeats plans its next run before it does anything else.
   */
  runDue: () => void;
}

export function createJobs(clock: Clock): Jobs {
  const waiting: Job[] = [];
  return {
    at: (time, run) => {
      const later = waiting.findIndex((job) => job.time > time);
      waiting.splice(later < 0 ? waiting.length : later, 0, { time, run });
    },
    runDue: () => {
      const now = clock.now();
      for (let job = waiting[0]; job && job.time <= now; job = waiting[0]) {
        waiting.shift();
        const { time, run } = job;
        runApart(() => clock.during(time, run));
      }
    },
  };
}
