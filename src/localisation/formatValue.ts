import { PORTFOLIO_RETURN_DP_COUNT } from '@/constants/portfolios';
import { toDecimal } from '@/utils/decimal';

import { formatNumberWithCommas } from './amounts';

/** Rounded, with so many decimals. */
export const writeAmount = (amount: number, decimals: number) =>
  formatNumberWithCommas(toDecimal(amount)?.toFixed(decimals));

/** The value of a product line. */
export function formatValue(amount: number, isZeroShown = false): string {
  if (!amount) return isZeroShown ? '0' : '-';
  return writeAmount(amount, PORTFOLIO_RETURN_DP_COUNT);
}
