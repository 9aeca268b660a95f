/*
 * Draws a share icon of two lines joining three discs, in one colour that the caller can replace.
 */
import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

/**
 * Starts 3.5 left of the centre and closes a circle with two half arcs: disc(4.5, 10) begins at M1
 * 10. The three centres are the points of the line path below.
 */
const disc = (x: number, y: number) => `M${x - 3.5} ${y}a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0z`;
const DISCS = disc(4.5, 10) + disc(17.5, 3.5) + disc(17.5, 16.5);

function ShareIcon({ color = '#2F51C9', ...rest }: IconProps) {
  return (
    <SVGExt width={22} height={20} viewBox="0 0 22 20" {...rest}>
      <Path d="M17.5 3.5 4.5 10l13 6.5" stroke={color} strokeWidth={1.75} />
      <Path d={DISCS} fill={color} />
    </SVGExt>
  );
}

export { ShareIcon as ic_share };
