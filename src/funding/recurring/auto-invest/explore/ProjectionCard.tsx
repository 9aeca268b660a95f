import { View } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { autoInvestExploreTestIDs as ids } from '@/funding/recurring/auto-invest/testIds';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { calculateLikelyForecastAmount } from '@/shared/forecast/formulas';
import { getForecastStart } from '@/shared/forecast/getForecastStart';
import { useForecastFormats } from '@/shared/forecast/useForecastFormats';
import { useAppSelector } from '@/store/hooks';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getForecastRateTable, getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';

import { getSavingByItself } from './getSavingByItself';

interface ProjectionCardProps {
  type: PortfolioType;
  years: number;
  lumpSum: number;
  monthly: number;
}

/** The likely amount in the end, beside what was paid in. */
export function ProjectionCard({ type, years, lumpSum, monthly }: ProjectionCardProps) {
  const styles = useStyles();
  const { brand_refresh, forecast_screen } = useTranslations();
  const texts = brand_refresh.auto_invest_screen.explore_section;
  const { formatAmount } = useForecastFormats();
  const rates = useAppSelector((state) => getForecastRateTable(state, type));
  const risk = useAppSelector((state) => getPlaceholderRisk(state, type)) ?? '';
  const start = getForecastStart(rates, risk).year();

  const saved = getSavingByItself(lumpSum, monthly, years);
  const invested = calculateLikelyForecastAmount(rates, lumpSum, monthly, years, risk, start);
  const largest = Math.max(saved, invested, 1);
  const bars = [
    { label: texts.invested_label, amount: invested, style: styles.invested },
    { label: texts.saved_label, amount: saved, style: styles.saved },
  ];
  return (
    <View style={styles.card} testID={ids.MAIN_CARD}>
      <View>
        <TextView color="materialOnSurfaceVariant">
          {interpolate(texts.card_title, { years })}
        </TextView>
        <TextView variant="Price2-Reg">{formatAmount(invested)}</TextView>
      </View>
      {bars.map(({ label, amount, style }) => (
        <View key={label} style={styles.row}>
          <View style={styles.figures}>
            <TextView variant="Body-Regular-Sm">{label}</TextView>
            <TextView variant="Body-Bolder-Md">{formatAmount(amount)}</TextView>
          </View>
          <View style={styles.track}>
            <View style={[styles.bar, style, { width: `${(100 * amount) / largest}%` }]} />
          </View>
        </View>
      ))}
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
        {forecast_screen.disclaimer_text}
      </TextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  row: { gap: spacing.s1 },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { height: 8, borderRadius: 4, backgroundColor: colors.neutralContainer },
  bar: { height: 8, borderRadius: 4 },
  invested: { backgroundColor: colors.primaryPrimary },
  saved: { backgroundColor: colors.neutralNeutral },
}));
