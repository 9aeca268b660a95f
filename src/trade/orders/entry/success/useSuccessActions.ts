import { CommonActions, useNavigationState, useRoute } from '@react-navigation/native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { GOTO_LINKS } from '@/constants/links';
import { RecurringBuyTypeEnum } from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { toTicker } from '@/constants/security';
import { AlertType } from '@/constants/trade';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  RECURRING_BUY_EVENTS,
  TRADE_SUCCESS_EVENTS as EVENTS,
} from '@/services/analytics/tradeOrders';
import { startTransaction } from '@/services/tracing';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import type { TradeSuccessParams } from '@/trade/orders/entry/routeParams';

/** The ways on from a placed order. */
export function useSuccessActions(order: TradeSuccessParams) {
  const { isRecurring, stockId, currency, assetClass } = order;
  const navigation = useAppNavigation();
  const addFunds = useAddFundsNavigation('trade_button_clicks');
  const { key } = useRoute();
  const below = useNavigationState(
    ({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name,
  );

  function navigateToOrders() {
    if (!isRecurring) {
      navigation.replace(ActRoutes.ORDERS, { orderId: order.orderId });
      logAnalytics(EVENTS.viewOrdersClick(below));
      return;
    }
    const params = { sourceScreen: ActRoutes.TRADE_SUCCESS };
    if (below === ActRoutes.RECURRING_BUY_STOCK) {
      // The list opens afresh, in place of this screen and of the list that it was opened from.
      navigation.dispatch((state) =>
        CommonActions.reset({
          ...state,
          index: state.index - 1,
          routes: [...state.routes.slice(0, -2), { name: ActRoutes.RECURRING_BUY_STOCK, params }],
        }),
      );
    } else navigation.replace(ActRoutes.RECURRING_BUY_STOCK, params);
    logAnalytics(EVENTS.viewOrdersClickRecurring(below));
  }

  function navigateToHome() {
    logAnalytics((isRecurring ? EVENTS.backToHomeClickRecurring : EVENTS.backToHomeClick)(below));
    DeepLinkService.setDeepLinkData({ url: GOTO_LINKS[ActRoutes.TAB_HOME], isAuthPath: true });
  }

  function createAlert() {
    const ticker = toTicker(stockId);
    logAnalytics(EVENTS.createAlertClick(ticker.symbol, ticker.country));
    startTransaction(SENTRY_TRANSACTIONS.TRADE_CREATE_TARGET_PRICE_ALERTS);
    navigation.navigate(ActRoutes.CREATE_PRICE_ALERT, {
      stockId,
      isEditFlow: false,
      alertData: {
        ticker,
        country: ticker.country,
        currency,
        assetClass,
        alertType: AlertType.TARGET_PRICE,
        sourceScreen: ActRoutes.TRADE_SUCCESS,
      },
    });
  }

  function stayFunded() {
    const frequency = isRecurring === true ? RecurringBuyTypeEnum.MONTHLY : isRecurring;
    logAnalytics(RECURRING_BUY_EVENTS.stayFundedClick(order.ticker ?? order.basketName, frequency));
    addFunds();
  }

  return { navigateToOrders, navigateToHome, createAlert, stayFunded };
}
