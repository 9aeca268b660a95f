import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';

const fetchAll = fetchAccountPortfolios(undefined, undefined, { showLoader: false });

/** A home loads only the portfolios that it shows, but money goes from one group to another. */
export function useAllPortfolios() {
  const isFetched = useAppSelector(getIsPortfoliosInfoFetched);
  useFreshMoney();
  const { hasFailed, retry } = useStoreLoad(fetchAll, { isEnabled: !isFetched });
  return { isFetched, hasFailed: hasFailed && !isFetched, retry };
}
