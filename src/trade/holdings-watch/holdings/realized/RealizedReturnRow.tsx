import { formatCurrencyAmount } from '@/localisation/amounts';
import { type SecurityAmount, SecurityRow } from '@/trade/holdings-watch/holdings/SecurityRow';
import { REAlIZED_RETURNS_TEST_IDS as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';

const rowIds = {
  row: ids.RETURN_LIST_ROW,
  stockId: ids.RETURN_LIST_ROW_STOCK_ID,
  name: ids.RETURN_LIST_ROW_NAME,
};

/** What selling one security has gained or lost. */
export function RealizedReturnRow({
  currency,
  value,
  ...security
}: SecurityAmount & { disabled: boolean }) {
  return (
    <SecurityRow {...security} ids={rowIds}>
      <ZUIMovement
        showIndicator
        value={value}
        displayValue={formatCurrencyAmount(Math.abs(value), currency)}
        size="medium"
        variant="plain"
        weight="bold"
        testID={ids.RETURN_LIST_ROW_VALUE}
      />
    </SecurityRow>
  );
}
