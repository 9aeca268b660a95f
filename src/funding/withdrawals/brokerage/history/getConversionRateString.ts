/*
 * Turns one row of the rate table into a readable line, in the order of the row's entries.
 */
import { NO_OF_DECIMAL } from '@/constants/money';
import { truncateDecimals } from '@/localisation/amounts';
import type { FxRates } from '@/store/trade-account/fxRates';

/** "1 USD = 1.3456 SGD / 7.8 HKD"; nothing for a currency without rates. */
export function getConversionRateString(
  rates: FxRates | undefined,
  baseCurrency: string | null | undefined,
): string {
  const row = baseCurrency ? rates?.[baseCurrency] : undefined;
  if (!row) return '';
  // Rates are cut and not rounded, so 7.79999 reads 7.7999. A row that holds just the base itself
  // leaves "1 SGD = ".
  const others = Object.entries(row)
    .filter(([currency]) => currency !== baseCurrency)
    .map(([currency, rate]) => `${truncateDecimals(rate, NO_OF_DECIMAL.FX_RATE)} ${currency}`);
  return `1 ${baseCurrency} = ${others.join(' / ')}`;
}
