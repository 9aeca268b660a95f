/*
 * Draws one event as a pressable row with picture, title and partner logos on the left, and date,
 * time, duration and action text on the right. Everything comes from the one record, and each part
 * but the picture and the title is left out when its field is missing. A press runs the caller's
 * onPress before LinkView follows the event's url.
 */
import { View } from 'react-native';

import { decodeHtml } from '@/content/html/decodeHtml';
import { DATE_AND_MONTH, format, getLocalDateTime } from '@/localisation/dates';
import { AppImage } from '@/ui/images/AppImage';
import { ShimmerImage } from '@/ui/images/ShimmerImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';
import { WidgetIcon } from './WidgetIcon';

/** An event, or the recording of one. */
export function EventIntroListItem({ data: event, onPress }: DrawnWidgetProps) {
  const styles = useStyles();
  // The title wins over the heading, which is used only when title is null or undefined; an empty
  // title would be kept. The logos are keyed by their uri, so one event must not list the same uri
  // twice.
  const { title, heading, date, duration, action, logos } = event.data ?? {};
  // Whoever wants to be there goes by their own clock.
  const start = date && getLocalDateTime(date);
  // Both lines of the right column are formatted from the same local start, so day and hour agree
  // even when the conversion moves the event past midnight. The hour is on the 24-hour clock, as
  // in 18:05.
  return (
    <LinkView to={event.navigation?.url} onViewPress={onPress} style={styles.event}>
      <View style={styles.left}>
        <ShimmerImage source={{ uri: event.style?.backgroundImage }} style={styles.picture} />
        <View style={styles.texts}>
          <ZUITextView variant="Sub3-Semi">{decodeHtml(title ?? heading)}</ZUITextView>
          {logos && (
            <View style={styles.logos}>
              {logos.map((uri) => (
                <View key={uri} style={styles.logoBox}>
                  <AppImage source={{ uri }} style={styles.logo} contentFit="contain" />
                </View>
              ))}
            </View>
          )}
        </View>
      </View>
      <View style={styles.right}>
        {start && (
          <>
            <ZUITextView variant="Caption1-Semi" color="B02">
              {format(start, DATE_AND_MONTH)}
            </ZUITextView>
            <ZUITextView variant="Caption2-Reg" color="B04">
              {format(start, 'HH:mm')}
            </ZUITextView>
          </>
        )}
        {duration && (
          <View style={styles.duration}>
            <WidgetIcon name="time" size={12} color="B04" />
            <ZUITextView variant="Caption2-Reg" color="B04">
              {duration}
            </ZUITextView>
          </View>
        )}
        {action && (
          <ZUITextView variant="Caption1-Semi" color="B07" style={styles.action}>
            {action}
          </ZUITextView>
        )}
      </View>
    </LinkView>
  );
}

/**
 * The two columns share the row's inner width as 75% and 25%, so they must add up to no more than
 * 100. A logo box is 94 wide: 80 for the logo, 12 of padding and 2 of border. With its margin it
 * takes 99 of the row before the next logo wraps.
 */
const useStyles = makeStyles(({ colors, radius }) => ({
  event: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
  left: { flexDirection: 'row', width: '75%' },
  picture: {
    width: 64,
    height: 64,
    marginTop: 2,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1, marginLeft: 15 },
  logos: { flexDirection: 'row', flexWrap: 'wrap' },
  logoBox: {
    height: 36,
    marginRight: 5,
    marginBottom: 5,
    paddingHorizontal: 6,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.B06,
  },
  logo: { width: 80, height: 25 },
  right: { width: '25%', alignItems: 'flex-end' },
  duration: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 5 },
  action: { marginTop: 5 },
}));
