import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';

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

const area = () => import('@/funding/withdrawals/area');

export const brokerageCashScreens = {
  [ActRoutes.FUND_WITHDRAWAL_REASON]: screenOf(area, 'ActFundWithdrawalReason'),
  [ActRoutes.FUND_WITHDRAWAL]: screenOf(area, 'ActFundWithdrawal'),
  [ActRoutes.FUND_WITHDRAWAL_SUCCESS]: screenOf(area, 'ActFundWithdrawalSuccess', {
    options: NO_SWIPE_BACK,
  }),
  [ActRoutes.CONVERT_CURRENCY]: screenOf(area, 'ConvertCurrencyScreen'),
  [ActRoutes.CONVERSION_HISTORY]: screenOf(area, 'ConversionHistoryScreen'),
} satisfies Screens;
