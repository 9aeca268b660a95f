import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  LIST: 'orders_list',
  RECURRING_BUY_CARD: 'recurring_buy_card',
  ORDER_DATE: 'order_date',
});
