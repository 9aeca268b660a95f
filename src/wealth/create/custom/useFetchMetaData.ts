import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getZuraredeMetaData } from '@/wealth/catalogue/store/compositionSelectors';
import { fetchCustomPortfolioMetaData } from '@/wealth/catalogue/store/requests';

/** The categories, filters and orders of the ETFs, loaded anew for each screen that asks. */
export function useFetchMetaData() {
  const metaData = useAppSelector(getZuraredeMetaData);
  const { isLoading, retry } = useStoreLoad(fetchCustomPortfolioMetaData());
  return { ...metaData, isLoading, retry };
}
