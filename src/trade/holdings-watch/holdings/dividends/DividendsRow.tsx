/*
 * Fits a security's dividends into the shared SecurityRow: currency and value become the formatted
 * text at its end, and the other fields pass through untouched.
 */
import { formatCurrencyAmount } from '@/localisation/amounts';
import { type SecurityAmount, SecurityRow } from '@/trade/holdings-watch/holdings/SecurityRow';
import { DIVIDENDS_TEST_IDS as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

/**
 * Built once outside the component, so each render hands SecurityRow the same object.
 */
const rowIds = { row: ids.DIVIDEND_ROW, stockId: ids.DIVIDEND_ROW_STOCK_ID, name: ids.STOCK_NAME };

/** All that one security has paid. */
export function DividendsRow({ currency, value, ...security }: SecurityAmount) {
  const { fonts } = useTheme();
  return (
    <SecurityRow {...security} ids={rowIds}>
      <TextView variant="Body-Bolder-Sm" testID={ids.DIVIDEND_TOTAL_VALUE} style={fonts.figures}>
        {formatCurrencyAmount(value, currency)}
      </TextView>
    </SecurityRow>
  );
}
