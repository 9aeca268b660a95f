import { View } from 'react-native';
import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** Two low hills along the lower edge of a card. */
export function PortfolioCardBackground() {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <View style={styles.ground}>
      <SVGExt width="100%" height={48} viewBox="0 0 360 48" preserveAspectRatio="none">
        <Path d="M0 30C60 6 120 12 180 26S300 20 360 2V48H0Z" fill={colors.B06} opacity={0.35} />
        <Path d="M0 42C80 26 140 30 210 38S320 36 360 28V48H0Z" fill={colors.B06} opacity={0.5} />
      </SVGExt>
    </View>
  );
}

const useStyles = makeStyles(({ radius }) => ({
  ground: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    overflow: 'hidden',
    borderBottomLeftRadius: radius.m,
    borderBottomRightRadius: radius.m,
    pointerEvents: 'none',
  },
}));
