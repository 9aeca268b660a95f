import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { SliderThumbProps } from '@/ui/controls/BaseSlider';
import { makeStyles } from '@/ui/theme/useTheme';

export function UcitsSliderThumb({ onLayout, sliderStyle, panHandlers }: SliderThumbProps) {
  const styles = useStyles();
  return (
    <Animated.View
      {...panHandlers}
      hitSlop={8}
      style={[sliderStyle, styles.thumb]}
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
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.B06,
    backgroundColor: colors.W02,
    boxShadow: '0 4px 4px #235dd133',
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.B07 },
}));
