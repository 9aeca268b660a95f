/*
 * Shows a company's figures for one fiscal year at a time, with a stepper to move between years. A
 * hook holds the chosen year and its data; this component formats the data into rows and hands the
 * rest of what the hook returns to the stepper. A step thus changes the hook's state, and the rows
 * follow from it.
 */
import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { useFiscalYear } from '@/trade/security/analysis/useFiscalYear';
import { useIsKycBlurred } from '@/trade/security/analysis/useIsKycBlurred';
import { YearStepper } from '@/trade/security/analysis/YearStepper';
import { selectStockOverviewData } from '@/trade/security/store/selectors';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { formatLargeNumber } from './formatLargeNumber';
import { KeyStatisticsData } from './KeyStatisticsData';
import { Row } from './Row';

const testIds = addPackage({ CONTAINER: 'metrics_container', YEAR: 'year', ROW: 'row' });

/** A company's results by fiscal year. They hold forecasts, which only verified customers see. */
export function MetricsContainer({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const { at, general } = useTranslations();
  // Undefined until the overview is in the store. The figures come from another source, so their
  // symbol may be looked up without a currency.
  const currency = useAppSelector((state) => selectStockOverviewData(state, stockId)?.currency);
  const isHidden = useIsKycBlurred();
  // `shown` is the year on display. All else that the hook returns goes to `YearStepper` as props,
  // so the two have to agree on names.
  const { shown, ...steps } = useFiscalYear(stockId);
  // Without a year to show, or for a customer who may not see the figures, the section disappears
  // with its heading. The check stands below the hooks, which must run on every render.
  if (!shown || isHidden) return null;

  const texts = at.stock_details_screen.metrics_section;
  // The values are converted before use. "1200000" becomes a number and is formatted with its
  // currency, while "0" gives 0 and a text that is no number gives NaN; both are falsy and show
  // the not applicable text instead.
  const data = shown.data.map(({ property, value, changePerc }) => ({
    key: property,
    value: Number(value) ? (
      <Figure
        amount={formatLargeNumber(Number(value), getCurrencySymbol(currency))}
        changePercent={Number(changePerc)}
      />
    ) : (
      general.not_applicable_text
    ),
  }));
  return (
    <View testID={testIds.CONTAINER}>
      <SectionWrapper title={texts.caption}>
        <Row
          field={texts.fiscal_year_text}
          value={<YearStepper year={shown.year} testID={testIds.YEAR} {...steps} />}
          style={styles.header}
        />
        <KeyStatisticsData data={data} rowTestID={testIds.ROW} />
      </SectionWrapper>
    </View>
  );
}

/**
 * Only a percentage is known, so it serves as the change too and `showOnlyPercent` is set. Zero
 * and NaN get no badge. `Boolean` matters here: a bare `0 &&` would leave the number 0 as a child
 * of the `View`, and React Native allows text only inside a text component.
 */
function Figure({ amount, changePercent }: { amount: string; changePercent: number }) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <ZUITextView variant="Sub3-Semi">{amount}</ZUITextView>
      {Boolean(changePercent) && (
        <HoldingChangeText
          change={changePercent}
          changePercent={changePercent}
          showOnlyPercent
          hasBackground
        />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  header: {
    marginBottom: spacing.s3,
    paddingLeft: spacing.s3,
    borderRadius: radius.s,
    backgroundColor: colors.W03,
  },
  figure: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
