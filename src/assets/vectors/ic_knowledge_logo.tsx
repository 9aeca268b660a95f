import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** Articles and lessons, in the tab bar of Hong Kong. */
export const ic_knowledge_logo = ({ color = '#263159', ...rest }: IconProps) => (
  <SVGExt width={28} height={28} viewBox="0 0 28 28" {...rest}>
    <Path
      d="M14 5.5L26.5 11.7V19.5H25V12.5L14 18L1.5 11.7ZM6.5 15.8L14 19.6L21.5 15.8V19.8C19.7 21.8 17.1 22.9 14 22.9S8.3 21.8 6.5 19.8Z"
      fill={color}
      fillRule="evenodd"
    />
  </SVGExt>
);
