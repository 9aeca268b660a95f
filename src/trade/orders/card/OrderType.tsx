/*
 * Writes the side of an order, then the type and the expiration if given, each behind a dot. Side
 * and details share one text style and differ in colour.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { OrderSideEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OrderTypeProps {
  side: OrderSideEnum;
  typeLabel?: string;
  expiration?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** "BUY • LIMIT" */
export function OrderType({ side, typeLabel, expiration, style, testID }: OrderTypeProps) {
  const styles = useStyles();
  const sides = useActTranslations().general.order_direction_value_text;
  // Whatever isn't BUY is shown as a sale.
  const isBuy = side === OrderSideEnum.BUY;
  const label = { variant: 'Label3-Wide', upperCase: true, numberOfLines: 1 } as const;
  // Missing and empty details are filtered out first, so no dot stands without a text. The text is
  // also the key, so the two details must differ.
  return (
    <View testID={testID} style={[styles.row, style]}>
      <ZUITextView {...label} color={isBuy ? 'GR02' : 'R02'}>
        {isBuy ? sides.buy : sides.sell}
      </ZUITextView>
      {[typeLabel, expiration].filter(Boolean).map((text) => (
        <View key={text} style={styles.row}>
          <View style={styles.dot} />
          <ZUITextView {...label} color="B03">
            {text}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

/**
 * Each dot shares a row with its text, so the two wrap together on a narrow card.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dot: {
    width: 4,
    height: 4,
    marginHorizontal: spacing.s1,
    borderRadius: 2,
    backgroundColor: colors.B03,
  },
}));
