/*
 * Draws one guide as a pressable card: an optional source line, the title, an optional progress
 * bar and an optional row of facts on the left, and a fixed picture on the right. A press goes
 * through LinkView, which logs the click first and then follows the card's url. The progress
 * record is used twice, as a "done/total" string for the log and as a percentage for the bar.
 */
import { View } from 'react-native';

import { decodeHtml } from '@/content/html/decodeHtml';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AppImage } from '@/ui/images/AppImage';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CONTENT_EVENTS } from './contentEvents';
import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';
import { WidgetIcon } from './WidgetIcon';

/**
 * The id lies on the title's text and not on the pressable card around it.
 */
const testIds = addPackage({ CARD_TITLE: 'card_title' });

/** A guide, and how far its reader is. */
export function ContentIntroCard({ data: card, isFromHome = false }: DrawnWidgetProps) {
  const styles = useStyles();
  // A record without data still draws: the empty object leaves each field undefined, so the
  // source, progress and meta blocks drop out one by one. The facts in meta are keyed by their
  // text, so two facts of one card need different texts.
  const { heading, source, progress, meta } = card.data ?? {};
  // Goes to the click log only. A guide with 0 of 5 parts done gives "0/5", since the check is on
  // the record and not on its count; "no progress" stands for a missing record.
  const done = progress ? `${progress.done}/${progress.total}` : 'no progress';
  return (
    <LinkView
      to={card.navigation?.url}
      style={styles.card}
      onViewPress={() => logAnalytics(CONTENT_EVENTS.guideCardClick(isFromHome, done))}
    >
      <View style={styles.texts}>
        {source && (
          <View style={styles.source}>
            <AppImage source={{ uri: source.sourcedIcon }} style={styles.sourceIcon} />
            <ZUITextView variant="Sub3-Semi">{source.title}</ZUITextView>
          </View>
        )}
        <ZUITextView variant="Sub3-Semi" testID={testIds.CARD_TITLE}>
          {decodeHtml(heading)}
        </ZUITextView>
        {progress && (
          <View style={styles.progress}>
            <View style={styles.track}>
              <View style={[styles.bar, { width: `${shareOf(progress)}%` }]} />
            </View>
            <ZUITextView variant="Caption1-Reg" color="B02">
              {progress.text}
            </ZUITextView>
          </View>
        )}
        {meta && (
          <View style={styles.row}>
            {meta.map(({ nativeIcon, text }) => (
              <View key={text} style={styles.meta}>
                <WidgetIcon name={nativeIcon} size={10} color="B02" style={styles.metaIcon} />
                <ZUITextView variant="Caption1-Reg" color="B02">
                  {text}
                </ZUITextView>
              </View>
            ))}
          </View>
        )}
      </View>
      <View pointerEvents="none">
        <AppImage
          source={{ uri: card.style?.backgroundImage }}
          style={styles.picture}
          contentFit="contain"
        />
      </View>
    </LinkView>
  );
}

/**
 * Percentage for the bar's width. 3 of 4 gives 75, and 5 of 4 would give 125 but is capped at 100.
 * A total of 0 gives 0 instead of a division by zero, which would make no valid width.
 */
const shareOf = ({ done, total }: { done: number; total: number }) =>
  total > 0 ? Math.min(100, (100 * done) / total) : 0;

/**
 * The bar's width is a share of the track's 60, so 75% is drawn 45 wide, and the track's hidden
 * overflow cuts the bar to its rounded corners. The texts take what the 64 wide picture leaves.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s6,
    borderRadius: 8,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1, marginRight: spacing.s3 },
  source: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.s2 },
  sourceIcon: { width: 20, height: 20, marginRight: spacing.s2, borderRadius: 10 },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginTop: spacing.s3,
  },
  track: {
    width: 60,
    height: 4,
    overflow: 'hidden',
    borderRadius: 1,
    backgroundColor: colors.B04,
  },
  bar: { height: '100%', backgroundColor: colors.GR02 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  meta: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing.s3,
    marginRight: spacing.s6,
  },
  metaIcon: { marginRight: spacing.s3 / 2 },
  picture: { width: 64, height: 64 },
}));
