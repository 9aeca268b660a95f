import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { loadPortfolio } from '@/store/portfolio/fetchPortfolioDetails';
import { selectIsPortfolioDetailsFetched } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';

import { useFreshMoney } from './useFreshMoney';

/** For a page that shows a part of a portfolio's details. As a rule they are there, and are only kept fresh. */
export function useDetailsLoad(portfolioId: PortfolioId = '') {
  const hasDetails = useAppSelector((state) => selectIsPortfolioDetailsFetched(state, portfolioId));
  useFreshMoney(portfolioId);
  const { hasFailed, retry } = useStoreLoad(loadPortfolio(portfolioId), {
    key: portfolioId,
    isEnabled: portfolioId !== '' && !hasDetails,
  });
  return { hasDetails, hasFailed, retry };
}
