import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldings, selectIsHoldingsLoaded } from '@/store/trade-account/selectors';

/** The holdings without the options, loaded anew whenever their screen comes to the front. */
export function useHoldings() {
  const holdings = useAppSelector(selectHoldings);
  const isLoaded = useAppSelector(selectIsHoldingsLoaded);
  const load = useAccountLoad(fetchHoldings(), { refreshOnFocus: true });
  const markets = [...new Set(holdings.map(({ country }) => country))];
  return { holdings, markets, isLoaded, load };
}
