import { UserFlags } from '@/constants/flags';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS, TRADE_EVENTS } from '@/services/analytics/tradeOrders';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import { showActErrorBanner } from '@/store/ui/slice';
import { selectUserFlag } from '@/store/user/selectors';
import type {
  GetAsked,
  HandleOrderProceed,
  HandleSubmit,
  OrderFormValues,
} from '@/trade/orders/entry/form/orderForm';
import { isOrderAllowed } from '@/trade/orders/rules/marketHours';
import { checkIsRoundLotValid, isBelowLot } from '@/trade/orders/rules/oddLots';

import { isPennyStockOrder } from './estimates';
import type { StockOrder } from './stockOrder';
import { useStockPlacement } from './useStockPlacement';

const { LIMIT, MARKET_SHARE, RECURRING_MARKET_VALUE } = ParsedOrderTypeEnum;

/** What a slide leads to: a question about lots, a warning, a review, or the order itself. */
export function useStockSubmit(order: StockOrder, getAsked: GetAsked) {
  const { stock, orderSide, assetClass } = order;
  const { ticker, country } = stock;
  const dispatch = useAppDispatch();
  const { market_hours_error } = useActTranslations().trade_screen;
  const marketHours = useAppSelector((state) => selectMarketHours(state, country));
  const skipsReview = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.AT_SKIP_ORDER_REVIEW),
  );
  const skipsPennyWarning = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.AT_SKIP_PENNY_ORDER_REVIEW),
  );
  const handleOrderConfirmation = useStockPlacement(order, getAsked);

  const isInHours = ({ orderType }: OrderFormValues) =>
    isOrderAllowed({ marketHours, orderSide, orderType, assetCountry: country, assetClass });

  const handleOrderProceed: HandleOrderProceed = (values, { finishSubmit, openOrderConfirm }) => {
    // Who is told that the market is closed gets the chance to stop.
    if (skipsReview && isInHours(values)) return handleOrderConfirmation(values, finishSubmit);
    logAnalytics(TRADE_EVENTS.orderReviewLoad(ticker));
    finishSubmit();
    openOrderConfirm();
  };

  const handleSubmit: HandleSubmit = (values, steps) => {
    const { finishSubmit } = steps;
    const hasAnsweredAboutLots = !steps.handleOddLotConfirmation;
    const betterLot = hasAnsweredAboutLots ? undefined : getBetterLot(order, values);
    if (betterLot) {
      finishSubmit();
      return steps.handleOddLotSwitcher(betterLot === 'odd');
    }

    const isAllowed = isInHours(values);
    if (!isAllowed) dispatch(showActErrorBanner({ title: market_hours_error }));
    if (values.parsedOrderType === RECURRING_MARKET_VALUE) {
      finishSubmit();
      if (!isAllowed) return;
      logAnalytics(RECURRING_BUY_EVENTS.handleSubmit(ticker, values.frequency.selectedType));
      return steps.openRecurringConfirm();
    }

    const slide = orderSide === OrderSideEnum.SELL ? TRADE_EVENTS.sellSlide : TRADE_EVENTS.buySlide;
    logAnalytics(slide(values.orderType, ticker));
    if (skipsPennyWarning || !isPennyStockOrder(order, values))
      return handleOrderProceed(values, steps);
    steps.openPennyStockConfirm();
    finishSubmit();
  };

  return { handleSubmit, handleOrderProceed, handleOrderConfirmation };
}

function getBetterLot(order: StockOrder, values: OrderFormValues) {
  if (!order.offersOddLots) return undefined;
  const { stock, orderSide, holding, buyingPower } = order;
  const { parsedOrderType: type, quantity, limitPrice } = values;
  const means = {
    stock,
    orderSide,
    sellableUnits: holding?.sellableUnits,
    limitBuyingPower: buyingPower?.buyingPowerByOrderType?.[LIMIT] ?? buyingPower?.buyingPower,
  };
  if (checkIsRoundLotValid(means, type, quantity, limitPrice)) return 'round';
  return type === MARKET_SHARE && isBelowLot(stock, quantity) ? 'odd' : undefined;
}
