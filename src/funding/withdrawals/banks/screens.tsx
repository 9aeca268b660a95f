import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import { loadWithdrawals } from '@/funding/withdrawals/load';

import type { AddBankParams, BankChoiceParams, EditBankParams, NewBankListParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.ADD_BANK]: AddBankParams;
    [ActRoutes.BANK_DETAILS]: BankChoiceParams;
    [ActRoutes.EDIT_BANK]: EditBankParams;
    [Routes.NEW_BANK_LIST]: NewBankListParams;
    [Routes.EDIT_BANK]: EditBankParams;
  }
}

export const bankScreens = {
  [ActRoutes.ADD_BANK]: screenOf(loadWithdrawals, 'AddBankScreen'),
  [ActRoutes.BANK_DETAILS]: screenOf(loadWithdrawals, 'BankListScreen'),
  [ActRoutes.EDIT_BANK]: screenOf(loadWithdrawals, 'EditBankScreen'),
  [Routes.NEW_BANK_LIST]: screenOf(loadWithdrawals, 'NewBankListScreen'),
  [Routes.EDIT_BANK]: screenOf(loadWithdrawals, 'NewEditBankScreen'),
} satisfies Screens;
