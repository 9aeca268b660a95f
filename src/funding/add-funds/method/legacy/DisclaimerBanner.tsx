/*
 * Shows a clock and a translated text about processing times in a bordered row. The theme is
 * chosen by the caller through componentTheme, and decides the colour of the content and whether
 * the row is filled.
 */
import { View } from 'react-native';

import { Clock } from '@/forms-charts/icons/Clock';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** When a deposit into a portfolio is processed. */
export function DisclaimerBanner({
  componentTheme = 'dark',
}: {
  componentTheme?: AppSupportedThemes;
}) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useTranslations().add_funds_screen;
  const isDark = componentTheme === 'dark';
  // One colour serves the icon, the text and its highlighted part. The highlight is an element of
  // its own and is given the colour again.
  const color = isDark ? getColor('BT.2') : colors.B01;
  // The dark look has only the border; the light one adds the B06 fill.
  return (
    <View style={[styles.row, !isDark && styles.filled]}>
      <Clock width={18} color={color} />
      <AppText variant="caption1" color={color} style={styles.text}>
        <Interpolate
          str={texts.wealth_fund_processing_info_text}
          components={{ highlight: <AppText variant="caption1" type="semiBold" color={color} /> }}
        />
      </AppText>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s4,
    padding: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  filled: { backgroundColor: colors.B06 },
  text: { flex: 1 },
}));
