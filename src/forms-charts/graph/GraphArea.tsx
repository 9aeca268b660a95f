import { useId } from 'react';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { toSvgPath } from './path';
import { type DrawnPaths, getDrawnPath } from './usePathTransitions';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface GraphAreaProps {
  drawn: DrawnPaths;
  /** Position of the area among the drawn paths. */
  index: number;
  /** From the line to the bottom; one colour fills it evenly. */
  colors: readonly string[];
}

/** The filled area under a line. */
export function GraphArea({ drawn, index, colors }: GraphAreaProps) {
  const id = useId();
  const area = useAnimatedProps(() => ({ d: toSvgPath(getDrawnPath(drawn, index)) }));
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors[0]} />
          <Stop offset="1" stopColor={colors.at(-1)} />
        </LinearGradient>
      </Defs>
      <AnimatedPath animatedProps={area} fill={`url(#${id})`} />
    </>
  );
}
