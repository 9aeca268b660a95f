import { NO_OF_DECIMAL } from '@/constants/money';
import {
  formatNumberWithCommas,
  getCurrencySymbol,
  truncateExactDecimals,
} from '@/localisation/amounts';
import type { Numeric } from '@/utils/decimal';

/** Cut, never rounded up, and with commas. */
const formatValue = (amount: Numeric) =>
  formatNumberWithCommas(truncateExactDecimals(amount, NO_OF_DECIMAL.PORTFOLIO_RETURN));

/** With the currency's sign, and a minus before that. */
export const formatMoney = (amount: Numeric, currency: string) =>
  formatValue(amount).replace(/^-?/, (minus) => `${minus}${getCurrencySymbol(currency)}`);
