import type { CustomBasketOrderRequest } from '@/store/trade-account/orderThunks';
import type { BasketSecurity } from '@/trade/orders/entry/form/orderForm';
import { getLinkedEntityName } from '@/trade/orders/rules/requestBodies';
import { toPlainAmount } from '@/utils/decimal';

/** For the estimate of a ready-made or saved basket and for placing it. */
export const getBasketRequest = ({ identifier = '' }: BasketSecurity, value: string) => ({
  basketIdentifier: identifier,
  value: toPlainAmount(value),
});

/** The brokerage doesn't know a custom basket, so the request says what is in it. */
export const getCustomBasketRequest = (
  { country, composition = [], collectionType, name }: BasketSecurity,
  value: string,
): CustomBasketOrderRequest => ({
  value: toPlainAmount(value),
  exchange: country,
  composition: composition.map(({ percentage, ticker, exchange }) => ({
    percentage,
    ticker: { symbol: ticker, country: exchange },
  })),
  linkedEntityName: getLinkedEntityName(collectionType, name),
});
