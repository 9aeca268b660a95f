import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { brNavigate } from '@/app/links/brNavigate';
import { BANNER_DURATION } from '@/constants/limits';
import { NotificationType } from '@/constants/notifications';
import { AnnouncementFilled } from '@/forms-charts/icons/AnnouncementFilled';
import { BadgeCompleted } from '@/forms-charts/icons/BadgeCompleted';
import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectActNotificationBanner } from '@/store/ui/selectors';
import { setAtNotificatonBanner } from '@/store/ui/slice';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, shadowStyle, useTheme } from '@/ui/theme/useTheme';

const look = (type: NotificationType) => {
  if (/SUCCESS|APPROVED|DIVIDEND/.test(type))
    return { Icon: BadgeCompleted, color: 'systemPositivePositive' } as const;
  if (/FAILED|REJECTED|ERROR|INSUFFICIENT/.test(type))
    return { Icon: WarningCircleFilled, color: 'systemCriticalCritical' } as const;
  return { Icon: AnnouncementFilled, color: 'B07' } as const;
};

/** What the brokerage has to say while the app is open: one notification at a time, a few seconds each. */
export function ActNotificationBanner() {
  const dispatch = useAppDispatch();
  const notification = useAppSelector(selectActNotificationBanner);
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  const styles = useStyles();

  useEffect(() => {
    if (!notification) return;
    const timer = setTimeout(() => dispatch(setAtNotificatonBanner()), BANNER_DURATION);
    return () => clearTimeout(timer);
  }, [notification, dispatch]);
  if (!notification) return null;

  const { type, title, message, link } = notification;
  const { Icon, color } = look(type);
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      aria-live="polite"
      onPress={() => {
        dispatch(setAtNotificatonBanner());
        brNavigate(link);
      }}
      style={[styles.banner, { paddingTop: top + 12 }]}
    >
      <Icon width={24} color={colors[color]} />
      <View style={styles.texts}>
        <TextView variant="Body-Bolder-Md">{title}</TextView>
        {message && <TextView variant="Body-Regular-Sm">{message}</TextView>}
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles((theme) => ({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.s3,
    padding: theme.spacing.s4,
    backgroundColor: theme.colors.materialSurfaceBright,
    ...shadowStyle(4, theme),
  },
  texts: { flex: 1 },
}));
