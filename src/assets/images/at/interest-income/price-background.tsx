import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useTheme } from '@/ui/theme/useTheme';

/** Two low hills along the lower edge of whatever it stands in. */
export function PriceBackground() {
  const { colors } = useTheme();
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 360 140" preserveAspectRatio="none">
        <Path d="M0 0h360v140H0z" fill={colors.primaryContainerLow} />
        <Path d="M0 118c70-22 120-14 180-4s120-4 180-34v60H0z" fill={colors.primaryContainerHigh} />
        <Path
          d="M0 132c70-12 140-10 200-4s110 0 160-16v28H0z"
          fill={colors.primaryOutlineVariant}
        />
      </Svg>
    </View>
  );
}
