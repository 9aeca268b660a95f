/*
 * Sets a value and a percent sign as two texts of different sizes in one colour.
 */
import { View } from 'react-native';

import { AppText } from '@/ui/text/AppText';

interface PercentageProps {
  /**
   * Shown as given, without rounding, and it must not carry its own percent sign, as one is added.
   */
  value: number | string;
  color: string;
  /**
   * Each part can have its own id, and a missing one simply leaves that part without.
   */
  testIDs?: { row?: string; value?: string; sign?: string };
}

/** A large figure and a small percent sign, on one baseline. */
export function Percentage({ value, color, testIDs }: PercentageProps) {
  return (
    <View testID={testIDs?.row} style={{ flexDirection: 'row', alignItems: 'baseline' }}>
      <AppText variant="headline2" color={color} testID={testIDs?.value}>
        {value}
      </AppText>
      <AppText variant="subtitle2" color={color} testID={testIDs?.sign}>
        %
      </AppText>
    </View>
  );
}
