import { part } from '@backend/world/core/part';

interface Announced {
  /** Told once in a pop-up when the home opens. */
  news: Set<string>;
  /** Floats over the home until it is closed. */
  banner: Set<string>;
}

/** Ids of the customers who are told something. Most of the time nobody is. */
export const announced = part((): Announced => ({ news: new Set(), banner: new Set() }));
