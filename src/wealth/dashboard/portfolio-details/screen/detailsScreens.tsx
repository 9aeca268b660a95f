import { useEffect } from 'react';

import { navigation } from '@/app/navigation/navigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { toPortfolioId } from './params';
import { PortfolioDetails } from './PortfolioDetails';

export const ActivePortfolio = () => <DetailsOfRoute />;

/** Shows any portfolio but one that has never been funded and has no fixed term. */
export const PortfolioDormant = () => <DetailsOfRoute isDormantRoute />;

function DetailsOfRoute({ isDormantRoute }: { isDormantRoute?: boolean }) {
  const params = useParams(Routes.ACTIVE_PORTFOLIO, Routes.DormantPortfolio);
  const portfolioId = toPortfolioId(params.portfolioId);
  useEffect(() => {
    if (portfolioId === undefined) navigation.navigate(Routes.DASHBOARD);
  }, [portfolioId]);
  if (portfolioId === undefined) return null;
  return (
    <PortfolioDetails
      // A transaction can lead back here for another portfolio.
      key={portfolioId}
      portfolioId={portfolioId}
      isDormantRoute={isDormantRoute}
      isFetchTriggered={!isDormantRoute && params.isFetchTriggered}
    />
  );
}
