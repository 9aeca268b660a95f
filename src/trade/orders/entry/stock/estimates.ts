import Big from 'big.js';

import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { CRYPTO, ExchangeEnum } from '@/constants/trade';
import type { OrderFormValues } from '@/trade/orders/entry/form/orderForm';
import { hasLimitPrice, hasQuantity } from '@/trade/orders/rules/orderTypeGroups';
import { product, toDecimal } from '@/utils/decimal';

import type { StockOrder } from './stockOrder';

/** The price at which the order is expected to trade. */
function getReferencePrice({ price }: StockOrder, values: OrderFormValues) {
  if (hasLimitPrice(values.orderType)) return toDecimal(values.limitPrice);
  return toDecimal(values.orderType === ParsedOrderTypeEnum.STOP ? values.triggerPrice : price);
}

/** Before fees. */
export const getEstimatedValue = (order: StockOrder, values: OrderFormValues) =>
  hasQuantity(values.orderType)
    ? product(values.quantity, getReferencePrice(order, values))
    : (toDecimal(values.amount) ?? new Big(0));

/** An amount buys whole steps of the security only. */
export function getEstimatedQuantity({ stock, price }: StockOrder, values: OrderFormValues) {
  if (hasQuantity(values.orderType)) return toDecimal(values.quantity);
  const units = price > 0 ? toDecimal(values.amount)?.div(price) : undefined;
  const step = toDecimal(stock.minTradableUnitsIncr);
  return units && step?.gt(0) ? units.minus(units.mod(step)) : units;
}

export function isPennyStockOrder(order: StockOrder, values: OrderFormValues): boolean {
  const { country, pennyStockMaxThresholdPrice } = order.stock;
  const threshold = toDecimal(pennyStockMaxThresholdPrice);
  if (country !== ExchangeEnum.US || !threshold) return false;
  return getReferencePrice(order, values)?.lt(threshold) ?? false;
}

/** A sale by amount that would leave crumbs. Coins move more, so it is said sooner for them. */
export function isNearlySellingAll(order: StockOrder, values: OrderFormValues): boolean {
  const { orderSide, assetClass, holding, price } = order;
  const amount = toDecimal(values.amount);
  const isSaleByAmount =
    orderSide === OrderSideEnum.SELL && values.orderType === ParsedOrderTypeEnum.MARKET_VALUE;
  if (!isSaleByAmount || !amount?.gt(0)) return false;
  const worth = product(holding?.sellableUnits, price);
  return amount.gte(worth.times(assetClass === CRYPTO ? 0.9 : 0.95)) && amount.lte(worth);
}
