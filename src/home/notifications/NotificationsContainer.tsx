import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { type useAnimatedScrollHandler } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PagedList } from '@/app/request/usePagedList';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as bell from '@/forms-charts/icons/phosphor/bell';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import type { Notification } from '@/store/trade-user/slice';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { useListAnimation } from '@/ui/hooks/useListAnimation';
import { ZUIAppBarContainer } from '@/ui/surfaces/ZUIAppBarContainer';
import { addPackage } from '@/ui/testIds';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';

import { InAppUpdateHeaderNotification } from './InAppUpdateHeaderNotification';
import { NOTIFICATION_EVENTS } from './notificationEvents';
import { NotificationItem } from './NotificationItem';
import { keyOf, useNotificationList } from './useNotificationList';

export const testIds = addPackage({
  CONTAINER: 'notifications_container',
  LIST: 'notifications_list',
  EMPTY_PAGE: 'notifications_empty_page',
  NOTIFICATION_ITEM: 'notification_item',
  NOTIFICATION_ITEM_CTA: 'notification_item_cta',
});

const Bell = createIcon(bell.regular, { ...phosphor, color: 'B04' });

/** So many rows come in one after the other. */
const ANIMATED_ROWS = 10;

/** Everything that happened to the customer's money, newest first. */
export function NotificationsContainer() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useTranslations().notifications_screen;
  const enter = useEnterAnimation();
  const list = useNotificationList();
  useEffect(() => logAnalytics(NOTIFICATION_EVENTS.screenLoad()), []);

  const renderContent = (bar: Bar) => {
    if (list.isLoading) return <Loader theme="at" />;
    if (list.hasFailed) return <LoadFailed onRetry={list.retry} />;
    if (list.items.length > 0) return <NotificationList list={list} {...bar} />;
    return (
      <SecondaryEmptyView
        icon={Bell}
        iconSize={40}
        title={texts.empty_notification_text}
        description={texts.empty_notification_description_text}
        testID={testIds.EMPTY_PAGE}
      />
    );
  };
  return (
    <View testID={testIds.CONTAINER} style={styles.page}>
      <ZUIAppBarContainer
        title={texts.title}
        showBackButton
        onBackPress={() => navigation.goBack()}
        onInitialAppBarHeighSet={enter.start}
      >
        {(bar) => (
          <Animated.View style={[styles.content, enter.style]}>{renderContent(bar)}</Animated.View>
        )}
      </ZUIAppBarContainer>
    </View>
  );
}

interface Bar {
  scrollHandler: ReturnType<typeof useAnimatedScrollHandler>;
  initialAppBarHeight: number;
}

interface NotificationListProps extends Bar {
  list: PagedList<Notification>;
}

function NotificationList({ list, scrollHandler, initialAppBarHeight }: NotificationListProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { animStyles } = useListAnimation({
    itemSize: ANIMATED_ROWS,
    onAnimComplete: () => endTransaction(SENTRY_TRANSACTIONS.TRADE_NOTIFICATIONS),
  });
  return (
    <Animated.FlatList
      role="list"
      testID={testIds.LIST}
      data={list.items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Animated.View style={animStyles[index]}>
          <NotificationItem
            {...item}
            testID={testIds.NOTIFICATION_ITEM}
            ctaTestID={testIds.NOTIFICATION_ITEM_CTA}
          />
        </Animated.View>
      )}
      ListHeaderComponent={<InAppUpdateHeaderNotification />}
      ListHeaderComponentStyle={list.isLoadingMore && styles.hidden}
      ListFooterComponent={
        list.hasMoreFailed || list.isLoadingMore ? (
          <View role="listitem">
            {list.hasMoreFailed ? (
              <LoadFailed compact onRetry={list.retry} />
            ) : (
              <Loader theme="at" />
            )}
          </View>
        ) : null
      }
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.5}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingTop: initialAppBarHeight + spacing.s3 }]}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { flex: 1 },
  list: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s6 },
  hidden: { display: 'none' },
}));
