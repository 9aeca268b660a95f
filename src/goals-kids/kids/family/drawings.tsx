import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** Hills in the corner of a child's card. */
function CardHills() {
  const { colors } = useTheme();
  return (
    <SVGExt width={160} height={60} viewBox="0 0 160 60">
      <Path d="M0 60c40-34 84-34 160-18v18z" fill={colors.primaryContainerLow} />
    </SVGExt>
  );
}

/** The land at the foot of a page without children: four times as wide as it is high. */
function Land() {
  const { colors } = useTheme();
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 400 100" preserveAspectRatio="xMidYMax slice">
      <Circle cx={308} cy={34} r={18} fill="#EBCF9C" />
      <Path d="M0 100V64c70-38 130-34 208-8s132 18 192-6v50z" fill={colors.primaryContainerLow} />
      <Path d="M0 100V84c86-22 170-22 246-8s110 8 154-4v28z" fill={colors.primaryContainerHigh} />
      <Path d="M98 78V50" stroke={colors.primaryOnContainer} strokeWidth={3} />
      <Path d="M98 62c-2-14-12-18-24-18 0 14 10 20 24 18z" fill={colors.primaryPrimary} />
      <Path d="M98 56c0-16 10-24 24-26 2 16-8 26-24 26z" fill={colors.B08} />
    </SVGExt>
  );
}

export { CardHills as bg_child_card, Land as bg_empty_kids_footer };
