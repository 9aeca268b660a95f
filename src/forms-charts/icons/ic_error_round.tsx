import { Path } from 'react-native-svg';

import type { IconProps } from './createIcon';
import { SVGExt } from './SVGExt';

const MARK = 'M7.25 4.2H8.75V9.2H7.25ZM7.1 11A.9 .9 0 1 1 8.9 11A.9 .9 0 1 1 7.1 11Z';

/** An exclamation mark in a disc: `color` paints the disc, `fill` the mark. */
export function ic_error_round({ color, fill, ...rest }: IconProps) {
  return (
    <SVGExt width={16} height={16} viewBox="0 0 16 16" {...rest}>
      <Path
        d={`M1 8A7 7 0 1 1 15 8A7 7 0 1 1 1 8Z${MARK}`}
        fill={color || '#263159'}
        fillRule="evenodd"
      />
      <Path d={MARK} fill={fill || '#F7F8FC'} />
    </SVGExt>
  );
}
