import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { StoryId, StoryPage } from '@/trade/baskets-stories/store/storiesSlice';
import { useTopInset } from '@/ui/bars/useTopInset';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { CloseComponent } from './CloseComponent';
import { StoryReadHelper } from './StoryReadHelper';

interface HeaderBarProps {
  /** Of a story whose seen pages are recorded. In any other, those before the current one count as seen. */
  storyId?: StoryId;
  stories: readonly StoryPage[];
  /** The page that is shown. */
  current: number;
  /** How much of its time has passed. */
  progress: SharedValue<number>;
  onClosePress: () => void;
}

/** A bar for each page of a story, and the way out. */
export function HeaderBar({ storyId, stories, current, progress, onClosePress }: HeaderBarProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const inset = useTopInset();
  const isSeen = (index: number) =>
    storyId === undefined
      ? index < current
      : StoryReadHelper.getReadData(storyId).pages?.[index]?.read;
  return (
    // Phones with a notch have made room already.
    <View style={[styles.row, { marginTop: inset + (inset > 24 ? 2 : 4) }]}>
      <View style={styles.bars}>
        {stories.map(({ id }, index) => (
          <View key={id} style={styles.track}>
            {index === current ? (
              <Progress progress={progress} />
            ) : (
              isSeen(index) && <View style={styles.filled} />
            )}
          </View>
        ))}
      </View>
      <CloseComponent color={colors.W01} hidePopup={onClosePress} />
    </View>
  );
}

function Progress({ progress }: Pick<HeaderBarProps, 'progress'>) {
  const styles = useStyles();
  const width = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  return <Animated.View style={[styles.filled, width]} />;
}

const useStyles = makeStyles(({ colors, radius }) => ({
  row: { flexDirection: 'row', justifyContent: 'center' },
  bars: { width: '90%', flexDirection: 'row', padding: 12, paddingBottom: 0 },
  track: {
    flex: 1,
    height: 4,
    marginHorizontal: 2,
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.B05,
  },
  filled: { height: 4, width: '100%', backgroundColor: colors.B01 },
}));
