import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';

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

const area = () => import('@/funding/withdrawals/area');

export const bankScreens = {
  [ActRoutes.ADD_BANK]: screenOf(area, 'AddBankScreen'),
  [ActRoutes.BANK_DETAILS]: screenOf(area, 'BankListScreen'),
  [ActRoutes.EDIT_BANK]: screenOf(area, 'EditBankScreen'),
  [Routes.NEW_BANK_LIST]: screenOf(area, 'NewBankListScreen'),
  [Routes.EDIT_BANK]: screenOf(area, 'NewEditBankScreen'),
} satisfies Screens;
