import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

export const ic_arrow_right_small = ({ color = '#879BE2', ...rest }: IconProps) => (
  <SVGExt width={16} height={16} viewBox="0 0 16 16" {...rest}>
    <Path d="M5.6 3.2 6.8 2 12.8 8 6.8 14 5.6 12.8 10.4 8Z" fill={color} />
  </SVGExt>
);
