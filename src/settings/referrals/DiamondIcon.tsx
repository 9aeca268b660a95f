import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

const WIDTH = 78;
const HEIGHT = 72;

/** Middle and half the width of each diamond: a large one, and smaller ones scattered around it. */
const diamonds = [
  [39, 36, 20],
  [12, 14, 6],
  [30, 6, 4],
  [63, 11, 7],
  [72, 34, 4],
  [65, 58, 8],
  [15, 57, 9],
  [5, 36, 3],
] as const;

const outline = diamonds
  .map(([x, y, r]) => `M${x} ${y - r}l${r} ${r}-${r} ${r}-${r}-${r}z`)
  .join('');

export const DiamondIcon = ({ width = WIDTH, height, testID }: IconProps) => (
  <SVGExt
    width={width}
    height={height ?? (width * HEIGHT) / WIDTH}
    viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
    testID={testID}
  >
    <Path d={outline} fill="#263159" />
  </SVGExt>
);
