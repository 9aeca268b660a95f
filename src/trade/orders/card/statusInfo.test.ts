/*
 * Pins which orders count as partly filled and how they are split. Units matter only while a
 * cancellation is pending: 2.5 then counts, but 2 on a PENDING order doesn't.
 */
import type { Order } from '@/store/trade-account/slice';

import { getOrderStatusInfo, groupOrdersByStatus } from './statusInfo';

test.each([
  ['PARTIALLY_EXECUTED', undefined, true],
  ['PENDING_CANCELLATION', '2.5', true],
  ['PENDING_CANCELLATION', '0', false],
  ['PENDING_CANCELLATION', undefined, false],
  ['PENDING', '2', false],
])('%s with %s units filled is partly filled: %s', (status, unitsAllocated, isPartiallyFilled) => {
  expect(getOrderStatusInfo({ status, unitsAllocated })).toEqual({
    orderStatus: status,
    isPartiallyFilled,
  });
});

test('orders are open or past', () => {
  // The casts suffice because grouping reads nothing but the status.
  const orders = [{ status: 'CANCELLED' } as Order, { status: 'SCHEDULED' } as Order];
  expect(groupOrdersByStatus(orders)).toEqual({ pending: [orders[1]], past: [orders[0]] });
  expect(groupOrdersByStatus()).toEqual({ pending: [], past: [] });
});
