import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** Google's sign, whose colours are its own. */
export const GoogleLogo = ({ width = 20, height = width }: IconProps) => (
  <SVGExt width={width} height={height} viewBox="0 0 48 48">
    <Path
      fill="#4285F4"
      d="M46.5 24.5c0-1.6-.1-3.1-.4-4.5H24v9h12.7a11 11 0 0 1-4.7 7.1v5.9h7.6c4.4-4.1 6.9-10.2 6.9-17.5Z"
    />
    <Path
      fill="#34A853"
      d="M24 47.5c6.3 0 11.7-2.1 15.6-5.7L32 35.9a14.2 14.2 0 0 1-21.2-7.4H3v6.1a23.5 23.5 0 0 0 21 12.9Z"
    />
    <Path
      fill="#FBBC05"
      d="M10.8 28.5a14.1 14.1 0 0 1 0-9v-6.1H3a23.5 23.5 0 0 0 0 21.2l7.8-6.1Z"
    />
    <Path
      fill="#EA4335"
      d="M24 9.9c3.5 0 6.6 1.2 9 3.5l6.7-6.7A23.5 23.5 0 0 0 3 13.4l7.8 6.1A14 14 0 0 1 24 9.9Z"
    />
  </SVGExt>
);
