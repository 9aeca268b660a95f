import { StyleSheet, View } from 'react-native';

import { extractNumberFromString } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing, theme } from '@/ui/theme/appTheme';

const { A, BT } = theme.colors;
const TALLEST = 104;

/** The fee as steps down, from the first tier to private wealth. */
export function FeeSteps() {
  const { pricing, customPage } = useTranslations().landingPages;
  const fees = pricing.pricing_table_content.management_fee;
  const highest = fees.management_fee_blue_tier_value;
  const lowest = pricing.private_wealth_section.management_fees_peryear_value;
  const steps = [
    { fee: highest, color: BT[2] },
    { fee: fees.management_fee_black_tier_value, color: BT[4] },
    { fee: fees.management_fee_gold_tier_value, color: BT[7] },
    { fee: lowest, color: A[2] },
  ];
  const heightOf = (fee: string) =>
    (TALLEST * (extractNumberFromString(fee) ?? 0)) / (extractNumberFromString(highest) ?? 1);
  return (
    <View style={styles.section}>
      <AppText variant="subtitle1" color="B.5" centered style={styles.caption}>
        {interpolate(customPage.starting_fee_text, { highest, lowest })}
      </AppText>
      <View aria-hidden style={styles.picture}>
        {steps.map(({ fee, color }) => (
          <View key={color} style={styles.step}>
            <AppText variant="subtitle3" color="B.5" centered>
              {fee}
            </AppText>
            <View style={[styles.bar, { height: heightOf(fee), backgroundColor: color }]} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: spacing.l, paddingVertical: spacing.xxxxl },
  caption: { marginHorizontal: spacing.l },
  picture: {
    width: '90%',
    minHeight: 129,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.xxs,
  },
  step: { flex: 1, gap: spacing.xxxs },
  bar: { borderTopLeftRadius: radius.m, borderTopRightRadius: radius.m },
});
