import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** A disc with a wedge cut out and set apart. */
export function OddLotsIntroIcon({ color, size }: { color?: string; size?: number }) {
  const { colors } = useTheme();
  const fill = color ?? colors.B07;
  return (
    <SVGExt width={size ?? 76} height={size ?? 73} viewBox="0 0 76 73">
      <Path d="M34 7a33 33 0 1 0 33 33H34V7Z" fill={fill} />
      <Path d="M42 0a33 33 0 0 1 33 33H42V0Z" fill={fill} opacity={0.4} />
    </SVGExt>
  );
}

export function CandleBarsIcon({ color }: { color?: string }) {
  const { colors } = useTheme();
  return (
    <SVGExt width={14} height={17} viewBox="0 0 14 17">
      <Path
        d="M1.5 5h1v2H4v7H2.5v3h-1v-3H0V7h1.5V5Zm5-5h1v3H9v8H7.5v3h-1v-3H5V3h1.5V0Zm5 3h1v2H14v5h-1.5v2h-1v-2H10V5h1.5V3Z"
        fill={color ?? colors.B01}
      />
    </SVGExt>
  );
}
