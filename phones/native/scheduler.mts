/*
 * Runs React's tasks one by one through the device's `later`; the priority is only remembered, not
 * used for sorting. A task that answers a function continues with it in another turn.
 */
import type { Device } from '../device.mts';

/** Answers what is left to do, if anything. */
type Task = (isLate: boolean) => unknown;

const NORMAL = 3;

/** Takes turns between what React has to draw and what happens meanwhile. */
export function createScheduler({ later }: Device) {
  let current = NORMAL;
  const schedule = (priority: number, task: Task) => {
    const entry: { task?: Task } = { task };
    const run = () => {
      current = priority;
      // Cancelling removes the task from the entry but leaves the queued turn, which then finds
      // nothing and ends.
      const rest = entry.task?.(false);
      current = NORMAL;
      if (typeof rest !== 'function') return;
      // The same entry takes the rest, so whoever holds it can still cancel.
      entry.task = rest as Task;
      later(run);
    };
    later(run);
    return entry;
  };
  return {
    unstable_scheduleCallback: schedule,
    unstable_cancelCallback: (entry: { task?: Task }) => {
      delete entry.task;
    },
    // Tasks aren't asked to pause, so React can work through what it has.
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => current,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: NORMAL,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
