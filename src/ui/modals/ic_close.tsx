import { Path, type SvgProps } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** The close glyph of the pop-ups that draw a top bar of their own. */
export function ic_close({ color = '#2F51C9', ...rest }: SvgProps) {
  return (
    <SVGExt width={24} height={24} viewBox="0 0 24 24" {...rest}>
      <Path
        fill={color}
        d="M6 7.333 7.333 6 18 16.667 16.667 18ZM7.333 18 6 16.667 16.667 6 18 7.333Z"
      />
    </SVGExt>
  );
}
