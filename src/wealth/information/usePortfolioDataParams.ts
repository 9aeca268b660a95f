import { defaultPortfolioData } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { getTypeRecord } from '@/wealth/catalogue/store/selectors';

import type { PortfolioDataParams } from './params';
import { SCOPES } from './scopes';
import { useIsInsideDashboard } from './useIsInsideDashboard';

/**
 * A page's parameters, with the customer's side of the app where the opener gave none, and with the type's own risk
 * where the type hasn't the one that was given. Most have a single level, whatever the customer's.
 */
export function usePortfolioDataParams(params: PortfolioDataParams) {
  const isOnboarded = useIsInsideDashboard(params.portfolioType);
  const record = useAppSelector((state) => getTypeRecord(state, params.portfolioType));
  const typeRisk = record?.defaultRisk ?? defaultPortfolioData.riskSelected;
  const asked = params.riskSelected ?? params.initialData?.riskSelected ?? typeRisk;
  return {
    ...params,
    scope: params.scope ?? SCOPES.ADD_PORTFOLIO,
    insideDashboard: params.insideDashboard ?? isOnboarded,
    isThemeDark: params.isThemeDark ?? false,
    riskSelected: record?.portfolioAssetAllocation?.[asked] ? asked : typeRisk,
    riskRecommended: params.initialData?.riskRecommended ?? typeRisk,
  };
}
