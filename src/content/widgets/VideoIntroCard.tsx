import { View } from 'react-native';

import { decodeHtml } from '@/content/html/decodeHtml';
import { AppImage } from '@/ui/images/AppImage';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ItemStatus } from './ItemStatus';
import { LinkView } from './LinkView';
import { PlaySign } from './PlaySign';
import type { DrawnWidgetProps } from './widget.types';

/** A video with a large picture. */
export function VideoIntroCard({ data: video, showStatus = true, onPress }: DrawnWidgetProps) {
  const styles = useStyles();
  const { title, heading, duration, status } = video.data ?? {};
  return (
    <LinkView to={video.navigation?.url} onViewPress={onPress} style={styles.card}>
      <View style={styles.screen}>
        <AppImage source={{ uri: video.style?.backgroundImage }} style={styles.picture} />
        <PlaySign size={48} />
        {duration && <ZelBadge text={duration} style={styles.length} />}
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" numberOfLines={2}>
          {decodeHtml(title ?? heading)}
        </ZUITextView>
        {showStatus && <ItemStatus isVideo status={status} />}
      </View>
    </LinkView>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  screen: { aspectRatio: 16 / 9, backgroundColor: colors.B06 },
  picture: { width: '100%', height: '100%' },
  length: { position: 'absolute', right: spacing.s2, bottom: spacing.s2 },
  texts: { gap: spacing.s1, padding: spacing.s3 },
}));
