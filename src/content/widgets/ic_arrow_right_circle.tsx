import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

export const ic_arrow_right_circle = (props: IconProps) => (
  <SVGExt width={26} height={26} viewBox="0 0 26 26" {...props}>
    <Path
      d="M13 0A13 13 0 1 1 13 26A13 13 0 1 1 13 0ZM10.5 8V18L17.5 13Z"
      fill="#2F51C9"
      fillRule="evenodd"
    />
  </SVGExt>
);
