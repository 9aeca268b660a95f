import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Path } from 'react-native-svg';

import { toSvgPath } from './path';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface SelectionLineProps {
  /** Where the selected point of each series stands. */
  circleXArray: SharedValue<readonly number[]>;
  /** The series to follow. */
  index: number;
  isActive: SharedValue<boolean>;
  height: number;
  /** Six hexadecimal digits. */
  color: string;
  width?: number;
  dashIntervals?: readonly number[];
}

/** Marks the moment under the finger over the whole height of a graph. */
export function SelectionLine({
  circleXArray,
  index,
  isActive,
  height,
  color,
  width = 1,
  dashIntervals,
}: SelectionLineProps) {
  const line = useAnimatedProps(() => {
    const x = circleXArray.get()[index] ?? 0;
    return {
      d: isActive.get()
        ? toSvgPath([
            ['M', x, height],
            ['L', x, 0],
          ])
        : '',
    };
  });
  return (
    <AnimatedPath
      animatedProps={line}
      stroke={`${color}66`}
      strokeWidth={width}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={dashIntervals && [...dashIntervals]}
    />
  );
}
