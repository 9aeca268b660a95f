/*
 * Draws a fixed QR code as a single SVG path, with a caption below. Unlike DynamicQrCode it takes
 * no payment and loads nothing: the picture is the constant MODULES and can't vary at run time.
 * The theme prop reaches only the caption, so the code looks the same in both themes.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** A deployment puts the code of its own UEN here. This one holds plain text that no bank would pay. */
const MODULES =
  'M2 2h7v1H2zM10 2h3v1H10zM14 2h2v1H14zM17 2h1v1H17zM20 2h7v1H20zM2 3h1v1H2zM8 3h1v1H8zM10 3h3v1H10zM15 3h2v1H15zM20 3h1v1H20zM26 3h1v1H26zM2 4h1v1H2zM4 4h3v1H4zM8 4h1v1H8zM10 4h1v1H10zM12 4h2v1H12zM17 4h2v1H17zM20 4h1v1H20zM22 4h3v1H22zM26 4h1v1H26zM2 5h1v1H2zM4 5h3v1H4zM8 5h1v1H8zM10 5h2v1H10zM13 5h1v1H13zM15 5h1v1H15zM17 5h1v1H17zM20 5h1v1H20zM22 5h3v1H22zM26 5h1v1H26zM2 6h1v1H2zM4 6h3v1H4zM8 6h1v1H8zM15 6h1v1H15zM17 6h1v1H17zM20 6h1v1H20zM22 6h3v1H22zM26 6h1v1H26zM2 7h1v1H2zM8 7h1v1H8zM10 7h1v1H10zM13 7h4v1H13zM20 7h1v1H20zM26 7h1v1H26zM2 8h7v1H2zM10 8h1v1H10zM12 8h1v1H12zM14 8h1v1H14zM16 8h1v1H16zM18 8h1v1H18zM20 8h7v1H20zM11 9h1v1H11zM14 9h1v1H14zM17 9h2v1H17zM2 10h2v1H2zM6 10h3v1H6zM13 10h1v1H13zM16 10h1v1H16zM18 10h1v1H18zM21 10h1v1H21zM23 10h4v1H23zM3 11h4v1H3zM9 11h1v1H9zM11 11h2v1H11zM14 11h2v1H14zM17 11h1v1H17zM19 11h1v1H19zM21 11h2v1H21zM25 11h1v1H25zM2 12h1v1H2zM6 12h3v1H6zM10 12h1v1H10zM13 12h2v1H13zM17 12h7v1H17zM6 13h1v1H6zM9 13h2v1H9zM12 13h2v1H12zM17 13h6v1H17zM24 13h3v1H24zM2 14h1v1H2zM5 14h2v1H5zM8 14h1v1H8zM12 14h1v1H12zM14 14h1v1H14zM16 14h1v1H16zM20 14h2v1H20zM24 14h3v1H24zM2 15h2v1H2zM10 15h1v1H10zM15 15h1v1H15zM17 15h1v1H17zM22 15h1v1H22zM25 15h1v1H25zM5 16h1v1H5zM7 16h2v1H7zM11 16h2v1H11zM17 16h3v1H17zM21 16h1v1H21zM24 16h1v1H24zM5 17h3v1H5zM9 17h1v1H9zM11 17h1v1H11zM14 17h1v1H14zM19 17h1v1H19zM21 17h4v1H21zM26 17h1v1H26zM2 18h2v1H2zM5 18h1v1H5zM7 18h3v1H7zM11 18h1v1H11zM13 18h2v1H13zM16 18h7v1H16zM24 18h2v1H24zM10 19h3v1H10zM14 19h2v1H14zM18 19h1v1H18zM22 19h1v1H22zM26 19h1v1H26zM2 20h7v1H2zM11 20h1v1H11zM13 20h2v1H13zM17 20h2v1H17zM20 20h1v1H20zM22 20h3v1H22zM2 21h1v1H2zM8 21h1v1H8zM10 21h1v1H10zM12 21h2v1H12zM18 21h1v1H18zM22 21h1v1H22zM24 21h1v1H24zM2 22h1v1H2zM4 22h3v1H4zM8 22h1v1H8zM10 22h2v1H10zM14 22h1v1H14zM16 22h1v1H16zM18 22h5v1H18zM24 22h1v1H24zM2 23h1v1H2zM4 23h3v1H4zM8 23h1v1H8zM15 23h1v1H15zM17 23h1v1H17zM19 23h3v1H19zM23 23h1v1H23zM25 23h2v1H25zM2 24h1v1H2zM4 24h3v1H4zM8 24h1v1H8zM11 24h1v1H11zM13 24h1v1H13zM18 24h1v1H18zM21 24h1v1H21zM23 24h3v1H23zM2 25h1v1H2zM8 25h1v1H8zM10 25h1v1H10zM12 25h2v1H12zM17 25h2v1H17zM21 25h1v1H21zM24 25h2v1H24zM2 26h7v1H2zM10 26h2v1H10zM16 26h2v1H16zM19 26h2v1H19zM22 26h1v1H22zM24 26h3v1H24z';

/** The PayNow code without a reference. Scanners need it black on white in every theme. */
export function QrCode({ componentTheme }: { componentTheme?: 'dark' | 'light' }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { transfer_instructions_screen: texts, dynamic_qr_code_component: qr } = useTranslations();
  // The viewBox has to fit the grid that MODULES is drawn on. The path runs from 2 to 27 in both
  // directions, which makes 25 modules with a margin of 2 on each side, 29 in all. At a size of
  // 240 a module is about 8.3 wide. A path on a larger grid would be cut off unless the viewBox
  // grows with it. The label on the wrapper describes the picture to screen readers, and without a
  // componentTheme the caption takes the light colour.
  return (
    <View style={styles.column}>
      <View role="img" aria-label={qr.picture_label} style={styles.picture}>
        <Svg width={240} height={240} viewBox="0 0 29 29">
          <Path d={MODULES} fill="black" />
        </Svg>
      </View>
      <AppText variant="caption1" color={componentTheme === 'dark' ? getColor('BT.2') : colors.B01}>
        {texts.tap_on_qr_code_text}
      </AppText>
    </View>
  );
}

/**
 * The white is written out and not taken from the theme, whose colours may change; it also fills
 * the margin around the modules. Only the border follows the theme.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s2 },
  picture: { borderWidth: 1, borderColor: colors.B05, backgroundColor: 'white' },
}));
