import { type ComponentProps, useRef, useState } from 'react';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { OrdersTabRouteKeyEnum } from '@/store/trade-account/orderFilters';
import type { Order } from '@/store/trade-account/slice';
import { HOLDINGS_STOCK_EVENTS } from '@/trade/holdings-watch/holdings/holdingsEvents';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';

import { ALL_ORDERS, isFiltered } from './appliedFilter';
import { ORDERS_EVENTS } from './ordersEvents';
import { FilterControl, OrdersFilterButton } from './OrdersFilterButton';
import { OrdersFilterModal } from './OrdersFilterModal';
import { OrdersTabContainer, type OrdersTabHandle } from './OrdersTabContainer';

interface OrdersTabsProps extends Pick<
  ComponentProps<typeof BrandTabWrapper>,
  'title' | 'renderBar'
> {
  /** Without it: the orders of all securities. */
  securityId?: string;
  /** Shown first; else the open orders. */
  tab?: string;
  /** The tab that holds it is shown as soon as it is found. */
  orderId?: string;
  /** Above the open orders. */
  showRecurringBuyCard?: boolean;
  onRecurringCardPress?: () => void;
}

/** Open and past orders under one header and one filter. */
export function OrdersTabs({
  securityId,
  tab: firstTab,
  orderId,
  showRecurringBuyCard = false,
  onRecurringCardPress,
  ...header
}: OrdersTabsProps) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().orders_screen;
  const [appliedFilter, setAppliedFilter] = useState(ALL_ORDERS);
  const [isFilterShown, setFilterShown] = useState(false);
  const initialIndex = firstTab === OrdersTabRouteKeyEnum.PAST ? 1 : 0;
  const [index, setIndex] = useState(initialIndex);
  const [soughtId, setSoughtId] = useState(orderId);
  const tabs = useRef<{ setTabIndex: (index: number) => void }>(null);
  const pending = useRef<OrdersTabHandle>(null);
  const past = useRef<OrdersTabHandle>(null);
  const routes = [
    { key: OrdersTabRouteKeyEnum.PENDING, title: texts.open_tab },
    { key: OrdersTabRouteKeyEnum.PAST, title: texts.past_tab },
  ];

  const refreshData = () => {
    pending.current?.refreshData();
    past.current?.refreshData();
  };
  const showFound = (tab: number) => {
    setSoughtId(undefined);
    if (tab !== index) tabs.current?.setTabIndex(tab);
  };
  const openOrder = ({ id, ticker, side, status }: Order) => {
    if (securityId) logAnalytics(HOLDINGS_STOCK_EVENTS.orderCardClick(ticker.symbol, side, status));
    logAnalytics(ORDERS_EVENTS.order_detail_card_click());
    navigation.navigate(ActRoutes.ORDER_DETAILS, {
      orderId: id,
      securityId,
      onCancel: toRouteCallback(refreshData),
    });
  };
  return (
    <FilterControl
      value={{ isActive: isFiltered(appliedFilter), open: () => setFilterShown(true) }}
    >
      <BrandTabWrapper
        {...header}
        ref={tabs}
        showBackButton
        initialIndex={initialIndex}
        routes={routes}
        RightComponent={OrdersFilterButton}
        renderScene={(scene) => {
          const tabKey = scene.route.key;
          const isPending = tabKey === OrdersTabRouteKeyEnum.PENDING;
          return (
            <OrdersTabContainer
              ref={isPending ? pending : past}
              scene={scene}
              tabKey={tabKey}
              isActive={tabKey === routes[index]?.key}
              appliedFilter={appliedFilter}
              securityId={securityId}
              soughtId={soughtId}
              onFound={() => showFound(isPending ? 0 : 1)}
              showHeaderLabels={!securityId}
              showRecurringBuyCard={showRecurringBuyCard && isPending}
              onRecurringCardPress={onRecurringCardPress}
              onOrderCardPress={openOrder}
            />
          );
        }}
        onTabIndexChange={setIndex}
        onBackPress={navigation.goBack}
      />
      <OrdersFilterModal
        isVisible={isFilterShown}
        appliedFilter={appliedFilter}
        showTypes={!securityId}
        onApply={(filter) => {
          setAppliedFilter(filter);
          setFilterShown(false);
        }}
        onDismiss={() => setFilterShown(false)}
      />
    </FilterControl>
  );
}
