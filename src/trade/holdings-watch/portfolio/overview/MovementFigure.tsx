import { NO_OF_DECIMAL } from '@/constants/money';
import { truncateDecimals } from '@/localisation/amounts';
import { formatMoney } from '@/trade/holdings-watch/portfolio/formatValue';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';

interface MovementFigureProps {
  value: number;
  currency: string;
  testID?: string;
}

/** A profit or a loss. Less than a cent is neither. */
export function MovementFigure({ value, currency, testID }: MovementFigureProps) {
  const shown = truncateDecimals(value, NO_OF_DECIMAL.PORTFOLIO_RETURN);
  return (
    <ZUIMovement
      value={shown}
      displayValue={formatMoney(Math.abs(shown), currency)}
      testID={testID}
    />
  );
}
