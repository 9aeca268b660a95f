/*
 * Draws one article or video as a row, with title and facts on the left and the picture on the
 * right. The widget name tells the two kinds apart, while the flags from the caller decide on the
 * line below the row, the badge and the status. A press runs onPress and then follows the item's
 * url.
 */
import { View } from 'react-native';

import { decodeHtml } from '@/content/html/decodeHtml';
import { useTranslations } from '@/localisation/context';
import { AppImage } from '@/ui/images/AppImage';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ItemStatus } from './ItemStatus';
import { LinkView } from './LinkView';
import { PlaySign } from './PlaySign';
import type { DrawnWidgetProps } from './widget.types';

interface IntroListItemProps extends DrawnWidgetProps {
  /**
   * The comparison with the video name below settles the kind, so the article name is simply the
   * other case.
   */
  widgetName: 'ARTICLE_INTRO_LIST_WIDGET' | 'VIDEO_INTRO_LIST_WIDGET';
}

/** An article or a video in a list. */
export function IntroListItem({
  data: item,
  widgetName,
  isLastItem = false,
  isNextInProgress = false,
  isInNextSection = false,
  inProgressVideo = false,
  showStatus = true,
  onPress,
}: IntroListItemProps) {
  const styles = useStyles();
  // Text of the badge, which depends on inProgressVideo alone: showStatus set to false hides
  // ItemStatus but not the badge.
  const { playing_now } = useTranslations().content_status;
  const { title, heading, duration, status } = item.data ?? {};
  // Adds the play sign over the picture and makes ItemStatus say watched instead of read when the
  // item is completed.
  const isVideo = widgetName === 'VIDEO_INTRO_LIST_WIDGET';
  return (
    <LinkView
      to={item.navigation?.url}
      onViewPress={onPress}
      style={[
        styles.item,
        !isLastItem && !isInNextSection && styles.line,
        isNextInProgress && styles.mark,
      ]}
    >
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" numberOfLines={3}>
          {decodeHtml(title ?? heading)}
        </ZUITextView>
        <View style={styles.facts}>
          {inProgressVideo && <ZelBadge text={playing_now} tone="primary" />}
          {duration && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {duration}
            </ZUITextView>
          )}
          {showStatus && <ItemStatus status={status} isVideo={isVideo} />}
        </View>
      </View>
      <View pointerEvents="none">
        <AppImage source={{ uri: item.style?.backgroundImage }} style={styles.picture} />
        {isVideo && <PlaySign size={28} />}
      </View>
    </LinkView>
  );
}

/**
 * mark changes only the colour of the lower edge, and the width comes from line. It therefore has
 * to follow line in the style list, where the later colour wins.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    minHeight: 70,
    paddingVertical: spacing.s3,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors.B05 },
  /** Here the reader went on. */
  mark: { borderBottomColor: colors.secondaryOutline },
  texts: { flex: 1, gap: spacing.s1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  picture: { width: 88, height: 64, borderRadius: radius.m, backgroundColor: colors.B06 },
}));
