/*
 * Draws the rows of a payout table, each with a date, a balance and earnings. The heading and the
 * monthly rows both go through one private row component, which keeps their columns in line; one
 * passes translated column names, the other formatted amounts. Test IDs and outer style come from
 * the caller, so the dashboard and the sheet can share the rows.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { StockCurrencyEnum } from '@/constants/trade';
import { formatFigure, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import type { MonthlyInterest } from '@/store/trade-account/slice';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { sum } from '@/utils/decimal';

import { getCellLook } from './tableStyles';
import type { monthlyPayoutTestIDs } from './testIds';

/**
 * Derived from the store's type, so a change there shows up here at compile time.
 */
export type Payout = MonthlyInterest['months'][number];

/**
 * The omitted IDs mark the sheet and its sort button, which a row has no use for; a caller without
 * them can still pass its own set.
 */
interface RowLook {
  testIDs: Omit<typeof monthlyPayoutTestIDs, 'MODAL' | 'SORT_CTA'>;
  style?: StyleProp<ViewStyle>;
}

interface PayoutRowProps extends RowLook {
  date: string;
  balance: string;
  earnings: string;
  isHeading?: boolean;
  isGain?: boolean;
}

function PayoutRow({
  date,
  balance,
  earnings,
  isHeading = false,
  isGain = false,
  testIDs,
  style,
}: PayoutRowProps) {
  const styles = useStyles();
  // With large text the cells stand below one another and the date and earnings lose their set
  // widths.
  const isTextLarge = useLargeText();
  const look = getCellLook(isHeading);
  return (
    <View
      accessible
      testID={isHeading ? testIDs.PAYOUT_HEADER_ROW : testIDs.PAYOUT_ROW}
      style={[styles.row, isTextLarge && styles.lines, style]}
    >
      <View style={[styles.left, isTextLarge && styles.lines]}>
        <TextView {...look} testID={testIDs.DATE_CELL} style={!isTextLarge && styles.date}>
          {date}
        </TextView>
        <TextView {...look} testID={testIDs.BALANCE_CELL} style={styles.figure}>
          {balance}
        </TextView>
      </View>
      <TextView
        variant={look.variant}
        color={isGain ? 'systemPositivePositive' : 'materialOnSurfaceVariant'}
        testID={testIDs.EARNINGS_CELL}
        style={[styles.figure, !isTextLarge && styles.earnings]}
      >
        {earnings}
      </TextView>
    </View>
  );
}

export function PayoutHeading(look: RowLook) {
  const texts = useActTranslations().interest_income_dashboard_screen;
  return (
    <PayoutRow
      {...look}
      isHeading
      date={texts.date_text}
      balance={texts.payout_balance_text}
      earnings={texts.earnings_text}
    />
  );
}

/**
 * Turns '12.5' into 'US$12.50'.
 */
const write = (amount: string) =>
  `${getCurrencySymbol(StockCurrencyEnum.USD)}${formatFigure(amount)}`;

export function MonthRow({ payout, ...look }: RowLook & { payout: Payout }) {
  // Decided on the raw amount, not the written one: '0.004' still counts as a gain and reads
  // '+US$<0.01', while '0' gets neither the plus nor the colour.
  const isGain = sum([payout.earnings]).gt(0);
  return (
    <PayoutRow
      {...look}
      date={getDate(payout.date)}
      balance={write(payout.balance)}
      earnings={`${isGain ? '+' : ''}${write(payout.earnings)}`}
      isGain={isGain}
    />
  );
}

/**
 * `lines` has to come after `left` in a style array, because it undoes the `flex: 1` and the gap
 * set there. The earnings column is 120 wide until 35% of the row is less: a row of 300 gives it
 * 105.
 */
const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  lines: {
    flexGrow: 0,
    flexBasis: 'auto',
    flexDirection: 'column',
    alignItems: 'flex-start',
    gap: 0,
  },
  date: { flex: 1 },
  figure: { textAlign: 'right', ...fonts.figures },
  // A narrow phone needs the room for the date.
  earnings: { width: 120, maxWidth: '35%' },
}));
