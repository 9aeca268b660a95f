import { useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeOrders';
import { endTransaction } from '@/services/tracing';
import type { OrderFormValues } from '@/trade/orders/entry/form/orderForm';
import { RecurringAmountField } from '@/trade/orders/recurring/setup/RecurringAmountField';

import { AmountEstimate } from './AmountEstimate';
import { atCurrentPrice, type StockOrder } from './stockOrder';

/** The amount of a recurring buy. The form adds its frequency. */
export function RecurringFields({ order, values }: { order: StockOrder; values: OrderFormValues }) {
  const source = useNavigationState(
    ({ routes }) =>
      routes[routes.findIndex(({ name }) => name === ActRoutes.TRADE_EXECUTION) - 1]?.name,
  );
  useEffect(() => {
    endTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    logAnalytics(RECURRING_BUY_EVENTS.screenLoad(source));
  }, [source]);
  return (
    <View style={{ flexGrow: 1, justifyContent: 'center' }}>
      <RecurringAmountField security={atCurrentPrice(order)}>
        <AmountEstimate order={order} values={values} />
      </RecurringAmountField>
    </View>
  );
}
