import { NO_OF_DECIMAL } from '@/constants/money';
import { PORTFOLIO_RETURN_DP_COUNT } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { formatNumberWithCommas, truncateExactDecimals } from './amounts';
import { toDecimal } from '@/utils/decimal';

/** Rounded, with so many decimals. */
export const writeAmount = (amount: number, decimals: number) =>
  formatNumberWithCommas(toDecimal(amount)?.toFixed(decimals));

/** The value of a product line. The brokerage cuts what it doesn't show, as it does everywhere else. */
export function formatValue(
  amount: number,
  product: ProductEnum = ProductEnum.ACTIVE_TRADING,
  isZeroShown = false,
): string {
  if (!amount) return isZeroShown ? '0' : '-';
  return product === ProductEnum.ACTIVE_TRADING
    ? formatNumberWithCommas(truncateExactDecimals(amount, NO_OF_DECIMAL.PORTFOLIO_RETURN))
    : writeAmount(amount, PORTFOLIO_RETURN_DP_COUNT);
}
