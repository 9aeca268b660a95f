import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { makeStyles } from '@/ui/theme/useTheme';

const TRACK = 48;
const THUMB = 16;

interface ScrollIndicatorProps {
  /** From 0 to 1. */
  progress: Readonly<SharedValue<number>>;
  style?: StyleProp<ViewStyle>;
}

/** Shows how far a row has been scrolled. */
export function ScrollIndicator({ progress, style }: ScrollIndicatorProps) {
  const styles = useStyles();
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.get() * (TRACK - THUMB) }],
  }));
  return (
    <View aria-hidden style={[styles.strip, style]}>
      <View style={styles.track}>
        <Animated.View style={[styles.thumb, moved]} />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  strip: { width: '100%', height: 4, alignItems: 'center' },
  track: {
    width: TRACK,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colors.B06,
  },
  thumb: { width: THUMB, height: 4, borderRadius: 2, backgroundColor: colors.B07 },
}));
