import { OrderStatusEnum } from '@/constants/money';
import type { ValueOf } from '@/constants/valueOf';

import type { Order } from './slice';

/** The groups of orders that a list can be asked for. */
export const StatusTypeFilterEnum = {
  ALL: 'ALL',
  EXECUTED: 'EXECUTED',
  PENDING: 'PENDING',
  FAILED: 'FAILED',
  PARTIALLY_EXECUTED: 'PARTIALLY_EXECUTED',
  CANCELLED: 'CANCELLED',
} as const;
export type StatusTypeFilterEnum = ValueOf<typeof StatusTypeFilterEnum>;

/** The tabs of the orders screen. */
export const OrdersTabRouteKeyEnum = { PAST: 'past', PENDING: 'pending' } as const;
export type OrdersTabRouteKeyEnum = ValueOf<typeof OrdersTabRouteKeyEnum>;

/** What a filter asks for on each tab. Nothing to ask for is an empty list on the screen. */
export const FILTER_STATUS_TO_VALID_ORDER_STATUS_MAP: Readonly<
  Record<OrdersTabRouteKeyEnum, Record<StatusTypeFilterEnum, readonly StatusTypeFilterEnum[]>>
> = {
  [OrdersTabRouteKeyEnum.PENDING]: {
    ALL: ['PENDING'],
    EXECUTED: [],
    PENDING: ['PENDING'],
    FAILED: [],
    PARTIALLY_EXECUTED: [],
    CANCELLED: [],
  },
  [OrdersTabRouteKeyEnum.PAST]: {
    ALL: ['EXECUTED', 'FAILED', 'PARTIALLY_EXECUTED', 'CANCELLED'],
    EXECUTED: ['EXECUTED'],
    PENDING: [],
    FAILED: ['FAILED'],
    PARTIALLY_EXECUTED: ['PARTIALLY_EXECUTED'],
    CANCELLED: ['CANCELLED'],
  },
};

/** Which explanation an order's status has on its details. Spelt as the screen's texts are. */
export const ORDER_STATUS_TOOLTIP_MAP = {
  [OrderStatusEnum.PARTIALLY_FILLED]: 'partially_filled_pending',
  [OrderStatusEnum.PARTIALLY_FILLED_CANCELLED]: 'paritally_filled_cancelled',
  [OrderStatusEnum.PARTIALLY_EXECUTED]: 'paritally_filled_cancelled',
  [OrderStatusEnum.PENDING_CANCELLATION]: 'pending_cancellation',
} as const satisfies Partial<Record<OrderStatusEnum, string>>;

const placedAt = ({ orderPlacedAt }: Pick<Order, 'orderPlacedAt'>) =>
  Date.parse(orderPlacedAt) || 0;

/** Newest first, in place. Orders without a readable time come last. @public */
export const sortOrdersByPlacedAt = <Placed extends Pick<Order, 'orderPlacedAt'>>(
  orders: Placed[],
) => orders.sort((one, other) => placedAt(other) - placedAt(one));
