import { Path } from 'react-native-svg';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

interface UspDrawing {
  /** Width and height of the view box. A drawing without one keeps its size in a larger area. */
  box?: readonly [number, number];
  size?: readonly [number, number];
  lines?: string;
  thickness?: number;
  /** Filled, with holes by the even-odd rule. */
  shapes?: string;
  color?: string;
  /** The caller's colour doesn't count. */
  isFixed?: boolean;
}

/** An icon for a selling point, in one colour. */
export function createUspIcon({
  box,
  size: [width, height] = [18, 18],
  lines,
  thickness = 1,
  shapes,
  color: ownColor = '#ABC0F0',
  isFixed = false,
}: UspDrawing): IconComponent {
  return function UspIcon({ color, ...rest }) {
    const ink = (!isFixed && color) || ownColor;
    return (
      <SVGExt width={width} height={height} viewBox={box && `0 0 ${box.join(' ')}`} {...rest}>
        {shapes && <Path d={shapes} fill={ink} fillRule="evenodd" />}
        {lines && (
          <Path
            d={lines}
            stroke={ink}
            strokeWidth={thickness}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
      </SVGExt>
    );
  };
}
