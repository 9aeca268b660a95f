/*
 * Draws one order as a pressable card: logo, name, side and type, size and price on one side,
 * status and date on the other. The helpers beside it decide from the order's status and type
 * which texts apply, and the card only places them. A tag above and a strip below are optional;
 * each needs both its flag from the caller and an order in a fitting state.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { OrderStatusEnum } from '@/constants/money';
import { formatCurrencyAmount, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { Order } from '@/store/trade-account/slice';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { OrderCardTag } from './OrderCardTag';
import { OrderStatus } from './OrderStatus';
import { OrderType } from './OrderType';
import { checkIfMarketValueOrder, getOrderStatusInfo, isRunning } from './statusInfo';
import { useOrderData } from './useOrderData';
import { useOrdersMetaText } from './useOrdersMetaText';

interface OrderCardProps {
  order: Order;
  /**
   * Receives the whole order, so one handler can serve a list of cards.
   */
  onPress: (order: Order) => void;
  showBorder?: boolean;
  /** Says when an order that waits goes on. */
  showMetaText?: boolean;
  /** Says how much of it has been filled. */
  showTag?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function OrderCard({
  order,
  onPress,
  showBorder = false,
  showMetaText = false,
  showTag = false,
  style,
}: OrderCardProps) {
  const split = useSplit();
  const styles = useOrderCardStyles();
  const texts = useActTranslations();
  const { getGeoDateString } = useBrokerageDateFormatters();
  // Undefined for a type without a text; OrderType then leaves out the label together with its
  // dot.
  const { label } = useOrderData(order);
  // The flag is passed in instead of guarding the call, since hooks must run in every render.
  const metaText = useOrdersMetaText(order, showMetaText);
  // Also true for an order whose cancellation is pending once some units are filled, for example
  // 2.5 allocated.
  const { isPartiallyFilled } = getOrderStatusInfo(order);
  const { ticker, currency, value, units, price, unitsAllocated } = order;
  // Orders placed for an amount show that money, as they weren't given as a number of units;
  // others show the quantity behind its label. Where there is a price, it follows either form
  // after a multiplication sign.
  const size = checkIfMarketValueOrder(order.orderType)
    ? formatCurrencyAmount(value, currency)
    : `${texts.holdings_screen.qty_text} ${renderQuantity(units)}`;
  // The tag stands outside the pressable part, so a press on it doesn't open the order. Its
  // wording depends on whether more may be filled: PARTIALLY_FILLED takes the partially filled
  // text, PARTIALLY_FILLED_CANCELLED the filled one. Both name the units allocated so far.
  return (
    <View style={[styles.wrapper, style]}>
      {showTag && isPartiallyFilled && (
        <OrderCardTag
          tag={interpolate(
            isRunning(order)
              ? texts.order_card.partially_filled_text
              : texts.order_card.filled_text,
            { filled: renderQuantity(unitsAllocated) },
          )}
        />
      )}
      <ZUITouchableRipple
        role="button"
        aria-label={undefined}
        style={[styles.card, showBorder && styles.bordered]}
        onPress={() => onPress(order)}
      >
        <View style={styles.inner}>
          {order.status === OrderStatusEnum.EXERCISED && <View style={styles.exercised} />}
          <TickerLogoView
            ticker={ticker.symbol}
            country={ticker.country}
            size={40}
            containerStyle={styles.logo}
          />
          <View style={split.row}>
            <View style={split.start}>
              <ZUITextView variant="Sub3-Semi" numberOfLines={2}>
                {order.orderDisplayName}
              </ZUITextView>
              <OrderType side={order.side} typeLabel={label} style={styles.type} />
              <ZUITextView variant="Caption1-Reg" color="B03" style={styles.size}>
                {price ? `${size} × ${renderPriceValue(price, currency, ticker.country)}` : size}
              </ZUITextView>
            </View>
            <View style={styles.values}>
              <OrderStatus status={order.status} />
              <ZUITextView variant="Caption1-Reg" color="B03" style={styles.date}>
                {getGeoDateString(order.orderPlacedAt, DATE_FORMAT)}
              </ZUITextView>
            </View>
          </View>
        </View>
        {metaText && (
          <View style={styles.meta}>
            <ZUITextView variant="Caption1-Reg" color="B03">
              {metaText}
            </ZUITextView>
          </View>
        )}
      </ZUITouchableRipple>
    </View>
  );
}

/**
 * Hiding the overflow clips the coloured strip at the bottom to the card's rounded corners. The
 * bar for exercised orders has no height of its own: it stretches against the row's centring, and
 * without that it would vanish.
 */
const useOrderCardStyles = makeStyles(({ colors, fonts, spacing }) => ({
  wrapper: { marginVertical: spacing.s1 },
  card: { borderRadius: spacing.s1, overflow: 'hidden', backgroundColor: colors.W02 },
  bordered: { borderWidth: 1, borderColor: colors.B05 },
  inner: { flexDirection: 'row', alignItems: 'center', padding: spacing.s3 },
  exercised: {
    alignSelf: 'stretch',
    width: spacing.s1,
    marginRight: spacing.s3,
    backgroundColor: colors.GR02,
  },
  logo: { alignSelf: 'center', marginRight: spacing.s3 },
  type: { marginTop: spacing.s1 },
  size: { marginTop: spacing.s1, ...fonts.figures },
  values: { alignItems: 'flex-end' },
  date: { marginVertical: spacing.s1 },
  meta: { paddingHorizontal: spacing.s3, paddingVertical: spacing.s2, backgroundColor: colors.B06 },
}));
