import { apiCache } from '@/app/request/apiCache';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ApiUrls } from '@/constants/endpoints';
import type { ExchangeEnum, MoverCategories } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { selectMoversByCategoryAndExchange } from '@/trade/discover/store/discoverSelectors';
import { fetchMoversByCategory } from '@/trade/discover/store/discoverThunks';

/** Prices are live anyway; who stands in a list changes slowly. */
const TIME_TO_WAIT = 60_000;

const fetchStaleMovers =
  (category: MoverCategories, exchange: ExchangeEnum): AppThunk =>
  (dispatch, getState) =>
    apiCache.fetch((onLoaded) => dispatch(fetchMoversByCategory(category, [exchange], onLoaded)), {
      apiUrl: ApiUrls.MOVERS_BY_CATEGORY,
      uniqueId: `${category}:${exchange}`,
      timeToWait: TIME_TO_WAIT,
      forceFetch: !selectMoversByCategoryAndExchange(getState(), category, exchange),
    });

/** A market's movers of one category. There is no list while none has arrived, and for a market without any. */
export function useMovers(category: MoverCategories, exchange: ExchangeEnum, isEnabled = true) {
  const movers = useAppSelector((state) =>
    selectMoversByCategoryAndExchange(state, category, exchange),
  );
  const load = useStoreLoad(fetchStaleMovers(category, exchange), {
    key: [category, exchange],
    isEnabled,
    refreshOnFocus: true,
  });
  return { movers, load };
}
