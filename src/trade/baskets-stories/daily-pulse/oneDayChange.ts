import { formatAmountValue } from '@/localisation/amounts';

/** The colours can be read on white. */
export function describeOneDayChange(percent: number) {
  const figure = formatAmountValue(Math.abs(percent));
  if (percent === 0) return { value: figure, color: 'BT.6' };
  return percent > 0
    ? { value: `+${figure}`, color: 'GT.6' }
    : { value: `-${figure}`, color: 'R.5' };
}
