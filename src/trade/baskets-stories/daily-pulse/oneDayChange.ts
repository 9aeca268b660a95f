import { NO_OF_DECIMAL } from '@/constants/money';
import { formatNumberWithCommas, truncateExactDecimals } from '@/localisation/amounts';

/** Cut, not rounded. */
export const formatPulseFigure = (value: number) =>
  formatNumberWithCommas(truncateExactDecimals(value, NO_OF_DECIMAL.PORTFOLIO_RETURN));

/** The colours can be read on white. */
export function describeOneDayChange(percent: number) {
  const figure = formatPulseFigure(Math.abs(percent));
  if (percent === 0) return { value: figure, color: 'BT.6' };
  return percent > 0
    ? { value: `+${figure}`, color: 'GT.6' }
    : { value: `-${figure}`, color: 'R.5' };
}
