import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { AppText } from '@/ui/text/AppText';

import { type PieEntry, type PieSlice, pieSlices } from './pieSlices';

interface PieChartProps {
  size?: number;
  strokeWidth?: number;
  data?: readonly PieEntry[];
  labelColor?: string;
  animate?: boolean;
  /** From the centre to the middle of the labels, which may stand outside the square. */
  labelRadius?: number;
  /** What a screen reader says. Without it the ring is decoration, for where a legend says the same. */
  'aria-label'?: string;
  testID?: string;
}

const DRAW_IN = { duration: 500, easing: Easing.inOut(Easing.ease) };
const NO_ENTRIES: readonly PieEntry[] = [];
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Shares of a whole as a ring, clockwise from twelve o'clock. */
export function PieChart({
  size = 200,
  strokeWidth = 50,
  data = NO_ENTRIES,
  labelColor = 'white',
  animate = true,
  labelRadius = 130,
  'aria-label': label,
  testID,
}: PieChartProps) {
  const slices = pieSlices(data, size / 2, labelRadius);
  const progress = useSharedValue(animate ? 0 : 1);
  // An equal list in a new array is not drawn in again.
  const drawing = JSON.stringify(slices);
  useEffect(() => {
    progress.set(animate ? 0 : 1);
    if (animate) progress.set(withTiming(1, DRAW_IN));
  }, [animate, drawing, progress]);

  return (
    <View
      testID={testID}
      {...(label !== undefined && { accessible: true, role: 'img', 'aria-label': label })}
      style={{ width: size, height: size }}
    >
      <SVGExt width={size} height={size}>
        {slices.map((slice, index) => (
          <PieChartSegment
            key={index}
            slice={slice}
            size={size}
            strokeWidth={strokeWidth}
            progress={progress}
          />
        ))}
      </SVGExt>
      {slices.map((slice, index) =>
        slice.label ? (
          <Label key={index} slice={slice} color={labelColor} progress={progress} />
        ) : null,
      )}
    </View>
  );
}

interface SliceProps {
  slice: PieSlice;
  progress: SharedValue<number>;
}

/** A whole circle, of which one dash shows the slice's share. */
function PieChartSegment({
  slice: { share, startAngle, color },
  size,
  strokeWidth,
  progress,
}: SliceProps & { size: number; strokeWidth: number }) {
  const centre = size / 2;
  const radius = (size - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;
  const dash = useAnimatedProps(() => ({
    strokeDashoffset: circumference * (1 - progress.get() * share),
  }));
  return (
    <AnimatedCircle
      cx={centre}
      cy={centre}
      r={radius}
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeDasharray={[circumference, circumference]}
      // A circle's stroke begins at three o'clock.
      transform={`rotate(${startAngle - 90} ${centre} ${centre})`}
      animatedProps={dash}
    />
  );
}

function Label({ slice: { label, x, y }, color, progress }: SliceProps & { color: string }) {
  const [{ width, height }, setBox] = useState({ width: 0, height: 0 });
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const transform = [{ translateX: x - width / 2 }, { translateY: y - height / 2 }];
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}
      style={[{ position: 'absolute', top: 0, left: 0, transform }, fade]}
    >
      <AppText variant="caption1" color={color}>
        {label}
      </AppText>
    </Animated.View>
  );
}
