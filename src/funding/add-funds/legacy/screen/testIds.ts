/*
 * Holds the test IDs shared by the parts of this screen.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  SET_IT_UP_CTA: 'set_it_up_cta',
  NEED_HELP_CTA: 'need_help_cta',
  FUNDS_TAB: 'funds_tab',
  ADD_FUNDS_TAB_TITLE: 'add_funds_tab_title',
});
