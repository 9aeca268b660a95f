import { formatNumberWithCommas } from '@/localisation/amounts';
import type { BaseSliderProps } from '@/ui/controls/BaseSlider';

import { sliderActualValue, sliderValue } from './sliderScale';

export interface TargetAmountProps {
  /** Positions of the slider, not amounts. */
  min?: number;
  max?: number;
  step?: number;
  label: string;
  /** Its sign. */
  currency: string;
  value: number;
  onChange: (amount: number) => void;
  onSlidingStart?: () => void;
  onSlidingComplete?: () => void;
}

/** What a slider needs to choose an amount. Its `aria-valuetext` is the amount as it is shown. */
export const toAmountSlider = ({
  min = 0,
  max = 1,
  step = 1,
  label,
  currency,
  value,
  onChange,
  onSlidingStart,
  onSlidingComplete,
}: TargetAmountProps) =>
  ({
    'aria-label': label,
    'aria-valuetext': currency + formatNumberWithCommas(value),
    min,
    max,
    stepSize: step,
    value: sliderValue(value) ?? min,
    onValueChange: (position) => onChange(sliderActualValue(position)),
    onSlidingStart,
    onSlidingComplete,
  }) satisfies BaseSliderProps;
