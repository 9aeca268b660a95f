import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';
import { loadPortfolios } from '@/store/user/accountThunks';

const fetchAll = loadPortfolios();

/**
 * A home loads only the portfolios that it shows, but money goes from one group to another. One that is `wanted` and
 * isn't among them may have been opened since, so they are loaded once more.
 */
export function useAllPortfolios(wanted?: PortfolioId | null) {
  const isFetched = useAppSelector(getIsPortfoliosInfoFetched);
  const isMissing = useAppSelector((state) => Boolean(wanted) && !getPortfolio(state, wanted));
  useFreshMoney();
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchAll, {
    isEnabled: !isFetched || isMissing,
  });
  return { isFetched: isFetched && !isLoading && !hasFailed, hasFailed, retry };
}
