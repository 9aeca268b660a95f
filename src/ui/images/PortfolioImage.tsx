import { StyleSheet, View } from 'react-native';

import { createDrawing } from '@/assets/vectors/createDrawing';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { AppImage } from './AppImage';

const Ground = createDrawing([134, 66, 20], []);

interface PortfolioImageProps {
  /** Address of the picture. */
  portfolioIcon: string;
  /** "at" has no ground. */
  theme?: AppSupportedThemes;
}

/** A portfolio's icon in a landscape. */
export function PortfolioImage({
  portfolioIcon,
  theme = AppSupportedThemes.LIGHT,
}: PortfolioImageProps) {
  return (
    <View style={styles.box}>
      {theme !== AppSupportedThemes.AT && (
        <ThemeProvider theme={theme === AppSupportedThemes.DARK ? darkTheme : lightTheme}>
          <View style={styles.ground}>
            <Ground />
          </View>
        </ThemeProvider>
      )}
      <AppImage source={{ uri: portfolioIcon }} style={styles.icon} contentFit="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 150,
    height: 152,
    marginBottom: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** The drawing leaves 28 free on both sides. */
  ground: { position: 'absolute', left: -25 },
  icon: { width: 80, height: 80, top: 5, left: -5 },
});
