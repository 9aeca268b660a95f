import { memo } from 'react';

import { CURRENCIES } from '@/constants/countries';
import { formatNumber } from '@/forms-charts/graph/HoldingChangeText';
import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';
import type { TypescaleKey } from '@/ui/theme/tokens';

interface ChangeMovementProps {
  change?: number | null;
  changePercentage?: number | null;
  hasBackground?: boolean;
  showPercentage?: boolean;
  currency?: string;
  showIndicator?: boolean;
  textVariant?: TypescaleKey;
  testID?: string;
}

/** A change, as an amount or as a percentage. */
export const ChangeMovement = memo(function ChangeMovement({
  change,
  changePercentage,
  hasBackground = true,
  showPercentage = false,
  currency = CURRENCIES.USD,
  showIndicator = true,
  textVariant,
  testID,
}: ChangeMovementProps) {
  const value = showPercentage ? changePercentage : change;
  const write = (number: number) => {
    const size = formatNumberWithCommas(formatNumber(number));
    if (!showPercentage) return getCurrencySymbol(currency) + size;
    return `${!showIndicator && number < 0 ? '-' : ''}${size}%`;
  };
  return (
    <ZUIMovement
      size="small"
      variant={hasBackground ? 'secondary' : 'plain'}
      value={value ?? 0}
      displayValue={typeof value === 'number' ? write(value) : ''}
      showIndicator={showIndicator}
      textVariant={textVariant}
      testID={testID}
    />
  );
});
