/*
 * Identifiers for the parts of the filter popup and of the sort popup that goes with it, exported
 * through one `addPackage` call.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'filter_popup_container',
  FILTER_CATEGORY: 'filter_category',
  FILTER_OPTIONS: 'filter_options',
  HEADER: 'filter_header',
  SEARCH: 'filter_search',
  CLOSE: 'filter_close',
  APPLY_CTA: 'apply_cta',
  FOOTER: 'footer',
  SORT_BY: 'sort_by',
  OPEN_SORT_BY_POPUP: 'open_sort_by_popup',
  SORT_BY_POPUP: 'sort_by_popup',
  CLOSE_SORT_BY_POPUP: 'close_sort_by_popup',
});
