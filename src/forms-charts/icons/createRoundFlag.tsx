import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';

import type { IconComponent } from './createIcon';
import { SVGExt } from './SVGExt';

/** A round flag: its field, and what stands on it in a box of 20 × 20. */
export function createRoundFlag(field: string, drawing: ReactNode): IconComponent {
  return function RoundFlag({ color: _, width = 20, height = width, ...rest }) {
    return (
      <SVGExt width={width} height={height} viewBox="0 0 20 20" {...rest}>
        <Circle cx={10} cy={10} r={10} fill={field} />
        {drawing}
        {/* Keeps white fields visible on white. */}
        <Circle cx={10} cy={10} r={9.75} stroke="#0B1F3D" strokeOpacity={0.3} strokeWidth={0.5} />
      </SVGExt>
    );
  };
}
