import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { MetaFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { ORDERS_EVENTS } from './ordersEvents';
import { OrdersTabs } from './OrdersTabs';

export function OrdersScreen() {
  return (
    <ScreenWrapper>
      <OrdersContainer />
    </ScreenWrapper>
  );
}

function OrdersContainer() {
  const navigation = useAppNavigation();
  const { tab, orderId } = useParams(ActRoutes.ORDERS);
  const texts = useActTranslations().orders_screen;
  const hasRecurringBuys = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.RECURRING_BUY),
  );
  useEffect(() => {
    logAnalytics(ORDERS_EVENTS.screen_loads());
  }, []);
  const openRecurringBuys = () => {
    logAnalytics(ORDERS_EVENTS.recurring_buy_card_click());
    startTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen: ActRoutes.ORDERS });
  };
  return (
    <OrdersTabs
      key={`${tab} ${orderId}`}
      tab={tab}
      orderId={orderId}
      title={texts.orders_details_caption}
      showRecurringBuyCard={hasRecurringBuys}
      onRecurringCardPress={openRecurringBuys}
    />
  );
}
