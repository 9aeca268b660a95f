import { dropRoutes } from '@/app/navigation/dropRoutes';
import { Routes } from '@/constants/routes';

/** Before a new mix: it would go back to the pages of an earlier one, and end up in the portfolio that they change. */
export const dropBuilder = dropRoutes(
  Routes.ADD_ETF,
  Routes.SELECT_ETF,
  Routes.ETF_DETAILS,
  Routes.CUSTOM_PORTFOLIO_DATA,
);
