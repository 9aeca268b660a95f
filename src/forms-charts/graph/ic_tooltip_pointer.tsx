import { Path, type SvgProps } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** The corner of a tooltip that points to the right at what it explains. */
export function ic_tooltip_pointer({ color = '#2F51C9', ...rest }: SvgProps) {
  return (
    <SVGExt width={11} height={16} fill="none" color={color} {...rest}>
      <Path
        d="M10.2 6.7a1.6 1.6 0 0 1 0 2.6L2.6 14.9A1.6 1.6 0 0 1 0 13.6V2.4A1.6 1.6 0 0 1 2.6 1.1Z"
        fill={color}
      />
    </SVGExt>
  );
}
