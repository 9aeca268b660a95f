import { Path, type SvgProps } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** Points up from a hint to what it is about. */
export function ic_coachmark_pointer({ color = '#EFF9F8', ...rest }: SvgProps) {
  return (
    <SVGExt width={16} height={11} viewBox="0 0 16 11" {...rest}>
      <Path
        d="M6.4 1a2 2 0 0 1 3.2 0l5.7 7.6A1.5 1.5 0 0 1 14 11H2A1.5 1.5 0 0 1 .7 8.6z"
        fill={color}
      />
    </SVGExt>
  );
}
