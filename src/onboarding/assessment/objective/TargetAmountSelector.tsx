/*
 * Shows an amount with its label above a slider, leaving the conversion between amounts and slider
 * positions to toAmountSlider.
 */
import { View } from 'react-native';

import { ZUISlider } from '@/ui/controls/ZUISlider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';

import { type TargetAmountProps, toAmountSlider } from './amountSlider';

/** The amount that an objective needs. */
export function TargetAmountSelector({
  testID,
  ...amount
}: TargetAmountProps & { testID?: string }) {
  // The visible amount is read from this object too, so it can't differ from the one announced to
  // a screen reader.
  const slider = toAmountSlider(amount);
  return (
    <View testID={testID} style={{ gap: spacing.s3 }}>
      <ZUITextView variant="Label2-Wide">{amount.label}</ZUITextView>
      <ZUITextView variant="Sub1-Reg" color="B01">
        {slider['aria-valuetext']}
      </ZUITextView>
      <ZUISlider {...slider} />
    </View>
  );
}
