import { StyleSheet, View } from 'react-native';

import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { LearnMore } from '@/wealth/catalogue/landing/LearnMore';
import type { CashYield } from '@/wealth/catalogue/store/records';

export interface ProjectedYieldProps {
  projectedYieldOverallData?: Partial<CashYield>;
}

const percent = (figure?: number) => (typeof figure === 'number' ? `${figure}%` : undefined);

/** How the projected return comes about. A figure that is missing has no row. */
export function Projection({ projectedYieldOverallData = {} }: ProjectedYieldProps) {
  const texts = useTranslations().landingPages.plova;
  const { grossReturn, fundFee, rebates, managementFee, projectedReturn } =
    projectedYieldOverallData;
  const asterisk = (
    <AppText variant="body1" color={legacyColors.SAND_BROWN} style={styles.asterisk} />
  );
  const rows = [
    { label: texts.gross_projected_return_text, value: percent(grossReturn) },
    { label: texts.fund_fee_text, value: percent(fundFee) },
    {
      label: texts.trailer_fee_text,
      value: typeof rebates === 'number' ? interpolate(texts.rebate_text, { rebates }) : rebates,
    },
    managementFee === 0
      ? {
          label: texts.management_fee_text,
          value: texts.free,
          color: legacyColors.DARK_SAND_BROWN_2,
        }
      : { label: texts.management_fee_text, value: percent(managementFee) },
    {
      label: texts.projected_return_text,
      isResult: true,
      value: typeof projectedReturn === 'number' && (
        <Interpolate
          str={texts.project_return_value_text}
          values={{ value: projectedReturn }}
          components={{ asterisk }}
        />
      ),
    },
  ].filter(({ value }) => value);
  if (rows.length === 0) return null;

  const note = <AppText variant="caption1" color={legacyColors.DARK_GRAY} />;
  const learnMore = <LearnMore header="" url={URLS_KEYS.PROJECT_YIELD_CALCULATION} />;
  return (
    <View style={styles.block}>
      <View role="list" style={styles.table}>
        {rows.map(({ label, value, color = legacyColors.LIGHT_NAVY, isResult }) => (
          <View key={label} role="listitem" style={[styles.row, isResult && styles.result]}>
            <AppText variant="body2" color={legacyColors.COD_GRAY} style={styles.label}>
              {label}
            </AppText>
            <AppText variant="body1" type={isResult ? 'semiBold' : undefined} color={color}>
              {value}
            </AppText>
          </View>
        ))}
      </View>
      <AppText variant="caption1" color={legacyColors.DARK_GRAY}>
        <Interpolate str={texts.source} components={{ text: note, asterisk, learnMore }} />
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.xs },
  table: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: legacyColors.MERCURY,
    borderRadius: radius.m,
    backgroundColor: legacyColors.WHITE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xxs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
  },
  result: { paddingVertical: spacing.s, backgroundColor: legacyColors.PALE_GREY_TWO },
  label: { flexShrink: 1, maxWidth: '74.3%' },
  asterisk: { top: -2, lineHeight: 16 },
});
