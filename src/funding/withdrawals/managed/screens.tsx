import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWithdrawals } from '@/funding/withdrawals/load';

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

export const managedWithdrawalScreens = {
  [Routes.PRE_WITHDRAW_FUNDS]: screenOf(loadWithdrawals, 'PreWithdrawFunds'),
  [Routes.FUND_WITHDRAWAL]: screenOf(loadWithdrawals, 'WealthFundWithdrawal'),
  [Routes.LOWER_RISK_PORTFOLIOS]: screenOf(loadWithdrawals, 'LowRiskPortfolios'),
} satisfies Screens;
