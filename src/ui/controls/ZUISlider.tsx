/*
 * Gives `BaseSlider` the theme's track colours and a round thumb. `BaseSlider` hands
 * `renderSlider` the thumb's layout callback, style and pan handlers, and `SliderThumb` puts them
 * on one animated view, so the drawn thumb is also what is dragged. The remaining props are spread
 * last, so a track colour from the caller replaces the default.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/ui/theme/useTheme';

import { BaseSlider, type BaseSliderProps, type SliderThumbProps } from './BaseSlider';

interface ThumbLook {
  /** A filled thumb with a light ring. */
  invertedThumb?: boolean;
  thumbStyle?: StyleProp<ViewStyle>;
}

function SliderThumb({
  onLayout,
  sliderStyle,
  panHandlers,
  invertedThumb = false,
  thumbStyle,
}: SliderThumbProps & ThumbLook) {
  const { colors } = useTheme();
  // The same two colours trade places: a B07 ring around W02, or W02 around B07 when inverted.
  const [ring, fill] = invertedThumb ? [colors.W02, colors.B07] : [colors.B07, colors.W02];
  return (
    <Animated.View
      {...panHandlers}
      hitSlop={20}
      onLayout={onLayout}
      style={[
        sliderStyle,
        { borderColor: ring, backgroundColor: fill },
        {
          width: 20,
          height: 20,
          borderRadius: 10,
          borderWidth: 4,
          boxShadow: '0 4px 4px #3F74DE26',
        },
        thumbStyle,
      ]}
    />
  );
}

/** The kit's slider. */
export function ZUISlider({ invertedThumb, thumbStyle, ...rest }: BaseSliderProps & ThumbLook) {
  const { colors } = useTheme();
  return (
    <BaseSlider
      activeTrackColor={colors.B07}
      trackColor={colors.B05}
      renderSlider={(thumb) => (
        <SliderThumb {...thumb} invertedThumb={invertedThumb} thumbStyle={thumbStyle} />
      )}
      {...rest}
    />
  );
}
