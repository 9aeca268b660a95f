import type { World } from '@backend/world';
import { DAY, HOUR } from '@backend/world/market/hours';

/**
 * Runs at the beginning of a day of each month from now on, Singapore and Hong Kong time, until it
 * answers false.
 */
export function everyMonth(world: World, date: number, run: () => boolean): void {
  let goesOn = true;
  const planNext = () => {
    const local = new Date(world.clock.now() + 8 * HOUR);
    const isLater = local.getUTCDate() < date;
    const month = local.getUTCMonth() + (isLater ? 0 : 1);
    const time = Date.UTC(local.getUTCFullYear(), month, date) - 8 * HOUR;
    world.jobs.at(time, () => {
      if (!goesOn) return;
      planNext();
      goesOn = run();
    });
  };
  planNext();
}

/** Runs at an instant, and at the same time of each day after it, until it answers false. */
export function everyDay(world: World, first: number, run: () => boolean): void {
  let goesOn = true;
  const plan = (time: number) =>
    world.jobs.at(time, () => {
      if (!goesOn) return;
      plan(time + DAY);
      goesOn = run();
    });
  plan(first);
}
