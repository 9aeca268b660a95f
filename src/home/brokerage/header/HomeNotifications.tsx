import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { NotificationContent } from '@/home/combined/NotificationContent';
import { useTranslations } from '@/localisation/context';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectUnreadNotification } from '@/store/trade-user/selectors';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

const HomeNotificationsTestIDs = addPackage({ CONTAINER: 'HOME_NOTIFICATIONS_CONTAINER' });

/** The newest thing that happened in the account, until it is read or closed. */
export function HomeNotifications() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { close_cta } = useTranslations().general;
  const notification = useAppSelector(selectUnreadNotification);
  const [closedId, setClosedId] = useState<string>();
  if (!notification || notification.refId === closedId) return null;
  return (
    <View testID={HomeNotificationsTestIDs.CONTAINER} style={styles.box}>
      <NotificationContent
        text={notification.body}
        onPress={() => {
          startTransaction(SENTRY_TRANSACTIONS.TRADE_NOTIFICATIONS);
          navigation.navigate(ActRoutes.NOTIFICATIONS);
        }}
      />
      <ZUIIconButton
        icon={Cancel}
        iconColor="B03"
        size={16}
        hitSlop={14}
        aria-label={close_cta}
        style={styles.close}
        onPress={() => setClosedId(notification.refId)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    gap: spacing.s2,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  close: { alignSelf: 'flex-start' },
}));
