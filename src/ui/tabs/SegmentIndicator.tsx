import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { makeStyles } from '@/ui/theme/useTheme';

import { placeOf } from './placeOf';

export const TAB_HEIGHT = 28;
/** Between the track's edge and the slider. */
export const SEGMENT_CONTAINER_PADDING = 2;

interface SegmentIndicatorProps {
  /** Measured widths by the segments' keys. */
  tabWidths: Record<string, number>;
  segments: readonly { key: string }[];
  sliderWidth?: number;
  sliderHeight?: number;
  /** The place between the segments, such as 0.5. */
  position: SharedValue<number>;
}

/** The raised part under the segment that is shown. */
export function SegmentIndicator({
  tabWidths,
  segments,
  sliderWidth = 0,
  sliderHeight = TAB_HEIGHT,
  position,
}: SegmentIndicatorProps) {
  const styles = useStyles();
  const widths = segments.map(({ key }) => tabWidths[key] ?? 0);
  const boxes = widths.map((width, index) => ({
    width,
    x: widths.slice(0, index).reduce((sum, one) => sum + one, SEGMENT_CONTAINER_PADDING),
  }));
  const move = useAnimatedStyle(() => {
    const { x, width } = placeOf(position.get(), boxes);
    return { width, transform: [{ translateX: x }] };
  });
  return (
    <Animated.View style={[styles.slider, { width: sliderWidth, height: sliderHeight }, move]} />
  );
}

const useStyles = makeStyles(({ colors, shadows }) => ({
  slider: {
    position: 'absolute',
    top: SEGMENT_CONTAINER_PADDING,
    left: 0,
    borderRadius: 4,
    backgroundColor: colors.materialSurfaceBright,
    boxShadow: shadows[2],
  },
}));
