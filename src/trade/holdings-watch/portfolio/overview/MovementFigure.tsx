/*
 * Shows an amount of money as a movement up or down.
 */
import { NO_OF_DECIMAL } from '@/constants/money';
import { formatCurrencyAmount, roundOff } from '@/localisation/amounts';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';

interface MovementFigureProps {
  value: number;
  currency: string;
  testID?: string;
}

/** A profit or a loss. What rounds to zero is neither. */
export function MovementFigure({ value, currency, testID }: MovementFigureProps) {
  // Rounded before use, so that the direction and the printed amount come from the same number.
  // The amount is printed without its sign, which the signed value conveys.
  const shown = roundOff(value, NO_OF_DECIMAL.PORTFOLIO_RETURN);
  return (
    <ZUIMovement
      value={shown}
      displayValue={formatCurrencyAmount(Math.abs(shown), currency)}
      testID={testID}
    />
  );
}
