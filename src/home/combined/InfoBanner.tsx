import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { UserFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { selectIsBannerClosed } from '@/home/store/selectors';
import { setBannerClosed } from '@/home/store/slice';
import { useTranslations } from '@/localisation/context';
import { COMMON_HOME_EVENTS } from '@/services/analytics/commonHomeEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUnreadNotification } from '@/store/trade-user/selectors';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { hideAmounts } from './masking/hideAmounts';
import { useMaskedContext } from './masking/MaskedContext';
import { NotificationContent } from './NotificationContent';
import type { StartAnimStyles } from './startAnimation';

interface InfoBannerProps {
  startAnimStyles: StartAnimStyles;
  testID?: string;
}

const CLOSING_TIME = 200;

/** The newest thing that happened in the brokerage, until it is closed. */
export function InfoBanner({ startAnimStyles, testID }: InfoBannerProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { close_cta } = useTranslations().general;
  const isClosed = useAppSelector(selectIsBannerClosed);
  const notification = useAppSelector(selectUnreadNotification);
  const { isMasked } = useMaskedContext();
  const height = useSharedValue(1);
  const closing = useAnimatedStyle(() => ({ transform: [{ scaleY: height.get() }] }));
  // The one before may have been closed.
  const id = notification?.refId;
  useEffect(() => height.set(1), [height, id]);
  if (isClosed || !notification) return null;

  const openAll = () => {
    logAnalytics(COMMON_HOME_EVENTS.notificationViewAllClick());
    startTransaction(SENTRY_TRANSACTIONS.TRADE_NOTIFICATIONS);
    navigate(ActRoutes.NOTIFICATIONS);
    // The list opens first.
    setTimeout(() => {
      const product = ProductEnum.ACTIVE_TRADING;
      dispatch(putUserAccountMetadata({ [UserFlags.LAST_VISITED_PRODUCT]: product }));
    }, 0);
  };
  const remove = () => void dispatch(setBannerClosed(notification.refId));
  const close = () => {
    logAnalytics(COMMON_HOME_EVENTS.notificationDismissClick());
    height.set(withTiming(0, { duration: CLOSING_TIME }, () => scheduleOnRN(remove)));
  };
  return (
    <Animated.View testID={testID} style={startAnimStyles[4]}>
      <Animated.View style={[styles.box, closing]}>
        <NotificationContent
          text={isMasked ? hideAmounts(notification.body) : notification.body}
          onPress={openAll}
        />
        <View>
          <ZUIIconButton
            icon={Cancel}
            iconColor="B03"
            size={20}
            aria-label={close_cta}
            style={styles.close}
            onPress={close}
          />
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  box: {
    flexDirection: 'row',
    gap: spacing.s2,
    marginTop: spacing.s3,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    paddingLeft: spacing.s3,
    borderRadius: spacing.s2,
    backgroundColor: colors.B06,
  },
  close: { width: 24, height: 24, marginTop: -spacing.s1, marginRight: -spacing.s1 },
}));
