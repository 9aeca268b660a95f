import { Circle, Path } from 'react-native-svg';

import { REGION_FLAGS } from '@/assets/vectors/regionFlags';

import type { IconComponent } from './createIcon';
import { createRoundFlag } from './createRoundFlag';

const usStars = [
  [7.9, 2.6],
  [5, 4.4],
  [7.9, 5.8],
  [2.8, 7.2],
  [5.3, 8.4],
  [8, 9.2],
] as const;

const euStars = Array.from({ length: 12 }, (_, hour) => hour * 30);

/** The flags of markets and currencies by the names of their pictures. */
export const roundFlags: Readonly<Record<string, IconComponent>> = {
  ...REGION_FLAGS,
  us_flag_circular: createRoundFlag(
    '#FFFFFF',
    <>
      <Path
        d="M3 2.86A10 10 0 0 1 17 2.86ZM.96 5.71H19.04A10 10 0 0 1 19.9 8.57H.1A10 10 0 0 1 .96 5.71ZM.1 11.43H19.9A10 10 0 0 1 19.04 14.29H.96A10 10 0 0 1 .1 11.43ZM3 17.14A10 10 0 0 0 17 17.14Z"
        fill="#C8293B"
      />
      <Path d="M10 0V11.43H.1A10 10 0 0 1 10 0Z" fill="#23397A" />
      {usStars.map(([x, y]) => (
        <Circle key={y} cx={x} cy={y} r={0.75} fill="#FFFFFF" />
      ))}
    </>,
  ),
  /** These funds are made under the law of the European Union. */
  ucits_flag_circular: createRoundFlag(
    '#003399',
    euStars.map((angle) => (
      <Circle
        key={angle}
        cx={10}
        cy={4}
        r={0.95}
        fill="#FFCC00"
        transform={`rotate(${angle} 10 10)`}
      />
    )),
  ),
};
