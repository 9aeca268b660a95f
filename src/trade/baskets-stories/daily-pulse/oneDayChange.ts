import { formatAmountValue, get2PlaceDecimalNumber } from '@/localisation/amounts';

/** What rounds to zero is neither a gain nor a loss. The colours can be read on white. */
export function describeOneDayChange(percent: number) {
  const shown = get2PlaceDecimalNumber(percent);
  const figure = formatAmountValue(Math.abs(shown));
  if (shown === 0) return { value: figure, color: 'BT.6' };
  return shown > 0 ? { value: `+${figure}`, color: 'GT.6' } : { value: `-${figure}`, color: 'R.5' };
}
