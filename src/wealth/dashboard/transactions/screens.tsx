import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWealthDashboard } from '@/wealth/dashboard/load';

import type { TransactionParams, TransactionsParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.TRANSACTIONS]: TransactionsParams;
    [Routes.TRANSACTION_DETAILS]: TransactionParams;
    [Routes.TRANSFER_TIMELINE]: TransactionParams;
  }
}

export const transactionScreens = {
  [Routes.TRANSACTIONS]: screenOf(loadWealthDashboard, 'TransactionsScreen'),
  [Routes.TRANSACTION_DETAILS]: screenOf(loadWealthDashboard, 'TransactionDetailsScreen'),
  [Routes.TRANSFER_TIMELINE]: screenOf(loadWealthDashboard, 'TransferTimelineScreen'),
} satisfies Screens;
