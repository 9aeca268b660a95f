/*
 * Defines the test ids of the rebalancing card and the cash explanation sheet.
 */
import { addPackage } from '@/ui/testIds';

export const RebalancingCardTestIDs = addPackage({ CONTAINER: 'rebalancing_card' });
export const CashCompositionTestIDs = addPackage({ CASH_POPUP: 'cash_composition_popup' });
