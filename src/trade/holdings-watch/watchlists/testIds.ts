import { addPackage } from '@/ui/testIds';

export const watchlistScreenTestIDs = addPackage({
  ADD_WATCHLIST_BTN: 'add_watchlist_btn',
  FILTER_BY_BTN: 'filter_by_btn',
  EDIT_WATCH_LIST: 'edit_watch_list',
});
