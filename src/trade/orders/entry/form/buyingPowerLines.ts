import { type AssetClass, DERIVATIVE } from '@/constants/trade';
import type { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { CashBalance } from '@/store/trade-account/slice';
import { toDecimal } from '@/utils/decimal';

type Texts = ReturnType<typeof useActTranslations>['buying_power_modal'];

export interface BuyingPowerOrder {
  /** The one that the security is traded in. */
  currency: string;
  stockCountry?: string;
  assetClass?: AssetClass;
}

/** Cash that has to be converted for an order must have settled. */
const countsSettledOnly = (lineCurrency: string, { currency, stockCountry }: BuyingPowerOrder) =>
  Boolean(stockCountry) && lineCurrency !== currency;

/** Says which cash of a currency counts for the order. */
export function getBuyingPowerDetail(currency: string, order: BuyingPowerOrder, texts: Texts) {
  const kind = order.assetClass === DERIVATIVE ? 'derivative_' : '';
  const cash = countsSettledOnly(currency, order) ? 'settled_only' : 'settled_and_unsettled';
  return interpolate(texts[`${kind}${cash}_text`], { currency });
}

/** The order's own currency, then each other one that has cash to give. */
export const getBuyingPowerLines = (cash: CashBalance, order: BuyingPowerOrder) =>
  [...new Set([order.currency, ...Object.keys(cash.totalCashBalanceSplit)])]
    .map((currency) => {
      const split = countsSettledOnly(currency, order)
        ? cash.withdrawableBalanceSplit
        : cash.totalCashBalanceSplit;
      return { currency, amount: split[currency] ?? '0' };
    })
    .filter(({ currency, amount }) => currency === order.currency || toDecimal(amount)?.gt(0));
