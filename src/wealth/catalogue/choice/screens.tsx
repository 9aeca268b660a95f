import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { OnboardingRoutes, Routes } from '@/constants/routes';

import type { CashChoiceParams, FundingSourceParams, SuitabilityParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.CHOOSE_CASH_PORTFOLIO]: CashChoiceParams;
    [Routes.SELECT_FUND_SOURCE]: FundingSourceParams;
    [OnboardingRoutes.PORTFOLIO_SUITABILITY]: SuitabilityParams;
    [Routes.INCOME_DETAILS]: NoParams;
  }
}

const area = () => import('@/wealth/area');

export const choiceScreens = {
  [Routes.CHOOSE_CASH_PORTFOLIO]: screenOf(area, 'SelectCashPortfolioDashboardScreen'),
  [Routes.SELECT_FUND_SOURCE]: screenOf(area, 'FundingSourceScreen'),
  [OnboardingRoutes.PORTFOLIO_SUITABILITY]: screenOf(area, 'SuitabilityDashboardScreen'),
  [Routes.INCOME_DETAILS]: screenOf(area, 'IncomeDetails'),
} satisfies Screens;
