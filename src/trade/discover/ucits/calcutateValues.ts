import Big from 'big.js';

import { formatAmountValue, formatNumberWithCommas } from '@/localisation/amounts';
import { UCITS_DURATION } from '@/trade/security/chart/constants';
import { type Numeric, toDecimal } from '@/utils/decimal';

/** What is withheld from the dividends of an American fund. */
const US_TAX_RATE = 0.3;
const UNKNOWN = { dividends: '-', ucitsTax: '-', usTax: '-', taxSaved: '-' };

export type TaxComparison = typeof UNKNOWN;

/** The dividends of an amount over the years, and their tax with either kind of fund. Rate and yield are fractions. */
export function calcutateValues(
  amount: number,
  taxRate: Numeric,
  dividendYield: Numeric,
  prefix = '',
): TaxComparison {
  const rate = toDecimal(taxRate);
  const dividends = toDecimal(dividendYield)?.times(amount).times(UCITS_DURATION);
  if (!rate || !dividends) return UNKNOWN;
  const ucitsTax = dividends.times(rate);
  const usTax = dividends.times(US_TAX_RATE);
  const write = (value: Big, decimals: number) =>
    prefix + formatNumberWithCommas(value.toFixed(decimals, Big.roundHalfUp));
  return {
    dividends: write(dividends, 0),
    ucitsTax: write(ucitsTax, 1),
    usTax: write(usTax, 1),
    taxSaved: prefix + formatAmountValue(usTax.minus(ucitsTax)),
  };
}
