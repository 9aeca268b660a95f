import { Path } from 'react-native-svg';

import type { IconComponent } from './createIcon';
import { SVGExt } from './SVGExt';

interface LineIconOptions {
  /** The colour when the caller gives none. */
  color?: string;
  /** The caller's colour doesn't count. */
  isFixed?: boolean;
  thickness?: number;
  /** Scales with its surface. The others keep their size in a larger one. */
  isScaled?: boolean;
}

/** An icon of the older screens, drawn in lines. */
export function createLineIcon(
  width: number,
  height: number,
  lines: string,
  { color: fallback, isFixed = false, thickness = 1, isScaled = false }: LineIconOptions,
): IconComponent {
  return function LineIcon(props) {
    return (
      <SVGExt
        width={width}
        height={height}
        viewBox={isScaled ? `0 0 ${width} ${height}` : undefined}
        {...props}
      >
        <Path
          d={lines}
          stroke={(!isFixed && props.color) || fallback}
          strokeWidth={thickness}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </SVGExt>
    );
  };
}
