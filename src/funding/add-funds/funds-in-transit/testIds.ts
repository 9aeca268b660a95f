import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'funds_in_transit_container',
  TRANSACTION_COMPONENT: 'funds_in_transit_transaction',
});
