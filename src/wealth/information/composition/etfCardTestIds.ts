/*
 * Gathers the test ids of an ETF card by key and passes them through `addPackage` at module load.
 */
import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  CONTAINER: 'etf-card-container',
  ALLOCATION_STATUS: 'allocation-status',
  EDIT_ICON: 'etf-card-edit-icon',
  DONE_CTA: 'etf_card_done_cta',
  TOTAL_SECTION: 'etf_card_total_section',
  VIEW_MORE_CTA: 'etf_card_view_more',
  EDIT_PRESS_CTA: 'etf_card_edit_cta',
  DELETE_CTA: 'etf_card_delete_cta',
});
