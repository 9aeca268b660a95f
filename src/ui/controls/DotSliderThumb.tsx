/*
 * Draws the thumb of a slider. The slider hands in a style, the pan handlers and a layout
 * callback; only the look is added here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { makeStyles } from '@/ui/theme/useTheme';

import type { SliderThumbProps } from './BaseSlider';

/** A light thumb with a dot in its middle. */
export function DotSliderThumb({
  onLayout,
  sliderStyle,
  panHandlers,
  style,
}: SliderThumbProps & { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  // `sliderStyle` comes first, so the thumb's look and then the caller's `style` win where they
  // set the same property. `hitSlop` widens the touch area without changing the drawn size.
  return (
    <Animated.View
      {...panHandlers}
      hitSlop={8}
      style={[sliderStyle, styles.thumb, style]}
      onLayout={onLayout}
    >
      <View style={styles.dot} />
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  thumb: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.B07,
    backgroundColor: colors.W02,
    boxShadow: '0 4px 4px #00000033',
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.B07 },
}));
