/*
 * Prepares shares for a ring by dropping unknown and zero ones, sorting from the largest and
 * keeping five.
 */
import { sum } from '@/utils/decimal';

const MOST = 5;

/** The largest shares, then without a name what is missing to 100. */
export function largestShares(
  all: readonly { displayName: string; allocation?: number }[],
): { name?: string; percent: number }[] {
  const largest = all
    .flatMap(({ displayName: name, allocation: percent }) => (percent ? { name, percent } : []))
    .toSorted((one, other) => other.percent - one.percent)
    .slice(0, MOST);
  // Decimal sums keep the remainder exact: 70.1 leaves 29.9, with no floating-point tail.
  const rest = sum([100, ...largest.map(({ percent }) => -percent)]).toNumber();
  return largest.length > 0 && rest > 0 ? [...largest, { percent: rest }] : largest;
}
