/*
 * Builds the analytics tuples for the watchlist page, each holding an event name, an action,
 * numbered labels and a description, in that order. Presses go through one helper that fixes the
 * event name, while the screen load and the similar stocks impression spell out their own tuples.
 * Nothing is sent from here: an entry only returns its tuple, and the caller has to pass it to the
 * logger.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

/** A press on one of the watchlists' controls. */
export const watchlistClick = (
  action: string,
  description?: string,
  ...labels: (string | undefined)[]
): AnalyticsEventTuple => ['watchlist_button_clicks', action, numbered(...labels), description];

/**
 * `satisfies` checks the entries against `EventTable` without widening the table, so callers keep
 * the exact keys and each entry's own parameters. A key can be renamed freely together with its
 * callers, but an action string is what gets reported, and changing one starts a different action.
 */
export const WATCHLIST_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_watchlist_page', [], 'Watchlist page'],
  similarStockCardPress: (ticker: string = '') =>
    watchlistClick(
      'tr_watchlist_similar_stocks_card_click',
      'Watchlist similar interest stock card click',
      ticker,
    ),
  similarStocksImpression: () => [
    'watchlist_impressions',
    'tr_watchlist_similar_stocks_section_impressions',
    numbered('success'),
    'Watchlist similar interest stocks section impression',
  ],
  onTabClick: (name: string) =>
    watchlistClick('tr_watchlist_tab_click', 'Watchlist tab click', name),
  addNewWatchListClick: () =>
    watchlistClick('tr_watchlist_add_new_click', "Add new watchlist 'plus' button click"),
  sortWatchlistClick: (order: string) =>
    watchlistClick('tr_watchlist_sort_click', 'Sort button click', order),
  addSecurityClick: () =>
    watchlistClick('tr_watchlist_add_security_click', 'Add security button click'),
  // Labels are told apart by their position: ticker first, then name, the same as for the bin
  // press below.
  stockCardCLick: (ticker: string, name: string) =>
    watchlistClick('tr_watchlist_stock_card_click', 'Watchlist stock card click', ticker, name),
  deleteStockClick: (ticker: string, name: string) =>
    watchlistClick(
      'tr_watchlist_stock_card_bin_click',
      'Watchlist page stock card remove stock bin click',
      ticker,
      name,
    ),
  deleteWatchlistClick: (name: string) =>
    watchlistClick('tr_watchlist_delete_click', 'Delete watchlist click', name),
  deleteWatchlistCancelClick: () =>
    watchlistClick('tr_watchlist_delete_cancel_click', 'Delete watchlist modal cancel click'),
  deleteWatchlistProceedClick: () =>
    watchlistClick('tr_watchlist_delete_proceed_click', 'Delete watchlist modal proceed click'),
  watchlistDoneClick: (name: string) =>
    watchlistClick('tr_watchlist_edit_done_click', 'Edit watchlist done click', name),
  watchlistLimitExceededOkayClick: () =>
    watchlistClick(
      'tr_watchlist_exceed_limit_okay_click',
      'Max number of watchlists exceeded okay button click',
    ),
  createWatchlistClick: () =>
    watchlistClick('tr_create_new_watchlist_click', 'Create new watchlist button click'),
  // The helper takes the description before the labels, so `undefined` has to hold that place.
  // Without it the label would be reported as the description and the labels would be empty.
  exploreAssetsClick: (label?: string) =>
    watchlistClick('tr_watchlist_add_assets_button_click', undefined, label),
  filterSelect: (market: string) =>
    watchlistClick('tr_watchlist_filter_button_click', undefined, market),
  peerPicksIndicatorClick: () =>
    watchlistClick('tr_watchlist_page_peer_picks_click', 'Watchlist peer picks click'),
} satisfies EventTable<string>;
