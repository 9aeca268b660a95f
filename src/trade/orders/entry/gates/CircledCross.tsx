import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { getColor } from '@/ui/theme/appTheme';

interface CircledCrossProps {
  size?: number;
  /** Of the circle, which is a faint tint without it. */
  color?: string;
  stroke?: string;
}

export function CircledCross({ size = 24, color, stroke = getColor('BT.7') }: CircledCrossProps) {
  return (
    <SVGExt width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={color ?? getColor('BT.7')} opacity={color ? 1 : 0.1} />
      <Path
        d="M8.5 8.5l7 7M15.5 8.5l-7 7"
        stroke={stroke}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </SVGExt>
  );
}
