import { type StyleProp, View, type ViewStyle } from 'react-native';

import { formatCurrencyWithNegative } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

import { useFiscalYear } from './useFiscalYear';
import { YearStepper } from './YearStepper';

const testIds = addPackage({ CONTAINER: 'container', YEAR: 'year', ROW: 'row' });

interface ForecastTableProps {
  stockId: string;
  currencySymbol: string;
  style?: StyleProp<ViewStyle>;
}

/** A company's results and their forecasts, one fiscal year at a time. */
export function ForecastTable({ stockId, currencySymbol, style }: ForecastTableProps) {
  const styles = useStyles();
  const { at, general } = useTranslations();
  const { shown, ...steps } = useFiscalYear(stockId);
  if (!shown) return null;
  return (
    <View testID={testIds.CONTAINER} style={style}>
      <View style={styles.header}>
        <ZUITextView variant="Caption1-Semi" color="B03" style={styles.label}>
          {at.stock_details_screen.forecast_section.metric_text}
        </ZUITextView>
        <YearStepper year={shown.year} testID={testIds.YEAR} {...steps} />
      </View>
      {shown.data.map(({ property, value, changePerc }) => (
        <View key={property} testID={testIds.ROW} style={styles.row}>
          <ZUITextView color="B03" style={styles.label}>
            {property}
          </ZUITextView>
          {Number(value) ? (
            <ZUITextView variant="Sub3-Semi" style={styles.value}>
              {formatCurrencyWithNegative(currencySymbol, value)}
              <Change percent={changePerc} />
            </ZUITextView>
          ) : (
            <ZUITextView color="B03">{general.not_applicable_text}</ZUITextView>
          )}
        </View>
      ))}
    </View>
  );
}

function Change({ percent }: { percent?: number | string }) {
  const change = percent ? toDecimal(percent) : undefined;
  if (!change) return null;
  const isGain = change.gt(0);
  const lossColor = change.lt(0) ? 'R02' : 'B04';
  return (
    <ZUITextView variant="Caption1-Reg" color={isGain ? 'GR02' : lossColor}>
      {` (${isGain ? '+' : ''}${change.toFixed(2)}%)`}
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing, radius }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.s3,
    paddingVertical: spacing.s1,
    borderRadius: radius.s,
    backgroundColor: colors.W03,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, padding: spacing.s3 },
  label: { flex: 1 },
  value: { ...fonts.figures, maxWidth: '70%', textAlign: 'right' },
}));
