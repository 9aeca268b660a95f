/*
 * Opens the term choice from its dashboard route, without the KYC callback, so Next leads to the
 * portfolio overview.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { PreOverviewScreen } from './PreOverviewScreen';

export function PreOverviewDashboardScreen() {
  const params = useParams(Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD);
  return <PreOverviewScreen route={{ params }} showHeader={false} />;
}
