import type { OrderSideEnum } from '@/constants/money';
import type { RecurringOrder } from '@/trade/orders/store/recurringOrders';

export interface RecurringBuyEditParams {
  orderSide: OrderSideEnum;
  /** Of a basket, its identifier in the ticker's place. */
  stockId: string;
  parentSecurityType: RecurringOrder['groupingType'];
  values: RecurringOrder & { isRecurring: true };
}
