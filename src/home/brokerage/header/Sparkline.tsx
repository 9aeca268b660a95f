import { Polyline } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import type { NavPoint } from '@/store/trade-account/slice';

const [WIDTH, HEIGHT] = [100, 40];

/** The portfolio's past as a faint line under its value. */
export function Sparkline({ history }: { history: readonly NavPoint[] }) {
  if (history.length < 2) return null;
  const values = history.map(({ value }) => value);
  const low = Math.min(...values);
  const span = Math.max(...values) - low || 1;
  const points = values.map((value, index) => [
    (index / (values.length - 1)) * WIDTH,
    HEIGHT - ((value - low) / span) * HEIGHT,
  ]);
  return (
    <SVGExt
      width="100%"
      height="100%"
      viewBox={`0 -1 ${WIDTH} ${HEIGHT + 2}`}
      preserveAspectRatio="none"
    >
      <Polyline
        points={points.join(' ')}
        stroke="#FFFFFF"
        strokeOpacity={0.45}
        strokeWidth={2}
        vectorEffect="non-scaling-stroke"
      />
    </SVGExt>
  );
}
