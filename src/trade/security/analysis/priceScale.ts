/** The share of the scale that is left free at each end, for a price outside the analysts' range. */
export const SCALE_MARGIN = 0.08;

/** Where a price stands on the scale, from 0 to 1. One far outside stays at the end. */
export function placeOnScale(price: number, low: number, high: number): number {
  const inRange = high > low ? (price - low) / (high - low) : 0.5 + Math.sign(price - low);
  return Math.min(1, Math.max(0, SCALE_MARGIN + inRange * (1 - 2 * SCALE_MARGIN)));
}
