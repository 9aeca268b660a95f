import type { ComponentProps } from 'react';
import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** The bullet of the points about risk. */
export const ic_arrow_triangle = (props: ComponentProps<typeof SVGExt>) => (
  <SVGExt width={16} height={16} viewBox="0 0 16 16" fill="#E3BF61" {...props}>
    <Path d="M13 8L4 2.804v10.392z" />
  </SVGExt>
);
