/*
 * Draws a small label only as wide as its text, with the upper corners rounded and the lower ones
 * square so that it joins the card below. Colours come in as theme names and are looked up at
 * render, so they follow the theme.
 */
import { View } from 'react-native';

import { orderCardTestIDs } from '@/trade/security/testIds';
import { TextView } from '@/ui/text/TextView';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

interface OrderCardTagProps {
  tag: string;
  color?: ColorName;
  backgroundColor?: ColorName;
}

/** Stands on the upper left corner of an order's card. */
export function OrderCardTag({ tag, color = 'G04', backgroundColor = 'G03' }: OrderCardTagProps) {
  const { colors, spacing } = useTheme();
  return (
    <View
      style={{
        alignSelf: 'flex-start',
        paddingHorizontal: spacing.s2,
        paddingVertical: 2,
        borderTopLeftRadius: 8,
        borderTopRightRadius: 8,
        backgroundColor: colors[backgroundColor],
      }}
    >
      <TextView variant="Label-Regular-Sm" color={color} testID={orderCardTestIDs.ORDER_TAG}>
        {tag}
      </TextView>
    </View>
  );
}
