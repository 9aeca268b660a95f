import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** A triangle that keeps its own colour, whatever colour it is given. */
const createTriangle = (outline: string, fill: string, onDark: 'GR02' | 'R02') =>
  function Triangle({ width = 8, height = 6, color: _, ...rest }: IconProps) {
    const { isDark, colors } = useTheme();
    return (
      <SVGExt width={width} height={height} viewBox="0 0 8 6" {...rest}>
        <Path d={outline} fill={isDark ? colors[onDark] : fill} />
      </SVGExt>
    );
  };

export const ic_trade_up_arrow = createTriangle('m4 .5 4 5.032H0L4 .5Z', '#01877F', 'GR02');
export const ic_trade_down_arrow = createTriangle('M4 5.5 0 .468h8L4 5.5Z', '#DB4B42', 'R02');
