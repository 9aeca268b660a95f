import { NO_OF_DECIMAL } from '@/constants/money';
import { type Numeric, sum } from '@/utils/decimal';

import { formatNumberWithCommas, getCurrencySymbol, truncateExactDecimals } from './amounts';

/** Cash, cut to the cent and never raised. Less than a cent, on either side of zero, reads "~US$0.00". */
export function getFormattedBalanceValue(value: Numeric, currency?: string) {
  const amount = sum([value]);
  const size = amount.abs();
  const sign = amount.lt(0) ? '-' : '';
  const prefix = size.gt(0) && size.lt(0.01) ? '~' : sign;
  const digits = formatNumberWithCommas(truncateExactDecimals(size, NO_OF_DECIMAL.WALLET_AMOUNT));
  return `${prefix}${getCurrencySymbol(currency)}${digits}`;
}
