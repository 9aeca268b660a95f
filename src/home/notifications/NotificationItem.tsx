import { View } from 'react-native';

import { NotificationType } from '@/constants/notifications';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as bell from '@/forms-charts/icons/phosphor/bell';
import * as check from '@/forms-charts/icons/phosphor/check-circle';
import * as warning from '@/forms-charts/icons/phosphor/warning-circle';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { Notification } from '@/store/trade-user/slice';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { useNotificationAction } from './useNotificationAction';

const looks = {
  failure: { icon: createIcon(warning.regular, phosphor), color: 'R02', ground: 'R01' },
  success: { icon: createIcon(check.regular, phosphor), color: 'GR02', ground: 'GR01' },
  news: { icon: createIcon(bell.regular, phosphor), color: 'B07', ground: 'primaryContainerLow' },
} as const satisfies Record<string, { icon: unknown; color: ColorName; ground: ColorName }>;

function lookOf(type: NotificationType) {
  if (/FAILED|REJECTED/.test(type) || type === NotificationType.ERROR_NOTIFICATION_TYPE)
    return looks.failure;
  return /SUCCESS|APPROVED/.test(type) ? looks.success : looks.news;
}

type NotificationItemProps = Notification & { testID?: string; ctaTestID?: string };

/** What happened, when, and what can be done about it. */
export function NotificationItem({ testID, ctaTestID, ...notification }: NotificationItemProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const action = useNotificationAction(notification);
  const { icon, color, ground } = lookOf(notification.type);
  const isTextLarge = useLargeText();
  return (
    <View role="listitem" testID={testID} style={[styles.item, !isTextLarge && styles.row]}>
      <View style={[styles.icon, { backgroundColor: colors[ground] }]}>
        <ZUIIcon source={icon} size={20} color={color} />
      </View>
      <View style={[styles.texts, !isTextLarge && styles.beside]}>
        <ZUITextView variant="Sub3-Semi">{notification.title}</ZUITextView>
        <ZUITextView color="B03">{notification.body}</ZUITextView>
        <View style={styles.foot}>
          <ZUITextView variant="Caption1-Reg" color="B04">
            {getGeoDateString(notification.dateTimeUTC, 'D MMM YYYY, h:mm A')}
          </ZUITextView>
          {action && (
            <ZUITextButton
              size="small"
              aria-label={`${action.label}: ${notification.body}`}
              testID={ctaTestID}
              onPress={action.run}
            >
              {action.label}
            </ZUITextButton>
          )}
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ card, radius, spacing }) => ({
  item: {
    ...card,
    gap: spacing.s3,
    marginBottom: spacing.s3,
    padding: spacing.s4,
  },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
  },
  texts: { gap: 2 },
  row: { flexDirection: 'row' },
  beside: { flex: 1 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s2,
  },
}));
