import { formatAmountValue, get2PlaceDecimalNumber } from '@/localisation/amounts';

const UNITS = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
] as const;

/** "-US$3.62B" from a million on; smaller numbers in full. */
export function formatLargeNumber(value: number, currencySymbol = ''): string {
  const size = Math.abs(value);
  // What would be written as a thousand of one unit is one of the next.
  const [unit, letter] = UNITS.find(
    ([one]) => get2PlaceDecimalNumber((size / one) * 1000) >= 1000,
  ) ?? [1, ''];
  return `${value < 0 ? '-' : ''}${currencySymbol}${formatAmountValue(size / unit)}${letter}`;
}
