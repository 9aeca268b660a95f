import { useEffect, useEffectEvent, useState } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { DERIVATIVE, SecurityTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import {
  getBasketOrderEstimates,
  getCustomBasketOrderEstimates,
  getOrderEstimates,
  type OrderEstimate,
} from '@/store/trade-account/orderThunks';
import { showActErrorBanner } from '@/store/ui/slice';
import {
  getBasketRequest,
  getCustomBasketRequest,
} from '@/trade/orders/entry/basket/basketRequests';
import type { OrderSheetProps } from '@/trade/orders/entry/form/orderForm';
import { hasTimeInForce } from '@/trade/orders/rules/orderTypeGroups';
import { getRequestBodyOrderDetails } from '@/trade/orders/rules/requestBodies';

export type ReviewedOrder = Pick<
  OrderSheetProps,
  'security' | 'values' | 'orderSide' | 'isRecurringBuy'
>;

interface Answer {
  estimate?: OrderEstimate;
  refusal?: { message?: string };
}

/** The prices of a recurring buy are those of days to come. */
const canBeEstimated = ({ security, isRecurringBuy }: ReviewedOrder) =>
  security.securityType !== SecurityTypeEnum.BASKET ||
  (!isRecurringBuy && (!security.isCustom || security.composition !== undefined));

function fetchEstimate(
  { security, values, orderSide }: ReviewedOrder,
  done: (answer: Answer) => void,
) {
  const callbacks = [
    (estimate: OrderEstimate) => done({ estimate }),
    (_: unknown, message?: string) => done({ refusal: { message } }),
  ] as const;
  if (security.securityType !== SecurityTypeEnum.BASKET)
    return getOrderEstimates(
      getRequestBodyOrderDetails({ ...security, values, orderSide }),
      ...callbacks,
    );
  return security.isCustom
    ? getCustomBasketOrderEstimates(getCustomBasketRequest(security, values.value), ...callbacks)
    : getBasketOrderEstimates(getBasketRequest(security, values.value), ...callbacks);
}

/**
 * How far the price may move before an estimate no longer says what a market order will cost. An option swings by more
 * than a hundredth from one second to the next, and a cheap one by more than a tenth with every cent: estimated each
 * time, an order for it could hardly be confirmed.
 */
const getLeeway = ({ security }: ReviewedOrder, price: number) =>
  security.securityType !== SecurityTypeEnum.BASKET && security.assetClass === DERIVATIVE
    ? Math.max(price * 0.1, 0.02)
    : price * 0.01;

/** The price that a market order follows; none for those that name their own, and for a basket's many. */
const getFollowedPrice = ({ security, values }: ReviewedOrder) =>
  security.securityType === SecurityTypeEnum.BASKET || hasTimeInForce(values.orderType)
    ? 0
    : (security.currentPrice ?? 0);

/**
 * Asks what an order would come to, and again when the market has moved. If the brokerage doesn't say, the error banner
 * shows why. While an answer is awaited, nothing may be confirmed.
 */
export function useOrderEstimate({
  showLoader: isPlacing,
  onDismiss,
  ...order
}: ReviewedOrder & Pick<OrderSheetProps, 'showLoader' | 'onDismiss'>) {
  const dispatch = useAppDispatch();
  const { general } = useActTranslations();
  const isEnabled = canBeEstimated(order);
  const { data, isRefreshing, refresh } = useLoad<Answer>(
    (done) => dispatch(fetchEstimate(order, done)),
    { isEnabled },
  );

  const price = getFollowedPrice(order);
  const [estimatedAt, setEstimatedAt] = useState(price);
  // What has been confirmed stays as it was.
  if (!isPlacing && Math.abs(price - estimatedAt) > getLeeway(order, estimatedAt)) {
    setEstimatedAt(price);
    refresh();
  }

  const refusal = data?.refusal;
  const giveUp = useEffectEvent((message?: string) => {
    dispatch(showActErrorBanner({ title: general.error_text, message }));
    onDismiss();
  });
  useEffect(() => {
    if (refusal) giveUp(refusal.message);
  }, [refusal]);

  return {
    estimate: data?.estimate,
    isAwaited: isEnabled && (isRefreshing || !data?.estimate),
  };
}
