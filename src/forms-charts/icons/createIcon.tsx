import type { ComponentType } from 'react';
import { Path, type SvgProps } from 'react-native-svg';

import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { SVGExt } from './SVGExt';

export interface IconProps extends Omit<SvgProps, 'color' | 'width' | 'height'> {
  color?: string;
  width?: number;
  height?: number;
}

export type IconComponent = ComponentType<IconProps>;

interface IconOptions {
  /** Side of the square that the outline is drawn in. */
  box?: number;
  /** Width when the caller gives none. */
  size?: number;
  /** Colour role when the caller gives no colour. */
  color?: ColorName;
}

/** Options for the outlines in `phosphor/`. */
export const phosphor: IconOptions = { box: 256, size: 24 };

/** An outline stays within its box. Browsers would cut it to that all the same, which long lists feel. */
const UNCUT = { overflow: 'visible' } as const;

/**
 * An icon from one outline, holes by the even-odd rule. Each icon has a file of its own, so that a
 * screen loads only those that it shows.
 */
export function createIcon(
  outline: string,
  { box = 24, size = box, color: role = 'materialOnSurface' }: IconOptions = {},
): IconComponent {
  return function Icon({ color, width = size, height = width, style, ...rest }) {
    const { colors } = useTheme();
    return (
      <SVGExt
        width={width}
        height={height}
        viewBox={`0 0 ${box} ${box}`}
        {...rest}
        style={[UNCUT, style]}
      >
        <Path d={outline} fill={color || colors[role]} fillRule="evenodd" />
      </SVGExt>
    );
  };
}
