import { useEffect, useEffectEvent } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { SecurityTypeEnum } from '@/constants/trade';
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

/** Asks once what an order would come to. If the brokerage doesn't say, the error banner shows why. */
export function useOrderEstimate(order: ReviewedOrder, onFailure: () => void) {
  const dispatch = useAppDispatch();
  const { general } = useActTranslations();
  const isEnabled = canBeEstimated(order);
  const { data } = useLoad<Answer>((done) => dispatch(fetchEstimate(order, done)), { isEnabled });

  const refusal = data?.refusal;
  const giveUp = useEffectEvent((message?: string) => {
    dispatch(showActErrorBanner({ title: general.error_text, message }));
    onFailure();
  });
  useEffect(() => {
    if (refusal) giveUp(refusal.message);
  }, [refusal]);

  return { estimate: data?.estimate, isAwaited: isEnabled && !data?.estimate };
}
