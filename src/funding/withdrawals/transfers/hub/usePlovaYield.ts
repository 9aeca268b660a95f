import { useEffect } from 'react';

import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { fetchPortfoliosData } from '@/wealth/catalogue/store/requests';
import { getCashProjectedReturn } from '@/wealth/catalogue/store/selectors';

/** What the region's cash portfolio is expected to return, in per cent a year; nothing until it is known. */
export function usePlovaYield(isNeeded: boolean) {
  const dispatch = useAppDispatch();
  const { isHK } = useProductAndCountry();
  const type: PortfolioType = isHK ? PORTFOLIO_TYPES.PLOVA_HK_USD : PORTFOLIO_TYPES.CASH;
  useEffect(() => {
    if (isNeeded) dispatch(fetchPortfoliosData(type));
  }, [dispatch, isNeeded, type]);
  return useAppSelector((state) => getCashProjectedReturn(state, type));
}
