/*
 * Keeps the market picked for now apart from the default saved on the device.
 */
import { useState } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { type ExchangeFilter, getDefaultExchangeFilter, type Market } from './positions';

/** The market that the list shows, and the one with which it opens on this device. */
export function useMarketChoice(filters: readonly ExchangeFilter[]) {
  // Read from storage once, on the first render.
  const [stored, setStored] = useState(() =>
    keyValueStorage.getString(STORAGE_KEYS.DEFAULT_PORTFOLIO_MARKET),
  );
  // Starts from the default, then goes its own way.
  const [chosen, setChosen] = useState(stored);
  const selectMarket = (market: Market, makeDefault: boolean) => {
    setChosen(market);
    if (!makeDefault) return;
    setStored(market);
    keyValueStorage.setString(STORAGE_KEYS.DEFAULT_PORTFOLIO_MARKET, market);
  };
  // Both are checked against the current filters at each render, without rewriting what is stored.
  return {
    selectedMarket: getDefaultExchangeFilter(filters, chosen),
    defaultMarket: getDefaultExchangeFilter(filters, stored),
    selectMarket,
  };
}
