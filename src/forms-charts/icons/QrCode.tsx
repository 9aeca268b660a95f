import { Path } from 'react-native-svg';

import type { IconProps } from './createIcon';
import { SVGExt } from './SVGExt';

/** The sign of a QR code, not one that can be read. */
export function QrCode(props: IconProps) {
  return (
    <SVGExt width={24} height={24} {...props}>
      <Path
        d="M2 2H10V10H2ZM4 4V8H8V4ZM14 2H22V10H14ZM16 4V8H20V4ZM2 14H10V22H2ZM4 16V20H8V16ZM14 14H16V16H14ZM18 14H20V16H18ZM16 16H18V18H16ZM20 16H22V18H20ZM14 18H16V20H14ZM18 18H20V20H18ZM16 20H18V22H16ZM20 20H22V22H20Z"
        fill="#49547B"
        fillRule="evenodd"
      />
    </SVGExt>
  );
}
