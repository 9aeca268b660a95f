import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** Clouds along the lower edge of a card, as wide as the card. */
export function CloudPicture() {
  const { colors } = useTheme();
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 358 96" preserveAspectRatio="xMidYMax slice">
      <Path
        d="M0 96V64a34 34 0 0 1 46-20 46 46 0 0 1 84-10 40 40 0 0 1 62 22 30 30 0 0 1 46 2 44 44 0 0 1 76-14 32 32 0 0 1 44 6v46z"
        fill={colors.primaryContainerLow}
        opacity={0.7}
      />
      <Path
        d="M0 96V84a30 30 0 0 1 52-10 38 38 0 0 1 66 0 34 34 0 0 1 58 4 32 32 0 0 1 52-2 38 38 0 0 1 66-2 30 30 0 0 1 64 8v14z"
        fill={colors.primaryContainerLow}
      />
    </SVGExt>
  );
}
