import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';
import type {
  AllFilterEnum,
  ExchangeEnum,
  OptionStatusEnum,
  StatementType,
} from '@/constants/trade';

import type { CreatePriceAlertParams } from './alerts/create/routeParams';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.HOLDING_TOP_MOVERS]: { exchange?: ExchangeEnum };
    [ActRoutes.DIVIDENDS]: { exchange?: ExchangeEnum };
    [ActRoutes.DIVIDEND_DETAILS]: { stockId: string };
    [ActRoutes.REALIZED_RETURNS]: { exchange?: ExchangeEnum };
    [ActRoutes.OPTION_HOLDINGS]: { status?: OptionStatusEnum | AllFilterEnum };
    [ActRoutes.TAX_STATEMENTS]: { statementType?: StatementType };
    [ActRoutes.CREATE_PRICE_ALERT]: CreatePriceAlertParams;
    [ActRoutes.CREATE_PRICE_SUCCESS]: { name: string; sourceScreen: string };
    /** With the name of the security whose alert has just been changed. */
    [ActRoutes.TARGET_PRICE_ALERT]: { showEditSuccess?: string };
  }
}

const area = () => import('@/trade/area');

export const holdingsScreens = {
  [ActRoutes.ALERT_SETTINGS]: screenOf(area, 'ActAlertScreen'),
  [ActRoutes.STOCK_MOVEMENT_ALERT]: screenOf(area, 'ActStockMovementAlertScreen'),
  [ActRoutes.TARGET_PRICE_ALERT]: screenOf(area, 'ActTargetPriceAlertScreen'),
  [ActRoutes.CREATE_PRICE_ALERT]: screenOf(area, 'CreatePriceAlertScreen'),
  [ActRoutes.CREATE_PRICE_SUCCESS]: screenOf(area, 'CreatePriceSuccessScreen'),
  [ActRoutes.HOLDINGS]: screenOf(area, 'HoldingsScreen'),
  [ActRoutes.HOLDING_TOP_MOVERS]: screenOf(area, 'HoldingTopMoversScreen'),
  [ActRoutes.DIVIDENDS]: screenOf(area, 'DividendsScreen'),
  [ActRoutes.DIVIDEND_DETAILS]: screenOf(area, 'DividendsDetail'),
  [ActRoutes.REALIZED_RETURNS]: screenOf(area, 'RealizedReturns'),
  [ActRoutes.OPTION_HOLDINGS]: screenOf(area, 'OptionHoldingsListScreen'),
  [ActRoutes.DAY_TRADES]: screenOf(area, 'DayTradesScreen'),
  [ActRoutes.REPORTS]: screenOf(area, 'ActReportsScreen'),
  [ActRoutes.TRADE_CONFIRMATIONS]: screenOf(area, 'TradeConfirmationsScreen'),
  [ActRoutes.MONTHLY_STATEMENTS]: screenOf(area, 'ActMonthlyStatements'),
  [ActRoutes.TAX_STATEMENTS]: screenOf(area, 'ActTaxStatements'),
  [ActRoutes.PORTFOLIO_SCREEN]: screenOf(area, 'AtPortfolio'),
  [ActRoutes.PERFORMANCE_SCREEN]: screenOf(area, 'PerformanceScreen'),
} satisfies Screens;
