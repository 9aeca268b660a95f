import { Path } from 'react-native-svg';

import { getColor } from '@/ui/theme/appTheme';

import { type GraphPath, toSvgPath } from './path';

interface DashedLineProps {
  path: GraphPath;
  color?: string;
  strokeWidth?: number;
  /** Lengths on and off. */
  dashIntervals?: readonly number[];
}

const SHORT_DASHES = [2, 2];

/** Dashes stand for what isn't the value itself: a reference, a mark, a projection. */
export function DashedLine({
  path,
  color = getColor('BT.5'),
  strokeWidth = 1,
  dashIntervals = SHORT_DASHES,
}: DashedLineProps) {
  return (
    <Path
      d={toSvgPath(path)}
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeDasharray={[...dashIntervals]}
    />
  );
}
