import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';
import type {
  AllFilterEnum,
  ExchangeEnum,
  OptionStatusEnum,
  StatementType,
} from '@/constants/trade';
import { loadTrade } from '@/trade/load';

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

export const holdingsScreens = {
  [ActRoutes.ALERT_SETTINGS]: screenOf(loadTrade, 'ActAlertScreen'),
  [ActRoutes.STOCK_MOVEMENT_ALERT]: screenOf(loadTrade, 'ActStockMovementAlertScreen'),
  [ActRoutes.TARGET_PRICE_ALERT]: screenOf(loadTrade, 'ActTargetPriceAlertScreen'),
  [ActRoutes.CREATE_PRICE_ALERT]: screenOf(loadTrade, 'CreatePriceAlertScreen', {
    for: 'accountHolders',
  }),
  [ActRoutes.CREATE_PRICE_SUCCESS]: screenOf(loadTrade, 'CreatePriceSuccessScreen'),
  [ActRoutes.HOLDINGS]: screenOf(loadTrade, 'HoldingsScreen'),
  [ActRoutes.HOLDING_TOP_MOVERS]: screenOf(loadTrade, 'HoldingTopMoversScreen'),
  [ActRoutes.DIVIDENDS]: screenOf(loadTrade, 'DividendsScreen'),
  [ActRoutes.DIVIDEND_DETAILS]: screenOf(loadTrade, 'DividendsDetail'),
  [ActRoutes.REALIZED_RETURNS]: screenOf(loadTrade, 'RealizedReturns'),
  [ActRoutes.OPTION_HOLDINGS]: screenOf(loadTrade, 'OptionHoldingsListScreen'),
  [ActRoutes.DAY_TRADES]: screenOf(loadTrade, 'DayTradesScreen'),
  [ActRoutes.REPORTS]: screenOf(loadTrade, 'ActReportsScreen'),
  [ActRoutes.TRADE_CONFIRMATIONS]: screenOf(loadTrade, 'TradeConfirmationsScreen'),
  [ActRoutes.MONTHLY_STATEMENTS]: screenOf(loadTrade, 'ActMonthlyStatements'),
  [ActRoutes.TAX_STATEMENTS]: screenOf(loadTrade, 'ActTaxStatements'),
  [ActRoutes.PORTFOLIO_SCREEN]: screenOf(loadTrade, 'AtPortfolio'),
  [ActRoutes.PERFORMANCE_SCREEN]: screenOf(loadTrade, 'PerformanceScreen'),
} satisfies Screens;
