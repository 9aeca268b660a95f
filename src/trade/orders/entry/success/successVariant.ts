import { splitStockId } from '@/constants/security';
import { SecurityTypeEnum } from '@/constants/trade';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRADE_SUCCESS_EVENTS as EVENTS } from '@/services/analytics/tradeOrders';
import type { TradeSuccessParams } from '@/trade/orders/entry/routeParams';

export type SuccessVariant = 'single' | 'basket' | 'recurring' | 'recurringEdit';

export function getSuccessVariant({
  isRecurring,
  securityType,
  title,
}: TradeSuccessParams): SuccessVariant {
  // Of the recurring buys only an edited one brings a headline.
  if (isRecurring && title) return 'recurringEdit';
  if (securityType === SecurityTypeEnum.BASKET) return 'basket';
  return isRecurring ? 'recurring' : 'single';
}

export function logSuccessLoad(order: TradeSuccessParams) {
  const { ticker, stockId, isRecurring, stockHoldings, isPeerPickSuggested } = order;
  const variant = getSuccessVariant(order);
  if (variant === 'recurringEdit') {
    logAnalytics(EVENTS.screenLoadRecurringEdit());
    return;
  }
  if (variant === 'basket') logAnalytics(EVENTS.basketOrderScreenLoad(order.basketName));
  else if (variant === 'recurring') logAnalytics(EVENTS.screenLoadRecurring(ticker, isRecurring));
  else
    logAnalytics(
      EVENTS.screenLoad(
        ticker,
        splitStockId(stockId).exchange,
        Boolean(stockHoldings),
        isPeerPickSuggested,
      ),
    );
  logAnalytics(EVENTS.orderPlacedAppsFlyerEvent());
}
