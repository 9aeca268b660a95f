import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { withLinks } from '@/app/links/load';
import { BANNER_DURATION } from '@/constants/limits';
import { NotificationType } from '@/constants/notifications';
import { AnnouncementFilled } from '@/forms-charts/icons/AnnouncementFilled';
import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectActNotificationBanner } from '@/store/ui/selectors';
import { setAtNotificatonBanner } from '@/store/ui/slice';
import { ActNotificationBannerComponent } from '@/ui/feedback/ActNotificationBannerComponent';
import { Announced } from '@/ui/feedback/Announced';
import { makeStyles } from '@/ui/theme/useTheme';

const look = (type: NotificationType) => {
  if (/SUCCESS|APPROVED|DIVIDEND/.test(type))
    return { Icon: CheckFilled, color: 'systemPositivePositive' } as const;
  if (/FAILED|REJECTED|ERROR|INSUFFICIENT/.test(type))
    return { Icon: WarningCircleFilled, color: 'systemCriticalCritical' } as const;
  return { Icon: AnnouncementFilled, color: 'B07' } as const;
};

/** What the brokerage has to say while the app is open: one notification at a time, a few seconds each. */
export function ActNotificationBanner() {
  const dispatch = useAppDispatch();
  const notification = useAppSelector(selectActNotificationBanner);
  const { top } = useSafeAreaInsets();
  const styles = useStyles();

  useEffect(() => {
    if (!notification) return;
    const timer = setTimeout(() => dispatch(setAtNotificatonBanner()), BANNER_DURATION);
    return () => clearTimeout(timer);
  }, [notification, dispatch]);
  if (!notification) return null;

  const { type, title, message, link } = notification;
  const { Icon, color } = look(type);
  const close = () => void dispatch(setAtNotificatonBanner());
  return (
    <Announced>
      <View style={[styles.banner, { marginTop: top }]}>
        <ActNotificationBannerComponent
          title={title}
          message={message}
          icon={Icon}
          iconColor={color}
          onClose={close}
          onClick={() => {
            close();
            withLinks(({ brNavigate }) => brNavigate(link));
          }}
        />
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  banner: { position: 'absolute', top: spacing.s2, left: spacing.s2, right: spacing.s2, zIndex: 5 },
}));
