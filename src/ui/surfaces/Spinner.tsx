import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { MovingView } from '@/platform/moving';

interface SpinnerProps {
  color: string;
  size?: number;
  testID?: string;
}

const turn = {
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
};

/** A ring that turns while something is under way. The control that holds it says that it is busy. */
export function Spinner({ color, size = 16, testID }: SpinnerProps) {
  return (
    <MovingView
      testID={testID}
      style={{
        width: size,
        height: size,
        animationName: turn,
        animationDuration: 800,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
      }}
    >
      <SVGExt width={size} height={size} viewBox="0 0 16 16">
        <Circle cx={8} cy={8} r={6.75} stroke={color} strokeOpacity={0.3} strokeWidth={2.5} />
        <Path
          d="M8 1.25A6.75 6.75 0 0 1 14.75 8"
          stroke={color}
          strokeWidth={2.5}
          strokeLinecap="round"
        />
      </SVGExt>
    </MovingView>
  );
}
