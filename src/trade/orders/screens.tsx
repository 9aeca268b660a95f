import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import type { Holding } from '@/store/trade-account/slice';

import type { TradeExecutionParams, TradeSuccessParams } from './entry/routeParams';
import type { OrderDetailsParams } from './list/details/OrderDetailsScreen';
import type { DerivativeHolding } from './options/contract/position';
import type { RecurringBuyEditParams } from './recurring/edit/routeParams';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** Of the underlying security. */
    [ActRoutes.OPTIONS_LIST]: { stockId: string };
    [ActRoutes.CONTRACT_DETAILS]: { option: Holding };
    [ActRoutes.EXERCISE_CONTRACT]: { contract: DerivativeHolding };
    [ActRoutes.HOLDINGS_STOCK]: { securityId: string };
    [ActRoutes.ORDER_DETAILS]: OrderDetailsParams;
    [ActRoutes.RECURRING_BUY_EDIT]: RecurringBuyEditParams;
    [ActRoutes.RECURRING_BUY_STOCK]: { sourceScreen?: string };
    [ActRoutes.TRADE_EXECUTION]: TradeExecutionParams;
    [ActRoutes.TRADE_SUCCESS]: TradeSuccessParams;
  }
}

const area = () => import('@/trade/area');

export const orderScreens = {
  [ActRoutes.RECURRING_BUY_STOCK]: screenOf(area, 'RecurringBuyScreen'),
  [ActRoutes.RECURRING_BUY_EDIT]: screenOf(area, 'EditOrderScreen'),
  [ActRoutes.RECURRING_BUY_INTRO]: screenOf(area, 'RecurringBuyIntroScreen'),
  [Routes.AUTO_INVEST_FAQ]: screenOf(area, 'AutoInvestFAQ'),
  [ActRoutes.OPTIONS_LIST]: screenOf(area, 'OptionsListScreen'),
  [ActRoutes.CONTRACT_DETAILS]: screenOf(area, 'ContractDetailsScreen'),
  [ActRoutes.EXERCISE_CONTRACT]: screenOf(area, 'ExerciseContractScreen'),
  [ActRoutes.TRADE_EXECUTION]: screenOf(area, 'TradeScreen'),
  [ActRoutes.TRADE_SUCCESS]: screenOf(area, 'TradeSuccessScreen'),
  [ActRoutes.ORDERS]: screenOf(area, 'OrdersScreen'),
  [ActRoutes.HOLDINGS_STOCK]: screenOf(area, 'HoldingStockScreen'),
  [ActRoutes.ORDER_DETAILS]: screenOf(area, 'OrderDetailsScreen'),
} satisfies Screens;
