import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';
import { loadWithdrawals } from '@/funding/withdrawals/load';

import type {
  ActFundWithdrawalParams,
  ActFundWithdrawalSuccessParams,
  ConvertCurrencyParams,
} from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.FUND_WITHDRAWAL_REASON]: NoParams;
    [ActRoutes.FUND_WITHDRAWAL]: ActFundWithdrawalParams;
    [ActRoutes.FUND_WITHDRAWAL_SUCCESS]: ActFundWithdrawalSuccessParams;
    [ActRoutes.CONVERT_CURRENCY]: ConvertCurrencyParams;
    [ActRoutes.CONVERSION_HISTORY]: NoParams;
  }
}

export const brokerageCashScreens = {
  [ActRoutes.FUND_WITHDRAWAL_REASON]: screenOf(loadWithdrawals, 'ActFundWithdrawalReason'),
  [ActRoutes.FUND_WITHDRAWAL]: screenOf(loadWithdrawals, 'ActFundWithdrawal'),
  [ActRoutes.FUND_WITHDRAWAL_SUCCESS]: screenOf(loadWithdrawals, 'ActFundWithdrawalSuccess', {
    options: NO_SWIPE_BACK,
  }),
  [ActRoutes.CONVERT_CURRENCY]: screenOf(loadWithdrawals, 'ConvertCurrencyScreen'),
  [ActRoutes.CONVERSION_HISTORY]: screenOf(loadWithdrawals, 'ConversionHistoryScreen'),
} satisfies Screens;
