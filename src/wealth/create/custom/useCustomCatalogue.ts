import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getEtfCompositions } from '@/wealth/catalogue/store/compositionSelectors';
import { fetchCustomPortfolioData } from '@/wealth/catalogue/store/requests';

import { selectCustomType } from './cart/selectors';

/** All ETFs that a portfolio of one's own can hold. They are loaded where they are missing. */
export function useCustomCatalogue() {
  const portfolioType = useAppSelector(selectCustomType);
  const etfs = useAppSelector((state) => getEtfCompositions(state, portfolioType));
  const isMissing = etfs.length === 0;
  const { isLoading, retry } = useStoreLoad(fetchCustomPortfolioData(portfolioType), {
    isEnabled: isMissing,
  });
  return { portfolioType, etfs, isLoading, hasFailed: isMissing && !isLoading, retry };
}
