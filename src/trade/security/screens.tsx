import { screenOf, stepOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import type { ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { loadTrade } from '@/trade/load';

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

export const securityScreens = {
  [ActRoutes.STOCK_DETAILS]: screenOf(loadTrade, 'StockDetailsScreen', {
    prefetch: stepOf(loadTrade, 'fetchStockDetails'),
  }),
  [ActRoutes.STOCK_EVENTS]: screenOf(loadTrade, 'StockEventsScreen'),
} satisfies Screens;
