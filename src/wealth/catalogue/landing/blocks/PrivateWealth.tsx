import { StyleSheet, View } from 'react-native';

import { COUNTRIES, type Country } from '@/constants/countries';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as compass } from '@/forms-charts/icons/phosphor/compass';
import { regular as key } from '@/forms-charts/icons/phosphor/key';
import { regular as sliders } from '@/forms-charts/icons/phosphor/sliders-horizontal';
import { regular as person } from '@/forms-charts/icons/phosphor/user-circle-check';
import { useLocale, useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing, theme } from '@/ui/theme/appTheme';

const ICONS = {
  financial_planning_text: createIcon(compass, phosphor),
  customised_portfolios_text: createIcon(sliders, phosphor),
  retail_investments_text: createIcon(key, phosphor),
  wealth_advisor_text: createIcon(person, phosphor),
};

const FEATURES: Partial<Record<Country, (keyof typeof ICONS)[]>> = {
  [COUNTRIES.SG]: [
    'financial_planning_text',
    'customised_portfolios_text',
    'retail_investments_text',
    'wealth_advisor_text',
  ],
  [COUNTRIES.HK]: ['financial_planning_text', 'retail_investments_text', 'wealth_advisor_text'],
};

/** The offer above the three tiers. */
export function PrivateWealth() {
  const texts = useTranslations().landingPages.pricing.private_wealth_section;
  const { appCountry } = useLocale();
  return (
    <View style={styles.box}>
      <AppText role="heading" font="secondary" color="B.5" centered style={styles.large}>
        {texts.private_wealth_text}
      </AppText>
      <AppText variant="body2" color="B.5" centered style={styles.feeLabel}>
        {texts.management_fees_peryear_text}
      </AppText>
      <AppText font="secondary" color="F.3" style={styles.large}>
        {texts.management_fees_peryear_value}
      </AppText>
      <AppText variant="body2" color="B.5" centered style={styles.sumLabel}>
        {texts.investment_portfolios_text}
      </AppText>
      <AppText font="secondary" color="F.3" style={styles.sum}>
        {texts.investment_portfolios_value}
      </AppText>
      {FEATURES[appCountry]?.map((feature) => {
        const Icon = ICONS[feature];
        return (
          <View key={feature} style={styles.feature}>
            <Icon width={32} color={theme.colors.AT[4]} />
            <AppText variant="body2" color="B.5" centered style={styles.featureText}>
              {texts[feature]}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    marginHorizontal: spacing.l,
    marginBottom: spacing.xxxxl,
    padding: spacing.l,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: theme.colors.A[1],
  },
  large: { fontSize: 32, lineHeight: 42.4 },
  feeLabel: { marginTop: spacing.xxxxl, marginBottom: spacing.xxs },
  sumLabel: { marginTop: spacing.l, marginBottom: spacing.xs },
  sum: { fontSize: 24, lineHeight: 31 },
  feature: { alignItems: 'center', gap: spacing.xxs, marginTop: spacing.xxxxl },
  featureText: { letterSpacing: 0.25 },
});
