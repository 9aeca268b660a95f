import { Fragment } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { Load } from '@/app/request/useLoad';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS, PENDING_ORDERS_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppSelector } from '@/store/hooks';
import { OrdersTabRouteKeyEnum } from '@/store/trade-account/orderFilters';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { ListHeading } from '@/trade/holdings-watch/holdings/ListHeading';
import { OrderCard } from '@/trade/orders/card/OrderCard';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { RowsSkeleton } from '@/ui/feedback/RowsSkeleton';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';

import { EmptyList } from './EmptyList';

const SHOWN = 3;

/** The customer's orders that the market still has to fill. */
export function OpenOrders({ load }: { load: Load }) {
  const navigation = useAppNavigation();
  const { holdings_screen, orders_screen } = useActTranslations();
  const orders = useAppSelector(selectHomePendingOrders);
  // An order may have been placed or filled since the list was last loaded.
  if (load.hasFailed || load.hasRefreshFailed) return <LoadFailed compact onRetry={load.retry} />;
  if (orders.length === 0 && load.isLoading) return <RowsSkeleton />;
  if (orders.length === 0)
    return (
      <EmptyList
        text={holdings_screen.orders_empty_view_text}
        ctaText={holdings_screen.explore_cta}
        onPress={() => {
          logAnalytics(HOME_EVENTS.openOrderExploreClick());
          navigation.navigate(ActRoutes.DISCOVER);
        }}
      >
        <ZUITextButton
          upperCase
          textVariant="Label3-Wide"
          onPress={() => navigation.navigate(ActRoutes.ORDERS, { tab: OrdersTabRouteKeyEnum.PAST })}
        >
          {holdings_screen.view_past_orders_cta}
        </ZUITextButton>
      </EmptyList>
    );
  return (
    <>
      <ListHeading
        left={orders_screen.left_col_header_text}
        right={orders_screen.right_col_header_text}
      />
      {orders.slice(0, SHOWN).map((order, index) => (
        <Fragment key={order.id}>
          {index > 0 && <ZUIDivider color="B05" />}
          <OrderCard
            order={order}
            onPress={({ id, ticker }) => {
              logAnalytics(PENDING_ORDERS_EVENTS.pendingCardClick(ticker.symbol));
              navigation.navigate(ActRoutes.ORDER_DETAILS, { orderId: id });
            }}
          />
        </Fragment>
      ))}
      <ViewAllCta
        onPress={() => {
          logAnalytics(HOME_EVENTS.openOrdersViewAllClick());
          logAnalytics(PENDING_ORDERS_EVENTS.viewMoreClick());
          navigation.navigate(ActRoutes.ORDERS);
        }}
      />
    </>
  );
}
