import { CaretDownFilled } from '@/forms-charts/icons/CaretDownFilled';
import { CaretUpFilled } from '@/forms-charts/icons/CaretUpFilled';

/** `sign` is for screen readers, to whom neither colour nor arrow says anything. */
export const CHANGE_LOOKS = {
  positive: { color: 'GR02', tint: 'GR01', icon: CaretUpFilled, sign: '+' },
  negative: { color: 'R02', tint: 'R01', icon: CaretDownFilled, sign: '−' },
  neutral: { color: 'B01', tint: 'B06', icon: undefined, sign: undefined },
} as const;
