/*
 * Holds the test IDs for the history's tooltip button and rates sheet.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  TOOLTIP: 'tooltip',
  EXCHANGE_RATE_MODAL: 'exchange_rate_modal',
});
