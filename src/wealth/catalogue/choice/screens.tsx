import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { loadWealth } from '@/wealth/load';

import type { CashChoiceParams, FundingSourceParams, SuitabilityDashboardParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.CHOOSE_CASH_PORTFOLIO]: CashChoiceParams;
    [Routes.SELECT_FUND_SOURCE]: FundingSourceParams;
    [OnboardingRoutes.PORTFOLIO_SUITABILITY]: SuitabilityDashboardParams;
    [Routes.INCOME_DETAILS]: NoParams;
  }
}

export const choiceScreens = {
  [Routes.CHOOSE_CASH_PORTFOLIO]: screenOf(loadWealth, 'SelectCashPortfolioDashboardScreen'),
  [Routes.SELECT_FUND_SOURCE]: screenOf(loadWealth, 'FundingSourceScreen'),
  [OnboardingRoutes.PORTFOLIO_SUITABILITY]: screenOf(loadWealth, 'SuitabilityDashboardScreen'),
  [Routes.INCOME_DETAILS]: screenOf(loadWealth, 'IncomeDetails'),
} satisfies Screens;
