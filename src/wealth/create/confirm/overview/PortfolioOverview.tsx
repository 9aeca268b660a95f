/*
 * Wraps `OverviewContainer` for the plain flow and logs that the overview was opened. It takes the
 * flow type from the store and the term from the route, but what the host passes wins over both.
 */
import { useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';
import { getFirstPortfolio } from '@/store/portfolio/selectors';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';
import { logOverviewLoad } from '@/wealth/create/confirm/confirmationEvents';

import { OverviewContainer } from './OverviewContainer';
import type { OverviewProps } from './OverviewProps';
import { portfolioOverviewTestIDs } from './testIds';

/** The last look at a portfolio before money moves, for flows that also ask for the first deposit. */
export function PortfolioOverview(props: OverviewProps) {
  const { params } = props.route;
  const isOnboarded = useAppSelector(getIsKycFlowCompleted);
  const firstType = useAppSelector((state) => getFirstPortfolio(state)?.type);
  // Logs again when the first portfolio's type arrives or changes, or when the route's params
  // become a new object.
  useEffect(() => logOverviewLoad(firstType, params), [firstType, params]);
  return (
    <OverviewContainer
      flowType={isOnboarded ? 'dashboard' : 'onboarding'}
      maturityPeriod={params?.maturityPeriod}
      testID={portfolioOverviewTestIDs.ONBOARDING_VIEW}
      {...props}
    />
  );
}
