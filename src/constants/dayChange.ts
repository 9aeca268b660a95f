/** A position and what has been traded of it since the last close, in its own currency. */
export interface DayPosition {
  units: number;
  unitsTillYesterday: number;
  /** Paid for what was added; below 0 for contracts that were sold without being held. */
  addedToday: number;
  /** Received for what was given away; below 0 for such contracts when they are bought back. */
  soldToday: number;
}

/**
 * What a position has brought since the last close, and out of what: what was held then counts at that close, what was
 * added since at its cost. Nothing for what was held without a last close.
 */
export function getDayChange(
  { units, unitsTillYesterday, addedToday, soldToday }: DayPosition,
  price: number,
  lastClose = 0,
  multiplier = 1,
) {
  if (!lastClose && unitsTillYesterday) return undefined;
  const base = unitsTillYesterday * lastClose * multiplier + addedToday;
  return { base, change: units * price * multiplier + soldToday - base };
}
