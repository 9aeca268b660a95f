import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { startTransaction } from '@/services/tracing';
import { AlarmClock } from '@/trade/holdings-watch/alerts/alertDrawings';
import { TARGET_PRICE_ALERT_EVENTS } from '@/trade/holdings-watch/alerts/alertEvents';
import { AlertPopup } from '@/trade/holdings-watch/alerts/AlertPopup';
import type { TargetPriceAlert } from '@/trade/holdings-watch/alerts/targetPriceAlert';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';
import { LongList } from '@/ui/wrappers/LongList';
import { RefreshControl } from '@/ui/wrappers/RefreshControl';

import { TargetPriceAlertSwipableCard } from './TargetPriceAlertSwipableCard';
import { useDeleteAlert } from './useDeleteAlert';
import { useTargetPriceAlert } from './useTargetPriceAlert';

const testIDs = addPackage({
  FILLED_VIEW: 'filled_view',
  EMPTY_VIEW: 'empty_view',
  CREATE_CTA: 'create_cta',
  TOAST_MESSAGE: 'toast_message',
});

const DEMO_KEY = STORAGE_KEYS.SHOW_TPA_ITEM_DELETE_ANIMATION;

export function TargetPriceAlertContainer() {
  const navigation = useAppNavigation();
  const styles = useStyles();
  const texts = useActTranslations().target_price_alert_screen;
  const { alerts, load } = useTargetPriceAlert();
  const { askToDelete, deletedIds, isDeleting, popup } = useDeleteAlert();
  const [isDemoDue, setDemoDue] = useState(() => keyValueStorage.getBoolean(DEMO_KEY) ?? true);
  const enter = useEnterAnimation();
  const slideIn = useEffectEvent(() => enter.start());
  useEffect(() => {
    if (!load.isLoading) slideIn();
  }, [load.isLoading]);

  const shown = alerts.filter(({ alertId }) => !deletedIds.includes(alertId));
  const hasFailed = load.hasFailed || load.hasRefreshFailed;
  if (load.isLoading) return <Loader style={styles.fill} />;
  if (load.hasFailed && shown.length === 0) return <LoadFailed onRetry={load.retry} />;

  const handleAlertOnPress = (alert: TargetPriceAlert) => {
    logAnalytics(TARGET_PRICE_ALERT_EVENTS.editClick());
    startTransaction(SENTRY_TRANSACTIONS.TRADE_CREATE_TARGET_PRICE_ALERTS);
    // On top, also where a form or the search has led here: going back to those would close this list.
    navigation.push(ActRoutes.CREATE_PRICE_ALERT, {
      stockId: getStockId(alert),
      isEditFlow: true,
      alertData: {
        ...alert,
        targetPriceValue: alert.value,
        sourceScreen: ActRoutes.TARGET_PRICE_ALERT,
      },
    });
  };
  const create = () => {
    navigation.push(ActRoutes.SEARCH, {
      openAlertModal: true,
      sourceScreen: ActRoutes.TARGET_PRICE_ALERT,
    });
    logAnalytics(TARGET_PRICE_ALERT_EVENTS.createNewAlertClick());
  };
  const endDemo = () => {
    keyValueStorage.setBoolean(DEMO_KEY, false);
    setDemoDue(false);
  };

  const head = (
    <>
      <ZUITextView color="B03">{texts.filled_screen_desc}</ZUITextView>
      {hasFailed && <LoadFailed compact onRetry={load.retry} />}
    </>
  );
  return (
    <>
      <Animated.View style={[styles.fill, enter.style]}>
        {shown.length === 0 && !isDeleting ? (
          <ScrollView testID={testIDs.EMPTY_VIEW} contentContainerStyle={styles.content}>
            {head}
            <View style={styles.empty}>
              <AlarmClock width={210} height={160} />
              <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
                {texts.empty_screen_header}
              </ZUITextView>
              <ZUITextView color="B03" style={styles.centred}>
                {texts.empty_screen_desc}
              </ZUITextView>
            </View>
          </ScrollView>
        ) : (
          <LongList
            data={shown}
            testID={testIDs.FILLED_VIEW}
            keyExtractor={({ alertId }) => alertId}
            contentContainerStyle={styles.content}
            refreshControl={
              <RefreshControl refreshing={load.isRefreshing} onRefresh={load.refresh} />
            }
            ListHeaderComponent={head}
            renderItem={({ item, index }) => (
              <TargetPriceAlertSwipableCard
                alertItem={item}
                showSwipeDemo={isDemoDue && index === 0}
                onSwipeDemo={endDemo}
                onPress={() => handleAlertOnPress(item)}
                onDelete={askToDelete}
              />
            )}
          />
        )}
      </Animated.View>
      <ActionBar>
        <ZUIButton
          uppercase
          testID={testIDs.CREATE_CTA}
          containerStyle={styles.fill}
          onPress={create}
        >
          {texts.empty_button_text}
        </ZUIButton>
      </ActionBar>
      <AlertPopup {...popup} />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: spacing.s4, padding: spacing.s4 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s3 },
  centred: { textAlign: 'center' },
}));
