import { useEffect } from 'react';

import type { PortfolioType } from '@/constants/portfolios';
import { useLocale } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { fetchCustomPortfolioData, fetchPortfoliosData } from '@/wealth/catalogue/store/requests';
import { getIsPortfolioDataFetched } from '@/wealth/catalogue/store/selectors';

/** Sees to it that what is known about a portfolio type is loaded, and answers whether it is. */
export function useFetchPortfolioData(
  type?: PortfolioType,
  portfolioId?: string,
  showLoader = true,
): boolean {
  const dispatch = useAppDispatch();
  const isFetched = useAppSelector((state) => getIsPortfolioDataFetched(state, type ?? ''));
  const { PORTFOLIOS } = useLocale().countryConstants;
  const isOwnMix = useAppSelector(getIsUserAuthenticated) && type === PORTFOLIOS.CUSTOM_USD;
  useEffect(() => {
    if (!type) return;
    if (isOwnMix) dispatch(fetchCustomPortfolioData(type, portfolioId));
    else dispatch(fetchPortfoliosData(type, portfolioId, showLoader));
    // A new language takes away what was held.
  }, [dispatch, isFetched, type, portfolioId, isOwnMix, showLoader]);
  return isFetched;
}
