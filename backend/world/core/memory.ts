import type { World } from '@backend/world';

import { part } from './part';

const NEWEST = 1000;

/** For a list that only tells what has happened lately: the oldest make room. */
export function addNewest<Item>(list: Item[], item: Item): void {
  list.push(item);
  if (list.length > NEWEST) list.shift();
}

/**
 * A table like those of `part`, for what each request may add to. It forgets after some milliseconds:
 * `const quotes = shortLived<Quote>(durations.conversionQuote)`, then `quotes(world).get(id)`.
 */
export function shortLived<Value>(life: number) {
  const entries = part(() => new Map<string, { value: Value; time: number }>());
  return (world: World) => {
    const all = entries(world);
    const now = world.clock.now();
    // The oldest stand first.
    for (const [key, { time }] of all) {
      if (time + life >= now) break;
      all.delete(key);
    }
    return {
      get: (key: string) => all.get(key)?.value,
      set: (key: string, value: Value) => {
        all.delete(key);
        all.set(key, { value, time: now });
      },
      delete: (key: string) => void all.delete(key),
    };
  };
}
