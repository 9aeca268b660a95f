import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import type {
  LowRiskPortfoliosParams,
  PreWithdrawFundsParams,
  WealthFundWithdrawalParams,
} from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.PRE_WITHDRAW_FUNDS]: PreWithdrawFundsParams;
    [Routes.FUND_WITHDRAWAL]: WealthFundWithdrawalParams;
    [Routes.LOWER_RISK_PORTFOLIOS]: LowRiskPortfoliosParams;
  }
}

const area = () => import('@/funding/withdrawals/area');

export const managedWithdrawalScreens = {
  [Routes.PRE_WITHDRAW_FUNDS]: screenOf(area, 'PreWithdrawFunds'),
  [Routes.FUND_WITHDRAWAL]: screenOf(area, 'WealthFundWithdrawal'),
  [Routes.LOWER_RISK_PORTFOLIOS]: screenOf(area, 'LowRiskPortfolios'),
} satisfies Screens;
