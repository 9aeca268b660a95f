import { formatAmountValue } from '@/localisation/amounts';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';

/** A return in percent; the arrow carries its sign. */
export const PastReturn = ({ value, size }: { value: number; size: 'small' | 'large' }) => (
  <ZUIMovement
    value={value}
    displayValue={`${formatAmountValue(Math.abs(value))}%`}
    size={size}
    weight="bold"
    showIndicator
  />
);
