import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRADE_EVENTS } from '@/services/analytics/tradeOrders';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchHoldingPendingOrders } from '@/store/trade-account/orderLists';
import { placeOrder } from '@/store/trade-account/orderThunks';
import { selectPeerPicksPercentage } from '@/store/trade-account/selectors';
import type { Order } from '@/store/trade-account/slice';
import { asPlaced } from '@/trade/orders/entry/asPlaced';
import type {
  ConfirmedOrderValues,
  GetAsked,
  HandleOrderConfirmation,
} from '@/trade/orders/entry/form/orderForm';
import type { TradeSuccessParams } from '@/trade/orders/entry/routeParams';
import { usePlaceOrder } from '@/trade/orders/entry/usePlaceOrder';
import { usePlaceRecurringBuy } from '@/trade/orders/recurring/setup/usePlaceRecurringBuy';
import { hasLimitPrice, hasQuantity, hasTimeInForce } from '@/trade/orders/rules/orderTypeGroups';
import { getRequestBodyOrderDetails } from '@/trade/orders/rules/requestBodies';

import { getEstimatedQuantity } from './estimates';
import { atCurrentPrice, type StockOrder } from './stockOrder';

/** Sends the order, and puts the success screen in the form's place. */
export function useStockPlacement(order: StockOrder, getAsked: GetAsked): HandleOrderConfirmation {
  const { stock, stockId, orderSide, holding } = order;
  const { ticker, country } = stock;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const place = usePlaceOrder();
  const placeRecurringBuy = usePlaceRecurringBuy();
  const isPeerPickSuggested = useAppSelector((state) =>
    Boolean(selectPeerPicksPercentage(state, stockId)),
  );

  return (values, onFinish) => {
    const { orderType } = values;
    if (values.parsedOrderType === ParsedOrderTypeEnum.RECURRING_MARKET_VALUE)
      return placeRecurringBuy({ values, stockId, security: atCurrentPrice(order) }, onFinish);

    const sellableUnits = holding?.sellableUnits;
    const terms = { ticker, country, orderSide };
    const body = getRequestBodyOrderDetails({ ...terms, values, sellableUnits });
    const asked = getRequestBodyOrderDetails({ ...terms, values: getAsked(values) });
    const { sellConfirmation, buyConfirmation } = TRADE_EVENTS;
    const confirmation = orderSide === OrderSideEnum.SELL ? sellConfirmation : buyConfirmation;
    logAnalytics(confirmation(orderType, ticker));
    const loadOpenOrders = () => dispatch(fetchHoldingPendingOrders(stockId));
    place<Order>((done, failed) => dispatch(placeOrder(body, done, failed, asked)), {
      labels: {
        stock: ticker,
        exchange: country,
        side: orderSide,
        quantity: values.estimatedUnits,
        orderType,
      },
      onFinish,
      onUnknown: loadOpenOrders,
      onPlaced: (placed) => {
        const { id, expiryDateTime, tentativeExecutionDateTime } = placed;
        loadOpenOrders();
        navigation.replace(ActRoutes.TRADE_SUCCESS, {
          ...getSummary(order, asPlaced(values, body, placed)),
          orderId: id,
          expiryDateTime: expiryDateTime ?? undefined,
          executionDateTime: tentativeExecutionDateTime ?? values.executionDateTime,
          isPeerPickSuggested,
        });
      },
    });
  };
}

/** The form still holds the prices of types that were tried before; they are no part of the order. */
function getSummary(order: StockOrder, values: ConfirmedOrderValues): TradeSuccessParams {
  const { stock } = order;
  const type = values.orderType;
  return {
    name: stock.name,
    ticker: stock.ticker,
    stockId: order.stockId,
    assetClass: order.assetClass,
    currency: stock.currency,
    side: order.orderSide,
    type,
    isRecurring: false,
    stockHoldings: order.holding,
    currentPrice: values.estimatedPrice || order.price,
    estimatedTxnValue: values.estimatedTxnValue,
    estQuantity: values.estimatedUnits || getEstimatedQuantity(order, values)?.toFixed(),
    ...(hasQuantity(type) ? { quantity: values.quantity } : { value: values.amount }),
    ...(hasLimitPrice(type) && { limitPrice: values.limitPrice }),
    ...(type === ParsedOrderTypeEnum.STOP && { triggerPrice: values.triggerPrice }),
    ...(hasTimeInForce(type) && { timeInForce: values.timeInForce }),
  };
}
