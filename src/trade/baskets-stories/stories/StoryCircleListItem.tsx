import { StyleSheet, View } from 'react-native';

import { STORY_NAME_LENGTH_LIMIT } from '@/constants/limits';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/arrow-clockwise';
import { ellipsizeString } from '@/localisation/text';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { StoryItem } from '@/trade/baskets-stories/store/storiesSlice';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { IG_STYLE_STORY_EVENTS } from './storyEvents';

const testIds = addPackage({ STORY_CIRCLE_SCREEN: 'story_circle_screen' });

const Again = createIcon(regular, phosphor);

/** How a circle looks, also for analytics. */
const StoryTypeEnum = { READ: 'read', UNREAD: 'unread' } as const;

interface StoryCircleListItemProps {
  item: StoryItem;
  index: number;
  avatarSize?: number;
  showText?: boolean;
  handleStoryItemPress: (story: StoryItem) => void;
}

export function StoryCircleListItem({
  item,
  index,
  avatarSize = 64,
  showText = false,
  handleStoryItemPress,
}: StoryCircleListItemProps) {
  const styles = useStyles();
  const { title, thumbnailUrl, read } = item;
  if (!thumbnailUrl) return null;
  return (
    <AnimatedRipple
      role="button"
      aria-label={title}
      testID={testIds.STORY_CIRCLE_SCREEN}
      style={styles.tile}
      onPress={() => {
        handleStoryItemPress(item);
        const look = read ? StoryTypeEnum.READ : StoryTypeEnum.UNREAD;
        logAnalytics(IG_STYLE_STORY_EVENTS.storyClick(String(index), title, look));
      }}
    >
      <View
        style={[
          styles.ring,
          read && styles.readRing,
          { width: avatarSize, height: avatarSize, borderRadius: avatarSize / 2 },
        ]}
      >
        <View style={styles.picture}>
          <AppImage source={{ uri: thumbnailUrl }} style={StyleSheet.absoluteFill} />
          {read && (
            <View style={styles.veil}>
              <ZUIIcon source={Again} size={20} color="etcWhiteFixed" />
            </View>
          )}
        </View>
      </View>
      {showText && (
        <ZUITextView variant="Caption2-Reg" numberOfLines={2} style={styles.title}>
          {ellipsizeString(title, STORY_NAME_LENGTH_LIMIT)}
        </ZUITextView>
      )}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, growLength }) => ({
  tile: { width: growLength(78), alignItems: 'center', gap: 4 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.B07,
    backgroundColor: colors.W01,
  },
  readRing: { borderWidth: 1, borderColor: colors.B05 },
  picture: { width: 52, height: 52, borderRadius: 26, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    // Half
    backgroundColor: `${colors.etcScrim100}80`,
  },
  title: { textAlign: 'center' },
}));
