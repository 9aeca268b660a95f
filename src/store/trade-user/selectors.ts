/*
 * Reads the trading user's part of the store. These are plain lookups except for the banner
 * segment, which also depends on the country, the kind of build and the device's storage.
 */
import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { EXPERIMENT_KEYS, type ExperimentKey } from '@/constants/flags';
import { AB_TEST_VALUES } from '@/constants/storageKeys';
import { ABTESTING_CONSTANTS } from '@/localisation/regions';
import { selectAppCountry } from '@/localisation/store/selectors';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { RootState } from '@/store/rootReducer';

export const recentSearchedStocks = (state: RootState) => state.atUserReducer.recentSearcheStocks;
export const selectWithdrawalDefaultBankId = (state: RootState) =>
  state.atUserReducer.defaultWithdrawalBankId;
export const selectTrendingStocks = (state: RootState) => state.atUserReducer.trendingStocks;
export const selectUnreadNotification = (state: RootState) =>
  state.atUserReducer.unreadNotification;
/**
 * undefined for a screen that has no entry.
 */
export const selectMarketingBannersData = (state: RootState, screen: string) =>
  state.atUserReducer.marketingBanners[screen];
export const selectWealthTransferablePortfolios = (state: RootState) =>
  state.atUserReducer.wealthTransferablePortfolios;

/** The developer's choice wins over the remote one. Nothing where the experiment doesn't run. @public */
export function selectTradeBannerSegment(state: RootState) {
  const key = EXPERIMENT_KEYS.TRADE_BANNER_SEGMENT;
  // Comes first, so that where the experiment is off even a stored choice has no effect.
  if (!ABTESTING_CONSTANTS[selectAppCountry(state)][key]) return undefined;
  // A store build doesn't look at the storage at all.
  const chosen = IS_BUILD_FOR_STORE
    ? undefined
    : keyValueStorage.getJSON<Partial<Record<ExperimentKey, string>>>(AB_TEST_VALUES)?.[key];
  // With || an empty choice also falls back to the segment in the store.
  return chosen || state.atUserReducer.tradeBannerSegment;
}
