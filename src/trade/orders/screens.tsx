import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import type { OrdersTabRouteKeyEnum } from '@/store/trade-account/orderFilters';
import type { Holding } from '@/store/trade-account/slice';
import { loadTrade } from '@/trade/load';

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
    /** The tab that is shown first, or an order that is in it. */
    [ActRoutes.ORDERS]: { tab?: OrdersTabRouteKeyEnum; orderId?: string };
    [ActRoutes.ORDER_DETAILS]: OrderDetailsParams;
    [ActRoutes.RECURRING_BUY_EDIT]: RecurringBuyEditParams;
    [ActRoutes.RECURRING_BUY_STOCK]: { sourceScreen?: string };
    [ActRoutes.TRADE_EXECUTION]: TradeExecutionParams;
    [ActRoutes.TRADE_SUCCESS]: TradeSuccessParams;
  }
}

export const orderScreens = {
  [ActRoutes.RECURRING_BUY_STOCK]: screenOf(loadTrade, 'RecurringBuyScreen'),
  [ActRoutes.RECURRING_BUY_EDIT]: screenOf(loadTrade, 'EditOrderScreen'),
  [ActRoutes.RECURRING_BUY_INTRO]: screenOf(loadTrade, 'RecurringBuyIntroScreen'),
  [Routes.AUTO_INVEST_FAQ]: screenOf(loadTrade, 'AutoInvestFAQ'),
  [ActRoutes.OPTIONS_LIST]: screenOf(loadTrade, 'OptionsListScreen'),
  [ActRoutes.CONTRACT_DETAILS]: screenOf(loadTrade, 'ContractDetailsScreen'),
  [ActRoutes.EXERCISE_CONTRACT]: screenOf(loadTrade, 'ExerciseContractScreen'),
  [ActRoutes.TRADE_EXECUTION]: screenOf(loadTrade, 'TradeScreen'),
  [ActRoutes.TRADE_SUCCESS]: screenOf(loadTrade, 'TradeSuccessScreen'),
  [ActRoutes.ORDERS]: screenOf(loadTrade, 'OrdersScreen'),
  [ActRoutes.HOLDINGS_STOCK]: screenOf(loadTrade, 'HoldingStockScreen'),
  [ActRoutes.ORDER_DETAILS]: screenOf(loadTrade, 'OrderDetailsScreen'),
} satisfies Screens;
