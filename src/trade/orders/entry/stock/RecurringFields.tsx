import { useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeOrders';
import { RecurringAmountField } from '@/trade/orders/recurring/setup/RecurringAmountField';
import { ActRoutes } from '@/constants/routes';

import { atCurrentPrice, type StockOrder } from './stockOrder';

/** The amount of a recurring buy. The form adds its frequency. */
export function RecurringFields({ order }: { order: StockOrder }) {
  const source = useNavigationState(
    ({ routes }) =>
      routes[routes.findIndex(({ name }) => name === ActRoutes.TRADE_EXECUTION) - 1]?.name,
  );
  useEffect(() => {
    logAnalytics(RECURRING_BUY_EVENTS.screenLoad(source));
  }, [source]);
  return (
    <View style={{ flexGrow: 1, justifyContent: 'center' }}>
      <RecurringAmountField security={atCurrentPrice(order)} />
    </View>
  );
}
