import { randomInt } from 'node:crypto';

import type { World } from '@backend/world';

import { part } from './part';

/** The fixtures' numbers have fewer digits. */
const numbers = part(() => ({ last: randomInt(10_000_000, 90_000_000) }));

/**
 * The id of whatever the fixtures don't name, or its end: no two things share one, and later ones have greater ones.
 * Each world begins somewhere else, so what an app remembers of another one is unknown here instead of something else.
 */
export const newNumber = (world: World): number => (numbers(world).last += 1);
