import { ZUISlider } from '@/ui/controls/ZUISlider';
import { sliderActualValue, sliderPosition } from '@/utils/amountScale';

import { useForecastFormats } from './useForecastFormats';

interface ForecastSliderProps {
  'aria-label': string;
  /** An amount. */
  value: number;
  /** These three are positions on the amount scale. */
  minValue: number;
  maxValue: number;
  step: number;
  onValueChange: (amount: number) => void;
}

/** Chooses an amount, in steps that grow with it. */
export function ForecastSlider({
  value,
  minValue,
  maxValue,
  step,
  onValueChange,
  ...name
}: ForecastSliderProps) {
  const { formatAmount } = useForecastFormats();
  return (
    <ZUISlider
      {...name}
      invertedThumb
      aria-valuetext={formatAmount(value)}
      min={minValue}
      max={maxValue}
      stepSize={step}
      value={sliderPosition(value) ?? (value > 0 ? maxValue : minValue)}
      onValueChange={(position) => onValueChange(sliderActualValue(position))}
    />
  );
}
