import type { World } from '@backend/world';
import { HOUR } from '@backend/world/market/hours';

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
