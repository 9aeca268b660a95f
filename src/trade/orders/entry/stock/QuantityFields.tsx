import { View } from 'react-native';

import { ParsedOrderTypeEnum } from '@/constants/money';
import { CRYPTO } from '@/constants/trade';
import { formatCurrencyAmount, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import type { OrderFormValues } from '@/trade/orders/entry/form/orderForm';
import { getBoardLot, isBelowLot } from '@/trade/orders/rules/oddLots';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { getEstimatedValue } from './estimates';
import { FieldNote } from './FieldNote';
import { FieldText } from './FieldText';
import { getQuantityHelpText, getQuantityLabelText } from './fieldTexts';
import { LimitPriceField } from './LimitPriceField';
import type { StockOrder } from './stockOrder';

const { LIMIT, MARKET_SHARE, ODD_LOT_LIMIT, STOP } = ParsedOrderTypeEnum;

interface QuantityFieldsProps {
  order: StockOrder;
  values: OrderFormValues;
  switchOrderTypes: (type: ParsedOrderTypeEnum) => void;
}

/** An order by quantity, with the price that it waits for if it has one. */
export function QuantityFields({ order, values, switchOrderTypes }: QuantityFieldsProps) {
  const styles = useStyles();
  const isTall = useFrame().height >= 800;
  const texts = useActTranslations().trade_screen;
  const { stock, assetClass, orderSide } = order;
  const { currency } = stock;
  const type = values.parsedOrderType;
  const help = getQuantityHelpText(order, type, texts);
  const otherLot = getFittingLotType(order, values);
  const value = getEstimatedValue(order, values);

  return (
    <View style={[styles.fields, isTall && styles.airy]}>
      <OrderField
        autoFocus
        name="quantity"
        compact={type !== MARKET_SHARE || values.quantity.length > 5}
        aria-label={texts.quantity_field_label}
        label={getQuantityLabelText(order, type, texts)}
        helpText={
          otherLot ? (
            <FieldText
              text={
                texts.odd_lot_switcher[otherLot === LIMIT ? 'to_board_lot_text' : 'to_odd_lot_text']
              }
              values={{ shares: renderQuantity(getBoardLot(stock)) }}
              onLinkPress={() => switchOrderTypes(otherLot)}
            />
          ) : (
            help && <FieldText text={help} />
          )
        }
        assetClass={assetClass}
        suffixText={assetClass === CRYPTO ? stock.ticker : undefined}
      />
      {hasLimitPrice(type) && (
        <LimitPriceField
          price={order.price}
          currency={currency}
          country={stock.country}
          oddLotSide={type === ODD_LOT_LIMIT ? orderSide : undefined}
        />
      )}
      {type === STOP && (
        <OrderField
          compact
          name="triggerPrice"
          aria-label={texts.trigger_field_label}
          label={texts.trigger_field_label}
          tradeCurrency={currency}
        />
      )}
      <FieldNote
        text={texts.estimates.value}
        values={{ value: formatCurrencyAmount(value, currency) }}
      />
    </View>
  );
}

/** The other kind of limit order, where only that one takes the quantity. */
function getFittingLotType({ stock, offersOddLots }: StockOrder, values: OrderFormValues) {
  const { parsedOrderType: type, quantity } = values;
  if (!offersOddLots) return undefined;
  if (type === LIMIT && isBelowLot(stock, quantity)) return ODD_LOT_LIMIT;
  return type === ODD_LOT_LIMIT && Number(quantity) >= getBoardLot(stock) ? LIMIT : undefined;
}

const useStyles = makeStyles(({ spacing }) => ({
  fields: { flexGrow: 1, justifyContent: 'center', gap: spacing.s2 },
  airy: { gap: spacing.s4 },
}));
