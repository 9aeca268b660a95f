/*
 * Provides the arrows that show the direction of a price change, and the component that chooses
 * between them. Two factories each fix a shape and its colours and return an icon component, one
 * for filled triangles and one for stroked arrows. ChangeArrow takes a pair of icons and renders
 * the one for the change type with a spoken label.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';

import type { IconComponent, IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { calculateTickerChangeSign, type ChangeType } from '@/store/prices/tickerChange';
import { Icon } from '@/ui/surfaces/Icon';
import { useTheme } from '@/ui/theme/useTheme';

/** A triangle that keeps its own colour, whatever colour it is given. */
const createTriangle = (outline: string, fill: string, onDark: 'GR02' | 'R02') =>
  function Triangle({ width = 8, height = 6, color: _, ...rest }: IconProps) {
    // On a dark theme the fill comes from the theme's token, otherwise from the fixed colour. The
    // color prop is taken out above so that it doesn't reach SVGExt with the rest.
    const { isDark, colors } = useTheme();
    return (
      <SVGExt width={width} height={height} viewBox="0 0 8 6" {...rest}>
        <Path d={outline} fill={isDark ? colors[onDark] : fill} />
      </SVGExt>
    );
  };

/**
 * The two outlines mirror each other in a box 6 high: the tips lie at 0.5 and 5.5, the bases at
 * 5.532 and 0.468.
 */
const ic_trade_up_arrow = createTriangle('m4 .5 4 5.032H0L4 .5Z', '#01877F', 'GR02');
const ic_trade_down_arrow = createTriangle('M4 5.5 0 .468h8L4 5.5Z', '#DB4B42', 'R02');
export const tradeTriangles = { positive: ic_trade_up_arrow, negative: ic_trade_down_arrow };

const createLineArrow = (lines: string, ownColor: string) =>
  function LineArrow({
    color = ownColor,
    boldness = 1.25,
    ...rest
  }: IconProps & { boldness?: number }) {
    // The rest is spread after the defaults, so a given width or height replaces the 10.
    return (
      <SVGExt width={10} height={10} viewBox="0 0 10 10" {...rest}>
        <Path
          d={lines}
          stroke={color}
          strokeWidth={boldness}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </SVGExt>
    );
  };

/** @public */
export const ic_arrow_up_line = createLineArrow('M5 9V1M9 4.733L5 1 1 4.733', '#219653');
/** @public */
export const ic_arrow_down_line = createLineArrow('M5 1v8M1 5.267L5 9l4-3.733', '#FA3336');

interface ChangeArrowProps {
  changeType: ChangeType;
  icons: Record<'positive' | 'negative', IconComponent>;
  color?: string;
  width?: number;
  height?: number;
}

/** Stands for the sign, which these percentages don't have, and is read out as one. */
export function ChangeArrow({ changeType, icons, ...look }: ChangeArrowProps) {
  // Leaving here also narrows the type, which makes the lookup in icons valid, as that has no
  // neutral entry.
  if (changeType === 'neutral') return null;
  return (
    <View accessible role="img" aria-label={calculateTickerChangeSign(changeType)}>
      <Icon icon={icons[changeType]} {...look} />
    </View>
  );
}
