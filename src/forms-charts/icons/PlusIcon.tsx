import { Path } from 'react-native-svg';

import type { IconProps } from './createIcon';
import { SVGExt } from './SVGExt';

interface PlusIconProps extends IconProps {
  /** Anything but "plus" draws a minus. */
  variant?: string;
}

/** A plus, or a minus for what is open. */
export function PlusIcon({ variant = 'plus', ...props }: PlusIconProps) {
  return (
    <SVGExt width={14} height={14} viewBox="0 0 14 14" {...props}>
      <Path
        d={variant === 'plus' ? 'M1 7H13M7 1V13' : 'M1 7H13'}
        stroke={props.color || '#616161'}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </SVGExt>
  );
}
