import { type RouteName, Routes } from '@/constants/routes';
import { type PortfolioDataScope, SCOPES } from '@/wealth/information/scopes';

const routes = {
  [SCOPES.RECOMMENDED_PORTFOLIO]: Routes.RECOMMENDED_PORTFOLIO,
  [SCOPES.ADD_PORTFOLIO]: Routes.CHOOSE_PORTFOLIO_NEW,
  [SCOPES.EDIT_PORTFOLIO]: Routes.EDIT_PORTFOLIO,
  [SCOPES.PORTFOLIO_DETAILS]: Routes.PORTFOLIO_LANDING,
  [SCOPES.ADD_KIDS_PORTFOLIO]: Routes.KIDS_SELECT_PORTFOLIO,
} as const satisfies Partial<Record<PortfolioDataScope, RouteName>>;

/** Where the forecast hands its inputs back on the dashboard. The bottom button's own scopes have no page. */
export const PortfolioDataRoutes: Partial<
  Record<PortfolioDataScope, (typeof routes)[keyof typeof routes]>
> = routes;
