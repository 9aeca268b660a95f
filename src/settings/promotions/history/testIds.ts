/*
 * Holds the test IDs of the history views, passed through addPackage.
 */
import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  EMPTY_COMPONENT_AT: 'empty_history_at',
  EMPTY_COMPONENT_WEALTH: 'empty_history_wealth',
  PROMO_DETAIL_VIEW_SHEET_ITEM_TITLE: 'promo_detail_view_sheet_item_title',
});
