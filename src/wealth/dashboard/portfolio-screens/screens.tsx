import { FROM_BOTTOM, NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import type { Portfolio } from '@/store/portfolio/records';

import type { EditParams, EditPortfolioConfirmParams, EditPortfolioParams } from './edit/params';

type OpenedFromDetails = Pick<Portfolio, 'id' | 'currency' | 'type' | 'status'> & {
  previousScreen?: string;
};

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.COMPOSITION]: Partial<
      Pick<
        Portfolio,
        | 'id'
        | 'currency'
        | 'status'
        | 'holdings'
        | 'compositionOrdered'
        | 'etfs'
        | 'customRebalancing'
      >
    > & {
      portfolioId?: number;
      portfolioType?: string;
      previousScreen?: string;
      sourceScreen?: string;
    };
    [Routes.EDIT_ACTIVE_PORTFOLIO_NEW]: EditParams;
    [Routes.EDIT_PORTFOLIO]: EditPortfolioParams;
    [Routes.EDIT_PORTFOLIO_CONFIRM]: EditPortfolioConfirmParams;
    [Routes.CASH_REBATES]: { portfolioId: number };
    [Routes.DIVIDENDS]: Pick<Portfolio, 'currency' | 'dividendsBySecurity' | 'totalDividend'>;
    [Routes.FEES_PAID]: OpenedFromDetails & Pick<Portfolio, 'mgmtFees'>;
    [Routes.PAYOUT_DIVIDEND_HISTORY]: OpenedFromDetails;
    [Routes.REBALANCING_HISTORY]: Omit<OpenedFromDetails, 'id'> & {
      portfolioId: number;
      rebalancingHistory: Portfolio['rebalanceHistory'];
    };
    [Routes.FUTURE_VALUE]: { portfolioId?: number; previousScreen?: string; sourceScreen?: string };
  }
}

const area = () => import('@/wealth/dashboard/area');
/** Editing is made of the pages that create a portfolio, and loads with them. */
const creation = () => import('@/wealth/area');

export const portfolioScreens = {
  [Routes.COMPOSITION]: screenOf(area, 'CompositionWrapper'),
  [Routes.EDIT_ACTIVE_PORTFOLIO_NEW]: screenOf(creation, 'EditActivePortfolioNew'),
  // A swipe would pass by the composition editor's question whether to leave.
  [Routes.EDIT_PORTFOLIO]: screenOf(creation, 'EditPortfolioNative', { options: NO_SWIPE_BACK }),
  [Routes.EDIT_PORTFOLIO_CONFIRM]: screenOf(creation, 'EditPortfolioConfirm'),
  [Routes.CASH_REBATES]: screenOf(area, 'CashRebatesScreen'),
  [Routes.DIVIDENDS]: screenOf(area, 'Dividends'),
  [Routes.FEES_PAID]: screenOf(area, 'FeesPaidNew'),
  [Routes.PAYOUT_DIVIDEND_HISTORY]: screenOf(area, 'PayoutHistory'),
  [Routes.REBALANCING_HISTORY]: screenOf(area, 'RebalancingHistory'),
  [Routes.FUTURE_VALUE]: screenOf(area, 'FutureValue'),
  [Routes.FIRST_PORTFOLIO_LIVE]: screenOf(area, 'FirstPortfolioLive', { options: FROM_BOTTOM }),
} satisfies Screens;
