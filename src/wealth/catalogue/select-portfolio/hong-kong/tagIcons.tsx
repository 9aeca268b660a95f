import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { createIcon } from '@/forms-charts/icons/createIcon';
import { createLineIcon } from '@/forms-charts/icons/createLineIcon';
import * as star from '@/forms-charts/icons/phosphor/star';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

const GOLD = '#CAA060';
const SIZE = 14;

const Star = createIcon(star.fill, { box: 256, size: SIZE });
export const ic_star = ({ color = GOLD, ...rest }: IconProps) => <Star color={color} {...rest} />;

/** A coin with a currency sign */
export const ic_free = ({ color = GOLD, width = SIZE, height = SIZE, ...rest }: IconProps) => (
  <SVGExt width={width} height={height} viewBox="0 0 14 14" {...rest}>
    <Path
      d="M7 0a7 7 0 1 0 0 14A7 7 0 0 0 7 0m0 1.2a5.8 5.8 0 1 1 0 11.6A5.8 5.8 0 0 1 7 1.2M6.5 3v.7C5.4 3.8 4.7 4.5 4.7 5.4c0 1.1 1 1.5 2.1 1.8 1.1.2 1.4.4 1.4.8s-.4.7-1.1.7c-.8 0-1.2-.3-1.3-.9H4.6c.1 1 .8 1.7 1.9 1.9V11h1v-1c1.2-.1 1.9-.9 1.9-1.9 0-1.2-1-1.6-2.2-1.9-1-.2-1.3-.4-1.3-.8s.4-.6 1-.6.9.3 1 .8h1.1c-.1-.9-.6-1.5-1.5-1.7V3z"
      fill={color}
      fillRule="evenodd"
    />
  </SVGExt>
);

const gold = { color: GOLD, thickness: 1.5 };

/** An arrow that leads up, in a square */
export const ic_advanced_tag = createLineIcon(
  SIZE,
  SIZE,
  'M4 1h6a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3zM7 10V4M4.5 6.5L7 4l2.5 2.5',
  gold,
);

/** A party popper */
export const ic_new_tag = createLineIcon(
  SIZE,
  SIZE,
  'M1 13l3-8 5 5zM7 4c.5-1 .5-2 0-3M9 5c1-1.5 2.5-2 4-1.5M10 7.5c1 0 2 .3 3 1M10.5 1v.01M12.5 6v.01M4.5 1.5v.01',
  { color: GOLD, thickness: 1 },
);

/** Two arrows that pass each other, in a circle */
export const ic_recent_adjust_tag = createLineIcon(
  SIZE,
  SIZE,
  'M7 1a6 6 0 1 1 0 12A6 6 0 0 1 7 1zM4 5.5h6L8.5 4M10 8.5H4L5.5 10',
  gold,
);
