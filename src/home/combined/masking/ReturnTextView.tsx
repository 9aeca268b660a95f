import { formatAmountValue } from '@/localisation/amounts';
import type { TypescaleKey } from '@/ui/theme/tokens';

import { PNL_MASK_COUNT } from './constants';
import { MaskedTextView, type MaskedTextViewProps } from './MaskedTextView';

interface ReturnTextViewProps extends Omit<MaskedTextViewProps, 'children' | 'variant'> {
  value: number;
  currencySymbol: string;
  textVariant?: TypescaleKey;
}

/** What was earned. A loss has its sign, but no colour that alarms. */
export function ReturnTextView({
  value,
  currencySymbol,
  textVariant,
  ...text
}: ReturnTextViewProps) {
  const sign = value > 0 ? '+' : value < 0 ? '-' : '';
  return (
    <MaskedTextView
      variant={textVariant}
      color={value > 0 ? 'GR02' : 'B04'}
      maskLength={PNL_MASK_COUNT}
      {...text}
    >
      {sign + currencySymbol + formatAmountValue(Math.abs(value))}
    </MaskedTextView>
  );
}
