import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWithdrawals } from '@/funding/withdrawals/load';

import type { InternalTransferParams, ManageFundsParams, WithdrawToCashParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.MANAGE_FUNDS]: ManageFundsParams;
    [Routes.INTERNAL_TRANSFER]: InternalTransferParams;
    [Routes.WITHDRAW_TO_CASH]: WithdrawToCashParams;
  }
}

export const transferScreens = {
  [Routes.MANAGE_FUNDS]: screenOf(loadWithdrawals, 'ManageFundsScreen'),
  [Routes.INTERNAL_TRANSFER]: screenOf(loadWithdrawals, 'InternalTransfer', {
    options: NO_SWIPE_BACK,
  }),
  [Routes.WITHDRAW_TO_CASH]: screenOf(loadWithdrawals, 'WithdrawToCash'),
} satisfies Screens;
