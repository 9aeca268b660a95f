import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** Hills at night, with a kite. For a navy header. */
export function HeaderPicture() {
  const { colors } = useTheme();
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 390 150" preserveAspectRatio="xMaxYMax slice">
      <Circle cx={338} cy={30} r={14} fill="#EBCF9C" />
      <Path d="M0 150v-14c90-40 190-44 278-22s92 6 112-4v40z" fill={colors.primaryContainerHigh} />
      <Path d="M0 150v-4c120-26 250-22 390-12v16z" fill={colors.primaryContainerLow} />
      <Path d="M276 84c-8 10 2 14-8 24" fill="none" stroke={colors.B07} strokeWidth={2} />
      <Path d="M276 32l20 26-20 28-20-28z" fill={colors.B07} />
      <Path d="M276 32l20 26h-20z" fill={colors.B08} />
    </SVGExt>
  );
}
