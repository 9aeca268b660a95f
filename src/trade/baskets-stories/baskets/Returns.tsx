import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { NO_OF_DECIMAL } from '@/constants/money';
import { get2PlaceDecimalNumberAsString, roundOff } from '@/localisation/amounts';
import { bundleCardTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

const DECIMALS = NO_OF_DECIMAL.TICKER_CHANGE_PERCENTAGE;

/** What a `ZUIMovement` needs to show a return, given in percent. */
export const toMovement = (value: number) => ({
  value: roundOff(value, DECIMALS),
  displayValue: `${get2PlaceDecimalNumberAsString(value)}%`,
});

export interface ReturnsProps {
  label: string;
  /** Percent */
  value: number;
  variant?: ComponentProps<typeof ZUIMovement>['variant'];
  testID?: string;
}

/** One figure of a basket's card. */
export function Returns({ label, value, variant = 'plain', testID }: ReturnsProps) {
  const { growLength, spacing } = useTheme();
  return (
    <View
      testID={testID}
      style={{ flexGrow: 1, flexBasis: growLength(72), alignItems: 'flex-start', gap: spacing.s1 }}
    >
      <TextView
        variant={variant === 'plain' ? 'Label-Regular-Md' : 'Label-Regular-Sm'}
        color="materialOnSurfaceVariant"
        testID={bundleCardTestIDs.RETURN_LABEL}
      >
        {label}
      </TextView>
      <ZUIMovement
        {...toMovement(value)}
        size="small"
        variant={variant}
        testID={bundleCardTestIDs.RETURN_VALUE}
      />
    </View>
  );
}
