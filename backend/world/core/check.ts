import type { World } from '@backend/world';

/** Says what is wrong in a world, in a sentence each. */
type Check = (world: World) => string[];

const checks: Check[] = [];

/** For the module that keeps something: what must hold of it whatever happens. */
export const mustHold = (check: Check) => void checks.push(check);

/** Tests do this after every flow. */
export function checkWorld(world: World): void {
  const problems = checks.flatMap((check) => check(world));
  if (problems.length > 0) throw new Error(problems.join('\n'));
}
