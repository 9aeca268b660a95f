/*
 * Draws a price and, where a change is given, its percentage beside it.
 */
import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface PriceComponentProps {
  /**
   * Already formatted by the caller, since it is drawn as it stands.
   */
  currentPrice: string;
  /** Left out where changes aren't shown. */
  change?: number;
  /**
   * Looked at only when change is given too; on its own it draws nothing.
   */
  changePercent?: number;
}

/** A price, and by how much it changed today. */
export function PriceComponent({ currentPrice, change, changePercent }: PriceComponentProps) {
  const { fonts, spacing } = useTheme();
  // The change is tested against undefined and not for truth, so a change of 0 still shows its
  // percentage.
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.s1 }}>
      <ZUITextView
        variant="Caption1-Reg"
        color="B03"
        testID={testIds.CURRENT_VALUE}
        style={fonts.figures}
      >
        {currentPrice}
      </ZUITextView>
      {change !== undefined && (
        <HoldingChangeText
          change={change}
          changePercent={changePercent}
          showOnlyPercent
          hasBackground
          textVariant="Caption1-Reg"
          testID={testIds.CHANGE_VALUE}
        />
      )}
    </View>
  );
}
