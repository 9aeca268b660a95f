import { OrderStatusEnum as S, ParsedOrderTypeEnum } from '@/constants/money';
import type { Order } from '@/store/trade-account/slice';

const open: readonly string[] = [S.PENDING, S.PENDING_CANCELLATION, S.SUBMITTED, S.SCHEDULED];
const running: readonly string[] = [...open, S.PARTIALLY_FILLED];
const partlyFilled: readonly string[] = [
  S.PARTIALLY_FILLED,
  S.PARTIALLY_FILLED_CANCELLED,
  S.PARTIALLY_EXECUTED,
];
const byAmount: readonly string[] = [
  ParsedOrderTypeEnum.MARKET_VALUE,
  ParsedOrderTypeEnum.ODD_LOT_MARKET,
];

export const groupOrdersByStatus = (orders: readonly Order[] = []) => ({
  pending: orders.filter(({ status }) => open.includes(status)),
  past: orders.filter(({ status }) => !open.includes(status)),
});

/** Whether more of an order may still be filled. */
export const isRunning = ({ status }: Pick<Order, 'status'>) => running.includes(status);

/** Whether an order was placed for an amount of money instead of a number of units. */
export const checkIfMarketValueOrder = (orderType: string) => byAmount.includes(orderType);

export const getOrderStatusInfo = ({
  status,
  unitsAllocated,
}: Pick<Order, 'status' | 'unitsAllocated'>) => ({
  orderStatus: status,
  isPartiallyFilled:
    partlyFilled.includes(status) ||
    // What was filled before the customer cancelled stays.
    (status === S.PENDING_CANCELLATION && Number(unitsAllocated ?? 0) > 0),
});
