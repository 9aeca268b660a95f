import { StyleSheet, View } from 'react-native';

import { useLocale, useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing, theme } from '@/ui/theme/appTheme';

import { LANDING_SAND } from './landingColors';

/** Who supervises the firm in this region, and whose index a portfolio follows. */
export function RegulatorBox({ showSGXLogo }: { showSGXLogo: boolean }) {
  const { splash } = useTranslations();
  const { licenseNumber } = useLocale().countryConstants;
  return (
    <View style={styles.box}>
      <AppText variant="headline6" color="BT.3" centered style={styles.caps}>
        {splash.regulatedBy}
      </AppText>
      <AppText variant="subtitle1" color={LANDING_SAND} centered>
        {splash.monetaryAuthority}
      </AppText>
      {licenseNumber ? (
        <AppText variant="caption1" color="BT.2" centered>
          {interpolate(splash.license, { licenseNumber })}
        </AppText>
      ) : null}
      {showSGXLogo && (
        <>
          <AppText variant="headline6" color="BT.3" centered style={[styles.caps, styles.index]}>
            {splash.index_caption}
          </AppText>
          {/* The exchange's name in our own type: its logo isn't ours to ship. */}
          <AppText variant="headline1" color="N.1" centered style={styles.logo}>
            SGX
          </AppText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spacing.xxs,
    marginHorizontal: spacing.l,
    marginTop: spacing.xxxxl,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: theme.colors.B[3],
  },
  caps: { textTransform: 'uppercase' },
  index: { marginTop: spacing.s },
  logo: { width: 140, lineHeight: 40, letterSpacing: 4 },
});
