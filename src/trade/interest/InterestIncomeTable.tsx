/*
 * Draws a two-column table that sets cash balances against the interest they earn. RateTiers
 * builds the rows from translated texts and the rate in the store, then hands them to a private
 * table that only lays them out. Frame, heading and divider styles come from the shared table
 * styles, and the styles here add just the layout of a row.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectIncomeInterestRate } from '@/store/trade-account/selectors';
import { useSplit } from '@/ui/surfaces/useSplit';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { THRESHOLD_VALUES, writeRate } from './interestRules';
import { getCellLook, useTableStyles } from './tableStyles';
import { interestIncomeTableTestIDs as testIDs } from './testIds';

interface TableRow {
  label: string;
  value: string;
  isHeading?: boolean;
}

/**
 * Rows are keyed by label and value together, so the pair has to be unique within a table. Each
 * row is a single accessible element, which lets a screen reader read the label with its value.
 */
function InterestIncomeTable({ tableConfig }: { tableConfig?: TableRow[] }) {
  const styles = useStyles();
  const split = useSplit();
  const table = useTableStyles();
  // Covers a missing config as well as an empty one. The hooks stay above this return because
  // React needs the same hooks to run on every render.
  if (!tableConfig?.length) return null;
  return (
    <View testID={testIDs.CONTAINER} style={table.frame}>
      {tableConfig.map(({ label, value, isHeading = false }, index) => (
        <View
          key={`${label}-${value}`}
          accessible
          testID={testIDs.ROW}
          style={[styles.row, isHeading && table.heading, index > 0 && table.divided]}
        >
          <TextView
            {...getCellLook(isHeading)}
            testID={isHeading ? testIDs.TABLE_LABEL_HEADING : testIDs.TABLE_LABEL}
            style={split.start}
          >
            {label}
          </TextView>
          <TextView
            {...getCellLook(isHeading)}
            testID={isHeading ? testIDs.TABLE_LABEL_HEADING : testIDs.TABLE_VALUE}
          >
            {value}
          </TextView>
        </View>
      ))}
    </View>
  );
}

/** The rate below the threshold and from it on. */
export function RateTiers() {
  const texts = useActTranslations().interest_income_details_screen;
  const rate = useAppSelector(selectIncomeInterestRate);
  return (
    <InterestIncomeTable
      tableConfig={[
        { label: texts.usd_cash_balance_label, value: texts.interest_rate_label, isHeading: true },
        { label: interpolate(texts.less_than_value_text, THRESHOLD_VALUES), value: writeRate(0) },
        {
          label: interpolate(texts.more_than_value_text, THRESHOLD_VALUES),
          value: writeRate(rate),
        },
      ]}
    />
  );
}

/**
 * Wrapping lets the value drop below a label that leaves it no room.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s3,
    padding: spacing.s3,
  },
}));
