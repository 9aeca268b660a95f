import { type SecurityAmount, SecurityRow } from '@/trade/holdings-watch/holdings/SecurityRow';
import { MovementFigure } from '@/trade/holdings-watch/portfolio/overview/MovementFigure';
import { REAlIZED_RETURNS_TEST_IDS as ids } from '@/trade/holdings-watch/portfolio/testIds';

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
      <MovementFigure value={value} currency={currency} testID={ids.RETURN_LIST_ROW_VALUE} />
    </SecurityRow>
  );
}
