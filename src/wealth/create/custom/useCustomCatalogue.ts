/*
 * Reads the ETFs from the store and has them loaded: in full when there are none, otherwise
 * through the request for stale data while the present list stays in view.
 */
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getEtfCompositions } from '@/wealth/catalogue/store/compositionSelectors';
import { fetchCustomPortfolioData, fetchStaleCustomData } from '@/wealth/catalogue/store/requests';

import { selectCustomType } from './cart/selectors';

/** All ETFs that a portfolio of one's own can hold. */
export function useCustomCatalogue() {
  const portfolioType = useAppSelector(selectCustomType);
  const etfs = useAppSelector((state) => getEtfCompositions(state, portfolioType));
  const isMissing = etfs.length === 0;
  const fetch = isMissing ? fetchCustomPortfolioData : fetchStaleCustomData;
  const load = useStoreLoad(fetch(portfolioType), { key: isMissing });
  // Loading and failure are reported only for an empty list, so a refresh that fails doesn't hide
  // ETFs already there.
  const isLoading = isMissing && load.isLoading;
  return { portfolioType, etfs, isLoading, hasFailed: isMissing && !isLoading, retry: load.retry };
}
