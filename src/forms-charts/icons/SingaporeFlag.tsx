import { Path, Rect } from 'react-native-svg';

import type { IconProps } from './createIcon';
import { SVGExt } from './SVGExt';

/** A crescent, and five stars in a ring. */
const EMBLEM =
  'M6.9 2.5A3.2 3.2 0 1 0 6.9 8.7A3.5 3.5 0 0 1 6.9 2.5ZM9.4 3.13L9.58 3.61L10.08 3.63L9.69 3.94L9.82 4.43L9.4 4.15L8.98 4.43L9.11 3.94L8.72 3.63L9.22 3.61ZM11.06 4.34L11.24 4.81L11.75 4.84L11.35 5.15L11.49 5.64L11.06 5.36L10.64 5.64L10.78 5.15L10.38 4.84L10.89 4.81ZM10.43 6.3L10.61 6.77L11.11 6.79L10.72 7.11L10.85 7.6L10.43 7.32L10.01 7.6L10.14 7.11L9.74 6.79L10.25 6.77ZM8.37 6.3L8.55 6.77L9.06 6.79L8.66 7.11L8.79 7.6L8.37 7.32L7.95 7.6L8.08 7.11L7.69 6.79L8.19 6.77ZM7.74 4.34L7.91 4.81L8.42 4.84L8.02 5.15L8.16 5.64L7.74 5.36L7.31 5.64L7.45 5.15L7.05 4.84L7.56 4.81Z';

export function SingaporeFlag(props: IconProps) {
  return (
    <SVGExt width={26} height={20} {...props}>
      <Rect x={1} y={1} width={24} height={18} rx={2} fill="#FFFFFF" />
      <Path d="M1 10V3A2 2 0 0 1 3 1H23A2 2 0 0 1 25 3V10Z" fill="#EE2536" />
      <Path d={EMBLEM} fill="#FFFFFF" />
      <Rect x={0.5} y={0.5} width={25} height={19} rx={2.5} stroke="#ABC0F0" />
    </SVGExt>
  );
}
