/*
 * Declares what each of these routes takes as params and ties the routes to the screens that draw
 * them. The types are merged into the app's shared RouteParams, while the exported map pairs a
 * route with a loader, a screen name and, for some, options on how it opens or closes.
 */
import { FROM_BOTTOM, NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import type { Portfolio } from '@/store/portfolio/records';
import { loadWealthDashboard } from '@/wealth/dashboard/load';
import { loadWealth } from '@/wealth/load';

import type { EditParams, EditPortfolioConfirmParams, EditPortfolioParams } from './edit/params';

/**
 * The imports above make this a module, so the block extends the existing RouteParams interface
 * instead of declaring a new module under that path.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /**
     * Every field is optional, so the route may be opened with a portfolio's data or with little
     * more than its id. The screen has to cope with whatever is absent.
     */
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
      sourceScreen?: string;
    };
    [Routes.EDIT_ACTIVE_PORTFOLIO_NEW]: EditParams;
    [Routes.EDIT_PORTFOLIO]: EditPortfolioParams;
    [Routes.EDIT_PORTFOLIO_CONFIRM]: EditPortfolioConfirmParams;
    [Routes.CASH_REBATES]: { portfolioId: number };
    /**
     * The figures themselves travel in the params, without a portfolio id to look them up by.
     */
    [Routes.DIVIDENDS]: Pick<Portfolio, 'currency' | 'dividendsBySecurity' | 'totalDividend'>;
    [Routes.FEES_PAID]: Pick<Portfolio, 'id' | 'currency'>;
    [Routes.PAYOUT_DIVIDEND_HISTORY]: Pick<Portfolio, 'id' | 'currency' | 'type'>;
    /**
     * The param is called rebalancingHistory but takes its type from the portfolio's
     * rebalanceHistory.
     */
    [Routes.REBALANCING_HISTORY]: {
      portfolioId: number;
      rebalancingHistory: Portfolio['rebalanceHistory'];
    };
    [Routes.FUTURE_VALUE]: { portfolioId?: number; sourceScreen?: string };
  }
}

/**
 * With satisfies the map is checked against Screens and still keeps its own exact keys for whoever
 * reads its type.
 */
export const portfolioScreens = {
  [Routes.COMPOSITION]: screenOf(loadWealthDashboard, 'CompositionWrapper'),
  // Editing is made of the pages that create a portfolio.
  [Routes.EDIT_ACTIVE_PORTFOLIO_NEW]: screenOf(loadWealth, 'EditActivePortfolioNew'),
  // A swipe would pass by the composition editor's question whether to leave.
  [Routes.EDIT_PORTFOLIO]: screenOf(loadWealth, 'EditPortfolioNative', { options: NO_SWIPE_BACK }),
  [Routes.EDIT_PORTFOLIO_CONFIRM]: screenOf(loadWealth, 'EditPortfolioConfirm'),
  [Routes.CASH_REBATES]: screenOf(loadWealthDashboard, 'CashRebatesScreen'),
  [Routes.DIVIDENDS]: screenOf(loadWealthDashboard, 'Dividends'),
  [Routes.FEES_PAID]: screenOf(loadWealthDashboard, 'FeesPaidNew'),
  [Routes.PAYOUT_DIVIDEND_HISTORY]: screenOf(loadWealthDashboard, 'PayoutHistory'),
  [Routes.REBALANCING_HISTORY]: screenOf(loadWealthDashboard, 'RebalancingHistory'),
  [Routes.FUTURE_VALUE]: screenOf(loadWealthDashboard, 'FutureValue'),
  [Routes.FIRST_PORTFOLIO_LIVE]: screenOf(loadWealthDashboard, 'FirstPortfolioLive', {
    options: FROM_BOTTOM,
  }),
} satisfies Screens;
