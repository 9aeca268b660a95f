/*
 * Reads and changes an account's watchlists and its alerts on securities. Every handler finds the
 * account with `ownAccount` and leaves the work to the brokerage modules. The app sends a security
 * as a symbol with a country; inside it is one id such as "KO:US", which `assetOf` resolves again
 * on the way out. Alert values are read as numbers, kept as `Big` and sent back as text.
 */
import Big from 'big.js';

import { REGIONS } from '@/constants/regions';
import { AlertType } from '@/constants/trade';
import type { Alert as AlertRecord, AlertPreferences } from '@/store/trade-account/slice';
import type { RelevantTicker, WatchlistStock } from '@/trade/holdings-watch/store/slice';
import { ownAccount } from '@backend/http/own';
import {
  filled,
  flag,
  given,
  listOf,
  number,
  oneOf,
  optional,
  read,
  record,
  text,
} from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import {
  addAlert,
  alertPreferences,
  alertsOf,
  changeAlert,
  removeAlert,
} from '@backend/world/brokerage/alerts';
import { assetOf } from '@backend/world/brokerage/assets';
import {
  addWatchlist,
  fillWatchlist,
  removeFromWatchlist,
  removeWatchlist,
  renameWatchlist,
  watchlistsOf,
} from '@backend/world/brokerage/watchlists';
import { securityRecord } from '@backend/world/market/records';

const { get, post, put, patch, del } = service('tavrel');

// Watchlists

const ids = listOf((value) => {
  // Turns { symbol: "D05", country: "SG" } into "D05:SG", the form in which watchlists and alerts
  // hold a security.
  const { symbol, country } = read(value, { symbol: text, country: text });
  return `${symbol}:${country}`;
});

get('FETCH_WATCHLISTS', (call): Record<string, WatchlistStock[]> => {
  const { world, path } = call;
  // The answer is an object keyed by the lists' names, so within an account a name is what
  // identifies a list. The handlers below also address lists by name.
  const lists = watchlistsOf(world, ownAccount(call, path.portfolioId).id);
  return Object.fromEntries(
    [...lists].map(([name, stocks]) => [
      name,
      stocks.map((id) => {
        // The app's watchlists call the price `currPrice`. Taking it out of the record first keeps
        // it from being sent under both names.
        const { currentPrice, ...stock } = securityRecord(world, assetOf(id).security);
        return { ...stock, currPrice: currentPrice };
      }),
    ]),
  );
});

get('FETCH_RELEVANT_TICKERS', (call): RelevantTicker[] => {
  const lists = watchlistsOf(call.world, ownAccount(call, call.path.portfolioId).id);
  // Gives one entry for each pair of list and security, so a security that is in two lists appears
  // twice, each time with the other list's name.
  return [...lists].flatMap(([associatedEntityName, stocks]) =>
    stocks.map((id) => {
      const { ticker, country } = assetOf(id);
      return { ticker, country, associatedEntityName };
    }),
  );
});

put('CREATE_WATCHLIST', (call) => {
  // The whole body is read before anything is stored. The portfolio id comes from the body here,
  // while the other watchlist handlers have it in the path.
  const fields = read(call.body, {
    portfolioId: text,
    watchlistName: filled,
    securities: ids,
  });
  const account = ownAccount(call, fields.portfolioId);
  addWatchlist(call.world, account.id, fields.watchlistName, fields.securities);
});

patch('UPDATE_WATCHLIST_NAME', (call) => {
  const { portfolioId, oldWatchlistName } = call.path;
  // Only the new name has to pass `filled`; the old one merely serves to find the list.
  const { newWatchlistName } = read(call.path, { newWatchlistName: filled });
  const account = ownAccount(call, portfolioId);
  renameWatchlist(call.world, account.id, oldWatchlistName, newWatchlistName);
});

patch('UPDATE_WATCHLIST', (call) => {
  const { portfolioId, watchlistName } = call.path;
  const { securities } = read(call.body, { securities: ids });
  fillWatchlist(call.world, ownAccount(call, portfolioId).id, watchlistName, securities);
});

patch('REMOVE_SECURITIES', (call) => {
  const { portfolioId, watchlistName } = call.path;
  // The body names the securities to take out, not those that stay.
  const { securities } = read(call.body, { securities: ids });
  removeFromWatchlist(call.world, ownAccount(call, portfolioId).id, watchlistName, securities);
});

del('DELETE_WATCHLIST', (call) => {
  const { portfolioId, watchlistName } = call.path;
  removeWatchlist(call.world, ownAccount(call, portfolioId).id, watchlistName);
});

// Alerts

get('FETCH_ALL_ALERTS', (call): AlertRecord[] =>
  alertsOf(call.world, ownAccount(call, call.path.portfolioId)).map(
    ({ id, type, asset, value }) => {
      const { ticker, country } = assetOf(asset);
      return {
        alertId: id,
        alertType: type,
        ticker: { symbol: ticker, country },
        value: value.toString(),
      };
    },
  ),
);

// Shares its key with the handler that lists the alerts; the method tells them apart.
post('FETCH_ALL_ALERTS', (call) => {
  const { alertType, ticker, value } = read(call.body, {
    alertType: oneOf(Object.values(AlertType)),
    // `ids` reads lists, so the single ticker is wrapped in one and taken out again. The fallback
    // is there for the type, as one ticker in gives one id out.
    ticker: (one: unknown) => ids([one])[0] ?? '',
    value: number,
  });
  const account = ownAccount(call, call.path.portfolioId);
  const alert = addAlert(call.world, account, {
    type: alertType,
    asset: ticker,
    value: new Big(value),
  });
  // `includes` compares by identity, so this holds only as long as `alertsOf` lists the very
  // object that `addAlert` returned. Once the alert has gone off or been removed, it no longer
  // does.
  call.holdsWhile(() => alertsOf(call.world, account).includes(alert));
});

patch('UPDATE_ALERT', (call) => {
  // The alert's type and security can't be changed here, only its value.
  const { alertId, value } = read(call.body, { alertId: text, value: number });
  changeAlert(call.world, ownAccount(call, call.path.portfolioId), alertId, new Big(value));
});

// The id comes from the path and is spelled `alertID`, whereas the update has `alertId` in its
// body.
del('DELETE_ALERT', (call) =>
  removeAlert(call.world, ownAccount(call, call.path.portfolioId), call.path.alertID),
);

/**
 * Serves both the reading and the updating handler, so both start from the same preferences for
 * the markets of the customer's region.
 */
const preferencesOf = (call: Call<'portfolioId'>): AlertPreferences =>
  alertPreferences(
    call.world,
    ownAccount(call, call.path.portfolioId).id,
    REGIONS[call.customer.region].markets,
  );

get('FETCH_ALERT_PREFERENCES', preferencesOf);

patch('UPDATE_ALERT_PREFERENCES', (call) => {
  // The update writes straight into this object and has no separate step for storing, so a change
  // lasts only if `alertPreferences` hands out the object that it keeps.
  const known = preferencesOf(call);
  // The alerts for holdings are a nested map and are taken out to be merged on their own. Assigned
  // with the rest, a body with one entry would replace the map and lose the others.
  const { performanceAlertsForHoldings = {}, ...change } = read(call.body, {
    marketMovementAlertsForHoldings: optional(flag),
    marketMovementAlertsForWatchList: optional(flag),
    performanceAlertsForHoldings: optional(record),
  });
  // `Object.assign` also copies undefined values, so the optional flags go through `given` before
  // they can overwrite known ones.
  Object.assign(known, given(change));
  Object.assign(known.performanceAlertsForHoldings, performanceAlertsForHoldings);
  return known;
});
