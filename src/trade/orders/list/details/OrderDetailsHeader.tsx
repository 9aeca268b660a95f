import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { Order } from '@/store/trade-account/slice';
import { OrderType } from '@/trade/orders/card/OrderType';
import { useOrderData } from '@/trade/orders/card/useOrderData';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OrderDetailsHeaderProps {
  order: Order;
  /** Without it the row is no button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function OrderDetailsHeader({ order, onPress, style }: OrderDetailsHeaderProps) {
  const styles = useStyles();
  const { label } = useOrderData(order);
  const content = (
    <>
      <TickerLogoView ticker={order.ticker.symbol} country={order.ticker.country} size={40} />
      <View style={styles.names}>
        <ZUITextView variant="Sub3-Semi" color="B01">
          {order.orderDisplayName}
        </ZUITextView>
        <OrderType side={order.side} typeLabel={label} />
      </View>
    </>
  );
  if (!onPress) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      style={[styles.row, style]}
      onPress={onPress}
    >
      {content}
      <ZUIIcon source={CaretRight} size={16} color="B03" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s4,
    borderBottomWidth: 1,
    borderBottomColor: colors.B05,
  },
  names: { flex: 1, gap: spacing.s1 },
}));
