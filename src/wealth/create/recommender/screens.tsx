/*
 * Maps the recommender's routes to their screens and declares the parameters that two of them
 * take. Every entry goes through `screenOf` with the same `loadWealth` loader and the name of a
 * component.
 */
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWealth } from '@/wealth/load';

import type { Look } from './look';

/**
 * Merges into the app's shared `RouteParams` interface, so these parameters are typed wherever
 * that interface is used, not just here.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.NO_RISK]: { theme?: Look };
    [Routes.SELECT_RECOMMENDER_THEME]: { selectedThemes: string[]; componentTheme?: Look };
  }
}

/**
 * `satisfies` checks the table against `Screens` but keeps the exact set of keys in its type.
 */
export const recommenderScreens = {
  [Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN]: screenOf(loadWealth, 'RecommenderIntroScreen'),
  [Routes.PORTFOLIO_RECOMMENDER_TIME_HORIZON_SCREEN]: screenOf(loadWealth, 'TimeHorizonScreen'),
  [Routes.PORTFOLIO_RISK_PREF_SCREEN]: screenOf(loadWealth, 'RiskPreferenceRecommenderScreen'),
  [Routes.NO_RISK]: screenOf(loadWealth, 'RecNoRisk'),
  [Routes.PORTFOLIO_INVESTMENT_BREAKDOWN_SCREEN]: screenOf(loadWealth, 'InvestmentBreakdownScreen'),
  [Routes.PORTFOLIO_SAVING_MANAGEMENT_SCREEN]: screenOf(loadWealth, 'SavingManagementScreen'),
  [Routes.PORTFOLIO_RECOMMENDER_SUCCESS_SCREEN]: screenOf(loadWealth, 'RecommenderSuccessScreen'),
  [Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN]: screenOf(loadWealth, 'RecommenderResultsScreen'),
  [Routes.SELECT_RECOMMENDER_THEME]: screenOf(loadWealth, 'SelectThemePortfolio'),
} satisfies Screens;
