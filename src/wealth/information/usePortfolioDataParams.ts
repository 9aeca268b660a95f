import { defaultPortfolioData } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';

import type { PortfolioDataParams } from './params';
import { SCOPES } from './scopes';
import { useIsInsideDashboard } from './useIsInsideDashboard';

/** A page's parameters, with the type's own risk and the customer's side of the app where the opener gave none. */
export function usePortfolioDataParams(params: PortfolioDataParams) {
  const isOnboarded = useIsInsideDashboard(params.portfolioType);
  const typeRisk =
    useAppSelector((state) => getPlaceholderRisk(state, params.portfolioType)) ??
    defaultPortfolioData.riskSelected;
  return {
    ...params,
    scope: params.scope ?? SCOPES.ADD_PORTFOLIO,
    insideDashboard: params.insideDashboard ?? isOnboarded,
    isThemeDark: params.isThemeDark ?? false,
    riskSelected: params.riskSelected ?? params.initialData?.riskSelected ?? typeRisk,
    riskRecommended: params.initialData?.riskRecommended ?? typeRisk,
  };
}
