/*
 * Draws a notification as a card with an icon, up to two texts and a close button. The card has
 * two separate press targets: the content calls `onClick` and the cross calls `onClose`. Neither
 * hides the card; that is up to the caller.
 */
import { View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { type IconSource, ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, shadowStyle } from '@/ui/theme/useTheme';

interface ActNotificationBannerComponentProps {
  /**
   * Title and message are both optional, and an empty string counts as left out. `Boolean` matters
   * there: a bare `title &&` would put the empty string itself into a `View`, where React Native
   * accepts no text.
   */
  title?: string;
  message?: string;
  icon: IconSource;
  iconColor?: ZUIIconProps['color'];
  onClose: () => void;
  onClick?: () => void;
}

/** The card of one of the brokerage's notifications. */
export function ActNotificationBannerComponent({
  title,
  message,
  icon,
  iconColor,
  onClose,
  onClick,
}: ActNotificationBannerComponentProps) {
  const styles = useStyles();
  const { close_cta } = useTranslations().general;
  // The close button is a sibling of the pressable content, not a child. Inside it, a screen
  // reader would take the whole content as one button and not reach the cross. The content has no
  // label of its own, so its name comes from the texts in it.
  return (
    <View style={styles.card}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        showRipple={false}
        scaleOnPress={false}
        style={styles.content}
        onPress={onClick}
      >
        <ZUIIcon source={icon} color={iconColor} />
        <View style={styles.texts}>
          {Boolean(title) && <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>}
          {Boolean(message) && (
            <ZUITextView variant="Caption1-Reg" style={styles.message}>
              {message}
            </ZUITextView>
          )}
        </View>
      </AnimatedRipple>
      <ZUIIconButton
        icon={Cancel}
        iconColor="B03"
        size={16}
        hitSlop={10}
        aria-label={close_cta}
        style={styles.close}
        onPress={onClose}
      />
    </View>
  );
}

/**
 * `flex: 1` on the content leaves the cross its own width at the end of the row, and on the texts
 * it makes long ones wrap beside the icon.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    minHeight: 70,
    borderRadius: theme.radius.m,
    backgroundColor: theme.colors.W02,
    ...shadowStyle(4, theme),
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.s3,
    paddingVertical: theme.spacing.s3,
    paddingLeft: theme.spacing.s4,
  },
  texts: { flex: 1 },
  message: { lineHeight: 18 },
  close: { paddingHorizontal: theme.spacing.s4 },
}));
