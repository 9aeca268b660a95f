import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { UserFlags } from '@/constants/flags';
import { OrderSideEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { DERIVATIVE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRADE_EVENTS } from '@/services/analytics/tradeOrders';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchHoldingPendingOrders } from '@/store/trade-account/orderLists';
import { placeOrder } from '@/store/trade-account/orderThunks';
import { selectPeerPicksPercentage } from '@/store/trade-account/selectors';
import type { Order } from '@/store/trade-account/slice';
import { showActErrorBanner } from '@/store/ui/slice';
import { selectUserFlag } from '@/store/user/selectors';
import { asPlaced } from '@/trade/orders/entry/asPlaced';
import type {
  ConfirmedOrderValues,
  GetAsked,
  HandleOrderConfirmation,
  HandleSubmit,
} from '@/trade/orders/entry/form/orderForm';
import { usePlaceOrder } from '@/trade/orders/entry/usePlaceOrder';
import { useDropScreenBeneath } from '@/trade/orders/options/useDropScreenBeneath';
import { getRequestBodyOrderDetails } from '@/trade/orders/rules/requestBodies';
import { fetchSecurityDetailsData } from '@/trade/security/store/thunks';

import { isOptionOrderAllowed } from './optionOrder';
import type { OptionOrder } from './useOptionOrder';

/** From the slide to the success screen. An option is never ordered without a question. */
export function useOptionSubmit(order: OptionOrder, getAsked: GetAsked) {
  const { stockId, contract, orderSide, marketHours, position } = order;
  const { ticker, country } = contract;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const dropScreenBeneath = useDropScreenBeneath();
  const place = usePlaceOrder();
  const { trade_screen, trade_success_screen } = useActTranslations();
  const skipsReview = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.AT_SKIP_ORDER_REVIEW),
  );
  const isPeerPickSuggested = useAppSelector((state) =>
    Boolean(selectPeerPicksPercentage(state, stockId)),
  );
  const isSale = orderSide === OrderSideEnum.SELL;

  const handleSubmit: HandleSubmit = (
    { orderType },
    { finishSubmit, openOrderConfirm, openQuickConfirm },
  ) => {
    if (isSale) logAnalytics(TRADE_EVENTS.sellSlide(orderType, ticker));
    finishSubmit();
    if (!isOptionOrderAllowed(order, orderType, marketHours))
      return void dispatch(showActErrorBanner({ title: trade_screen.market_hours_error }));
    if (skipsReview && keyValueStorage.getBoolean(STORAGE_KEYS.FIRST_DERIVATIVE_ORDER_EXECUTED))
      return openQuickConfirm();
    logAnalytics(TRADE_EVENTS.orderReviewLoad(ticker));
    openOrderConfirm();
    keyValueStorage.setBoolean(STORAGE_KEYS.FIRST_DERIVATIVE_ORDER_EXECUTED, true);
  };

  const showSuccess = (values: ConfirmedOrderValues, { id: orderId }: Order) => {
    if (position) dropScreenBeneath();
    navigation.replace(ActRoutes.TRADE_SUCCESS, {
      name: contract.name,
      ticker,
      contractMetaData: { type: contract.type, strikePrice: contract.strikePrice },
      stockId,
      currentPrice: values.estimatedPrice || order.tradePrice,
      assetClass: DERIVATIVE,
      currency: order.currency,
      country,
      side: orderSide,
      type: values.orderType,
      value: values.amount,
      limitPrice: values.limitPrice,
      triggerPrice: values.triggerPrice,
      quantity: values.quantity,
      estQuantity: values.estimatedUnits || values.quantity,
      isRecurring: false,
      expiryDateTime: contract.expirationDate,
      stockHoldings: position ?? order.underlying,
      isPeerPickSuggested,
      title: trade_success_screen.generic_success_caption,
      orderId,
    });
  };

  const handleOrderConfirmation: HandleOrderConfirmation = (values, onFinish) => {
    const { orderType, estimatedUnits } = values;
    const terms = { ticker, country, orderSide };
    const sellableUnits = order.sellable.count;
    const body = getRequestBodyOrderDetails({ ...terms, values, sellableUnits });
    const asked = getRequestBodyOrderDetails({ ...terms, values: getAsked(values) });
    logAnalytics(TRADE_EVENTS[isSale ? 'sellConfirmation' : 'buyConfirmation'](orderType, ticker));
    const refreshUnderlying = () => {
      dispatch(fetchHoldingPendingOrders(stockId));
      dispatch(fetchSecurityDetailsData(stockId));
    };
    place<Order>((done, failed) => dispatch(placeOrder(body, done, failed, asked)), {
      labels: {
        stock: ticker,
        exchange: country,
        side: orderSide,
        quantity: estimatedUnits,
        orderType,
      },
      onFinish,
      onUnknown: refreshUnderlying,
      onPlaced: (placed) => {
        refreshUnderlying();
        showSuccess(asPlaced(values, body, placed), placed);
      },
    });
  };

  return { handleSubmit, handleOrderConfirmation, skipsReview };
}
