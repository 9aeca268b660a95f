import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** Portfolios, in the tab bar of Hong Kong. */
export const ic_briefcase_logo = ({ color = '#2F51C9', ...rest }: IconProps) => (
  <SVGExt width={28} height={28} viewBox="0 0 28 28" {...rest}>
    <Path
      d="M10 7.5V6.1A1.6 1.6 0 0 1 11.6 4.5H16.4A1.6 1.6 0 0 1 18 6.1V7.5"
      stroke={color}
      strokeWidth={1.4}
    />
    <Path
      d="M5.5 7.5H22.5A1.5 1.5 0 0 1 24 9V13C21 14.5 17.6 15.3 14 15.3S7 14.5 4 13V9A1.5 1.5 0 0 1 5.5 7.5Z"
      fill={color}
    />
    <Path
      d="M4 14.8C7 16.2 10.4 16.9 14 16.9S21 16.2 24 14.8V21.5A1.5 1.5 0 0 1 22.5 23H5.5A1.5 1.5 0 0 1 4 21.5Z"
      fill={color}
    />
  </SVGExt>
);
