import { Path, type SvgProps } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

export const WAVES_ASPECT_RATIO = 360 / 120;

/** Three waves that rise to the right. */
function Waves(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <SVGExt viewBox="0 0 360 120" {...props}>
      <Path d="M0 84c70 14 130 4 190-26S300 4 360 10v110H0z" fill={colors.primaryContainerLow} />
      <Path
        d="M0 108c90 10 160 6 220-20s96-36 140-32v64H0z"
        fill={colors.primaryContainerHigh}
        opacity={0.5}
      />
      <Path d="M120 120c70 0 120-6 160-18s56-14 80-12v30z" fill={colors.primaryContainerHigh} />
    </SVGExt>
  );
}

export { Waves as waves_bg };
