import { NO_OF_DECIMAL } from '@/constants/money';
import {
  formatNumberWithCommas,
  getCurrencySymbol,
  truncateExactDecimals,
} from '@/localisation/amounts';
import type { OrderEstimate } from '@/store/trade-account/orderThunks';
import { type Numeric, toDecimal } from '@/utils/decimal';

type Funds = Partial<Pick<OrderEstimate, 'estimatedFundsUsed' | 'fxRatesMap'>>;

const money = (amount: Numeric, currency: string) =>
  getCurrencySymbol(currency) +
  formatNumberWithCommas(truncateExactDecimals(amount, NO_OF_DECIMAL.TRADE_VALUE));

/** "S$1,350.00 = US$999.00" for each other currency that an order draws on; without a rate, only what is taken. */
export function getConversionLines(estimate: Funds | undefined, target: string): string[] {
  return Object.entries(estimate?.estimatedFundsUsed ?? {}).flatMap(([source, used]) => {
    const amount = toDecimal(used);
    if (source === target || !amount?.gt(0)) return [];
    const rate = toDecimal(estimate?.fxRatesMap?.[`(${source}, ${target})`]);
    const taken = money(amount, source);
    return rate ? `${taken} = ${money(amount.times(rate), target)}` : taken;
  });
}
