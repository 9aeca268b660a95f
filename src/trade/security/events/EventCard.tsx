/*
 * Draws one stock event as a card: its title, a badge if it is still to come, its date and its
 * description. The card reads nothing about the event from the store; the parent hands it over,
 * while translations and the date formatter come from hooks. The parent also decides on the
 * divider, since the card does not know its place in a list.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT } from '@/localisation/dates';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { EventStateEnum } from '@/trade/security/store/enums';
import type { StockEvent } from '@/trade/security/store/slice';
import { EventCardTestIds } from '@/trade/security/testIds';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface EventCardProps {
  event: StockEvent;
  /**
   * The divider is drawn below the padded card, not inside it. A list sets this for each card but
   * its last, so that no line trails at the end.
   */
  showBorder?: boolean;
  testID?: string;
}

export function EventCard({
  event,
  showBorder = false,
  testID = EventCardTestIds.CARD_CONTAINER,
}: EventCardProps) {
  const styles = useStyles();
  const texts = useActTranslations().stock_events_screen;
  const { getGeoDateString } = useBrokerageDateFormatters();
  // Typed as partial because the translations need not cover each type an event can have. A type
  // without an entry reads as undefined, and `??` then shows the event's own title.
  const titles: Partial<Record<string, string>> = texts.types;
  return (
    <View testID={testID}>
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.title}>
            <ZUITextView variant="Sub3-Semi" testID={EventCardTestIds.TITLE_TEXT}>
              {titles[event.eventType] ?? event.title}
            </ZUITextView>
            {event.eventState === EventStateEnum.UPCOMING && (
              <View testID={EventCardTestIds.EVENT_STATUS_TEXT}>
                <ZelBadge
                  text={texts.upcoming_text}
                  tone="secondary"
                  testID={EventCardTestIds.COMING_UP_TEXT}
                />
              </View>
            )}
          </View>
          <ZUITextView variant="Caption1-Reg" color="B03" testID={EventCardTestIds.DATE_TEXT}>
            {getGeoDateString(event.eventDate, DATE_FORMAT)}
          </ZUITextView>
        </View>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={EventCardTestIds.DESCRIPTION_TEXT}>
          {event.description}
        </ZUITextView>
      </View>
      {showBorder && <ZUIDivider testID={EventCardTestIds.DIVIDER} />}
    </View>
  );
}

/**
 * The title takes the width that the date leaves, and wraps its badge onto a second line when the
 * two do not fit side by side.
 */
const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s1, paddingVertical: spacing.s3 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s2,
  },
}));
