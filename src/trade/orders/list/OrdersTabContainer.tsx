import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { OrdersTabRouteKeyEnum } from '@/store/trade-account/orderFilters';
import type { Order } from '@/store/trade-account/slice';
import { RecurringBuyCard } from '@/trade/orders/card/RecurringBuyCard';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { useListAnimation } from '@/ui/hooks/useListAnimation';
import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { isFiltered } from './appliedFilter';
import { OrderRow } from './OrderRow';
import { testIDs } from './testIDs';
import { keyOf, type OrdersQuery, useOrdersList } from './useOrdersList';

const ANIMATION = { itemSize: 10, onAnimComplete: () => undefined };

export interface OrdersTabHandle {
  /** Loads the tab anew from its first page. */
  refreshData: () => void;
}

interface OrdersTabContainerProps extends OrdersQuery {
  /** Joins the list to the header above it. */
  scene: BrandSceneProps;
  onOrderCardPress: (order: Order) => void;
  /** Called once this tab holds the order with `soughtId`. */
  onFound: () => void;
  soughtId?: string;
  showRecurringBuyCard?: boolean;
  onRecurringCardPress?: () => void;
  showHeaderLabels?: boolean;
  ref: Ref<OrdersTabHandle>;
}

export function OrdersTabContainer({
  scene,
  onOrderCardPress,
  onFound,
  soughtId,
  showRecurringBuyCard = false,
  onRecurringCardPress,
  showHeaderLabels = true,
  ref,
  ...query
}: OrdersTabContainerProps) {
  const styles = useStyles();
  const texts = useActTranslations().orders_screen;
  const list = useOrdersList(query);
  const { items } = list;
  const scrolling = useTabScene(scene);
  const { animStyles } = useListAnimation({ ...ANIMATION, isLoading: items.length === 0 });
  const isFound = items.some(({ id }) => id === soughtId);
  const tellFound = useEffectEvent(onFound);
  useEffect(() => {
    if (isFound) tellFound();
  }, [isFound]);
  useImperativeHandle(ref, () => ({ refreshData: list.refresh }));

  const header = (
    <>
      {showRecurringBuyCard && (
        <RecurringBuyCard
          bypassOnPressCheck
          testID={testIDs.RECURRING_BUY_CARD}
          style={styles.above}
          onPress={onRecurringCardPress}
        />
      )}
      {list.hasRefreshFailed && (
        <LoadFailed compact message={texts.error_text} onRetry={list.refresh} />
      )}
      {showHeaderLabels && items.length > 0 && (
        <View aria-hidden style={[styles.above, styles.labels]}>
          {[texts.left_col_header_text, texts.right_col_header_text].map((label) => (
            <ZUITextView key={label} variant="Caption1-Reg" color="B03">
              {label}
            </ZUITextView>
          ))}
        </View>
      )}
    </>
  );
  const footer = list.hasMoreFailed ? (
    <LoadFailed compact onRetry={list.retry} />
  ) : list.isLoadingMore ? (
    <Loader theme="at" style={styles.more} />
  ) : null;
  const empty = list.isLoading ? (
    <Loader theme="at" size="large" style={styles.fill} />
  ) : list.hasFailed ? (
    <LoadFailed message={texts.error_text} onRetry={list.retry} />
  ) : (
    <NoOrders {...query} />
  );
  return (
    <RefreshableList<Order>
      {...scrolling}
      animated
      testID={testIDs.LIST}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Animated.View style={animStyles[index]}>
          <OrderRow
            order={item}
            before={items[index - 1]}
            after={items[index + 1]}
            onPress={onOrderCardPress}
          />
        </Animated.View>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      refreshing={list.isRefreshing}
      progressViewOffset={scene.paddingTop}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingTop: scene.paddingTop }]}
      onRefresh={list.refresh}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.5}
    />
  );
}

function NoOrders({ tabKey, appliedFilter }: OrdersQuery) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().orders_screen;
  return (
    <SecondaryEmptyView
      icon={EmptyDrawing}
      iconSize={160}
      title={
        tabKey === OrdersTabRouteKeyEnum.PAST ? texts.empty_past_title : texts.empty_open_title
      }
      description={
        isFiltered(appliedFilter) ? texts.empty_filtered_description : texts.empty_description
      }
      buttonText={texts.explore_cta}
      buttonVariant="outlined"
      onButtonPress={() => navigation.navigate(ActRoutes.DISCOVER)}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flexGrow: 1, paddingHorizontal: spacing.s4, paddingBottom: spacing.s6 },
  above: { marginTop: spacing.s4 },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  fill: { flex: 1 },
  more: { width: 50, height: 50, alignSelf: 'center' },
}));
