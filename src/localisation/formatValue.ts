import { formatAmountValue } from './amounts';

/** The value of a product line. */
export function formatValue(amount: number, isZeroShown = false): string {
  if (!amount) return isZeroShown ? '0' : '-';
  return formatAmountValue(amount);
}
