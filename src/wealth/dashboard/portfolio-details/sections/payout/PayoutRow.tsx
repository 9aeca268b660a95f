/*
 * Lays out a payout as a date above a row with a label and an amount. It is shared by the
 * components for due and past payouts, which differ only in the label they pass.
 */
import { View } from 'react-native';

import { formatFigure } from '@/localisation/amounts';
import { getCurrencySign } from '@/localisation/currencySigns';
import { rawDateToRequiredDateWith } from '@/services/rawDates';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';
import { SectionRow } from '@/wealth/dashboard/shared/SectionCard';

export interface PayoutProps {
  currency: string;
  nextPayoutAmount?: number;
  /**
   * A raw date: the row formats it, so callers must not do so first.
   */
  nextPayoutDate: string;
}

export function PayoutRow({
  label,
  currency,
  nextPayoutAmount,
  nextPayoutDate,
}: PayoutProps & { label: string }) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s1 }}>
      <ZUITextView variant="Label4-Wide" color="B03">
        {rawDateToRequiredDateWith(nextPayoutDate)}
      </ZUITextView>
      <SectionRow
        label={label}
        value={getCurrencySign(currency) + formatFigure(nextPayoutAmount)}
      />
    </View>
  );
}
