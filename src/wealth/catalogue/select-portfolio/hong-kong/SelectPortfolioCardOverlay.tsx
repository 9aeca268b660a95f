import { StyleSheet, View } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { testIDs } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardOverlay';

import { overlayColors, type ScreenTheme } from './themes';

interface SelectPortfolioCardOverlayProps {
  visible: boolean;
  screenTheme?: ScreenTheme;
  title: string;
  description: string;
}

/** Lies over the card of a portfolio that can't be chosen, and says why. */
export function SelectPortfolioCardOverlay({
  visible,
  screenTheme = AppSupportedThemes.DARK,
  title,
  description,
}: SelectPortfolioCardOverlayProps) {
  if (!visible) return null;
  const { veil, text } = overlayColors[screenTheme];
  return (
    <View testID={testIDs.CONTAINER} style={[styles.layer, { backgroundColor: veil }]}>
      <AppText centered variant="headline5" color={text} testID={testIDs.TITLE}>
        {title}
      </AppText>
      <AppText
        centered
        variant="subtitle3"
        color={text}
        testID={testIDs.DESCRIPTION}
        style={styles.text}
      >
        {description}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    zIndex: 99,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  text: { marginTop: 4, lineHeight: 16 },
});
