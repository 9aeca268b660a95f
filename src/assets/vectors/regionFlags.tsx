import { Circle, Path } from 'react-native-svg';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { createRoundFlag } from '@/forms-charts/icons/createRoundFlag';

/** The large one under the cross, then those of the south. */
const stars = [
  [5.6, 14, 1.5],
  [14.5, 4.5, 0.9],
  [12.2, 9, 0.9],
  [16.8, 8, 0.9],
  [14.4, 15, 0.9],
] as const;

const petals = [0, 72, 144, 216, 288];

/** The flags of the regions by the names of their pictures. */
export const REGION_FLAGS: Record<string, IconComponent> = {
  sg_flag_circular: createRoundFlag(
    '#FFFFFF',
    <>
      <Path d="M0 10a10 10 0 0 1 20 0z" fill="#EE2536" />
      <Path d="M7.6 2.6a3.2 3.2 0 1 0 0 5.8 3.4 3.4 0 0 1 0-5.8z" fill="#FFFFFF" />
      {petals.map((angle) => (
        <Circle
          key={angle}
          cx={10.6}
          cy={3.8}
          r={0.6}
          fill="#FFFFFF"
          transform={`rotate(${angle} 10.6 5.5)`}
        />
      ))}
    </>,
  ),
  hk_flag_circular: createRoundFlag(
    '#DE2910',
    petals.map((angle) => (
      <Path
        key={angle}
        d="M10 9.8C7.6 8.4 7.4 5.2 10.4 3.6C10 5 12.8 6.4 10 9.8z"
        fill="#FFFFFF"
        transform={`rotate(${angle} 10 10)`}
      />
    )),
  ),
  au_flag_circular: createRoundFlag(
    '#012169',
    <>
      <Path d="M2.93 2.93L10 10M10 1.5L1.5 10" stroke="#FFFFFF" strokeWidth={1.6} />
      <Path
        d="M1.85 4.2A10 10 0 0 0 .53 6.8H10V4.2ZM4.7 1.52A10 10 0 0 1 7.3.37V10H4.7Z"
        fill="#FFFFFF"
      />
      <Path
        d="M1.46 4.8A10 10 0 0 0 .75 6.2H10V4.8ZM5.3 1.17A10 10 0 0 1 6.7.56V10H5.3Z"
        fill="#E4002B"
      />
      {stars.map(([x, y, r]) => (
        <Circle key={x} cx={x} cy={y} r={r} fill="#FFFFFF" />
      ))}
    </>,
  ),
};
