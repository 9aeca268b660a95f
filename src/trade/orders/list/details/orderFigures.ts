import Big from 'big.js';

import { OrderSideEnum, OrderStatusEnum } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import type { Order } from '@/store/trade-account/slice';
import { isRunning } from '@/trade/orders/card/statusInfo';
import { type Numeric, toDecimal } from '@/utils/decimal';

export const isUcitsOrder = ({ ticker }: Pick<Order, 'ticker'>) =>
  ticker.country === ExchangeEnum.UCITS;

/** Where an order stands as to being cancelled. UCITS orders go to the exchange together once they are scheduled. */
export function getCancelState(order: Pick<Order, 'status' | 'ticker'>) {
  if (!isRunning(order)) return 'ended';
  if (order.status === OrderStatusEnum.PENDING_CANCELLATION) return 'requested';
  return order.status === OrderStatusEnum.SCHEDULED && isUcitsOrder(order) ? 'tooLate' : 'possible';
}

const orZero = (value: Numeric) => toDecimal(value) ?? Big(0);

/** What the filled part of an order cost or brought in; nothing before the first fill. */
export function getOrderAmounts(
  order: Pick<Order, 'side' | 'executedValue' | 'platformFees' | 'thirdPartyFeeDetail'>,
) {
  const value = toDecimal(order.executedValue);
  if (!value?.gt(0)) return undefined;
  const tradingFee = orZero(order.platformFees);
  const otherFees = Object.values(order.thirdPartyFeeDetail).reduce(
    (sum, { feeCharged }) => sum.plus(orZero(feeCharged)),
    Big(0),
  );
  const fees = tradingFee.plus(otherFees);
  return {
    value,
    tradingFee,
    otherFees,
    total: order.side === OrderSideEnum.BUY ? value.plus(fees) : value.minus(fees),
  };
}
