import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import type { Look } from './look';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.NO_RISK]: { theme?: Look };
    /** Whoever has a basket sees it there, also when the caller didn't know of it. */
    [Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN]: { isViewBasket?: boolean };
    [Routes.SELECT_RECOMMENDER_THEME]: { selectedThemes: string[]; componentTheme?: Look };
  }
}

const area = () => import('@/wealth/area');

export const recommenderScreens = {
  [Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN]: screenOf(area, 'RecommenderIntroScreen'),
  [Routes.PORTFOLIO_RECOMMENDER_TIME_HORIZON_SCREEN]: screenOf(area, 'TimeHorizonScreen'),
  [Routes.PORTFOLIO_RISK_PREF_SCREEN]: screenOf(area, 'RiskPreferenceRecommenderScreen'),
  [Routes.NO_RISK]: screenOf(area, 'RecNoRisk'),
  [Routes.PORTFOLIO_INVESTMENT_BREAKDOWN_SCREEN]: screenOf(area, 'InvestmentBreakdownScreen'),
  [Routes.PORTFOLIO_SAVING_MANAGEMENT_SCREEN]: screenOf(area, 'SavingManagementScreen'),
  [Routes.PORTFOLIO_RECOMMENDER_SUCCESS_SCREEN]: screenOf(area, 'RecommenderSuccessScreen'),
  [Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN]: screenOf(area, 'RecommenderResultsScreen'),
  [Routes.SELECT_RECOMMENDER_THEME]: screenOf(area, 'SelectThemePortfolio'),
} satisfies Screens;
