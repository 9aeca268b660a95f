import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { fetchDividends } from '@/store/trade-account/holdingsThunks';
import { useBrokerageDividends } from '@/trade/holdings-watch/portfolio/useBrokerageDividends';

/** The portfolio page has loaded the dividends, unless a link has led past it. */
export function useDividends() {
  const dividends = useBrokerageDividends();
  const hasData = dividends.allDividends.length > 0;
  const load = useAccountLoad(fetchDividends(), { isEnabled: !hasData });
  return { ...dividends, hasData, load };
}
