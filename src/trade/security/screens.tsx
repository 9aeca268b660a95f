import type { PrefetchStep } from '@/app/navigation/navigation';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import type { ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { isStockId } from '@/constants/security';
import { getStore } from '@/store/access';
import { getIsTradeInitialised } from '@/store/user/selectors';
import { loadTrade } from '@/trade/load';

import { fetchDynamicInitialData, fetchStaticInitialData } from './store/thunks';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.STOCK_DETAILS]: {
      /** "AAPL:US" */
      securityId: string;
      sourceScreen?: string;
      /** The campaign whose link led here: orders of the next two hours are credited to it. */
      utm_campaign?: string;
      /** Goes on to the order screen at once, with the order type below. */
      redirectToTradeExecution?: boolean;
      orderTypeForTradeExecution?: ParsedOrderTypeEnum;
    };
    [ActRoutes.STOCK_EVENTS]: { stockId: string };
  }
}

/** Before the brokerage has started, the screen waits for that and loads by itself. */
const fetchStockDetails: PrefetchStep = (dispatch, params) => {
  const stockId = params?.securityId;
  if (!isStockId(stockId) || !getIsTradeInitialised(getStore().getState())) return true;
  dispatch(fetchDynamicInitialData(stockId));
  dispatch(fetchStaticInitialData(stockId));
};

export const securityScreens = {
  [ActRoutes.STOCK_DETAILS]: screenOf(loadTrade, 'StockDetailsScreen', {
    prefetch: fetchStockDetails,
  }),
  [ActRoutes.STOCK_EVENTS]: screenOf(loadTrade, 'StockEventsScreen'),
} satisfies Screens;
