import type { StockCurrencyEnum } from '@/constants/trade';
import { sum, toDecimal } from '@/utils/decimal';

type Split = Readonly<Record<string, string>>;

/** The currencies that hold cash, and always the one that the customer counts in. */
export const getBalanceParts = (
  currencies: readonly StockCurrencyEnum[],
  total: Split,
  settled: Split,
  reportingCurrency: string,
) =>
  currencies
    .filter(
      (currency) => currency === reportingCurrency || !(toDecimal(total[currency])?.eq(0) ?? true),
    )
    .map((currency) => {
      const all = toDecimal(total[currency]) ?? sum([]);
      const free = toDecimal(settled[currency]) ?? sum([]);
      return {
        currency,
        total: all.toFixed(2),
        settled: free.toFixed(2),
        unsettled: all.minus(free).toFixed(2),
      };
    });
