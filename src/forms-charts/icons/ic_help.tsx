import { Path } from 'react-native-svg';

import type { IconProps } from './createIcon';
import { SVGExt } from './SVGExt';

export function ic_help(props: IconProps) {
  return (
    <SVGExt width={16} height={16} {...props}>
      <Path
        d="M0 8A8 8 0 1 1 16 8A8 8 0 1 1 0 8ZM1.3 8A6.7 6.7 0 1 0 14.7 8A6.7 6.7 0 1 0 1.3 8ZM7.3 4.2H8.7V5.6H7.3ZM7.3 7H8.7V11.8H7.3Z"
        fill={props.color || '#628DE4'}
        fillRule="evenodd"
      />
    </SVGExt>
  );
}
