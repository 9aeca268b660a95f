import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { fetchDividends } from '@/store/trade-account/holdingsThunks';
import { useBrokerageDividends } from '@/trade/holdings-watch/portfolio/useBrokerageDividends';

/** The dividends, loaded anew behind those that the portfolio page has left. */
export function useDividends() {
  const dividends = useBrokerageDividends();
  const hasData = dividends.allDividends.length > 0;
  const load = useAccountLoad(fetchDividends(), { refreshOnFocus: true });
  return { ...dividends, hasData, load };
}
