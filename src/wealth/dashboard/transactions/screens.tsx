import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import type { TransactionParams, TransactionsParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.TRANSACTIONS]: TransactionsParams;
    [Routes.TRANSACTION_DETAILS]: TransactionParams;
    [Routes.TRANSFER_TIMELINE]: TransactionParams;
  }
}

const area = () => import('@/wealth/dashboard/area');

export const transactionScreens = {
  [Routes.TRANSACTIONS]: screenOf(area, 'TransactionsScreen'),
  [Routes.TRANSACTION_DETAILS]: screenOf(area, 'TransactionDetailsScreen'),
  [Routes.TRANSFER_TIMELINE]: screenOf(area, 'TransferTimelineScreen'),
} satisfies Screens;
