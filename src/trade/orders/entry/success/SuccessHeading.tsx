import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import type { TradeSuccessParams } from '@/trade/orders/entry/routeParams';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getSuccessVariant } from './successVariant';

type Texts = ReturnType<typeof useActTranslations>['trade_success_screen'];

/** The headline, and the sentence under it. */
function describe(order: TradeSuccessParams, texts: Texts): [string, string] {
  const variant = getSuccessVariant(order);
  if (variant === 'basket') {
    return order.isRecurring
      ? [texts.recurring_success_caption, texts.basket_recurring_text]
      : [texts.basket_success_caption, texts.basket_success_text];
  }
  if (variant !== 'single') return [texts.recurring_success_caption, texts.recurring_success_text];
  const isBuy = order.side === OrderSideEnum.BUY;
  if (order.type === ParsedOrderTypeEnum.MARKET_VALUE)
    return [
      texts.generic_success_caption,
      isBuy ? texts.bought_by_value_text : texts.sold_by_value_text,
    ];
  return [isBuy ? texts.buy_success_caption : texts.sell_success_caption, '{{name}}'];
}

/** Says what has been placed. */
export function SuccessHeading({ order }: { order: TradeSuccessParams }) {
  const styles = useStyles();
  const [headline, sentence] = describe(order, useActTranslations().trade_success_screen);
  const { ticker, interval, timeLine } = order;
  const values = {
    name: order.basketName ?? order.name,
    ticker,
    currencySign: getCurrencySymbol(order.currency),
    value: formatAmountValue(order.value),
    interval,
    timeLine,
  };
  return (
    <View style={styles.heading}>
      <TradeSuccessDrawing width={160} />
      <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
        {order.title ?? headline}
      </ZUITextView>
      <ZUITextView color="B03" style={styles.centred}>
        <Interpolate
          str={sentence}
          values={values}
          components={{ highlight: <ZUITextView variant="Sub3-Semi" /> }}
        />
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  heading: { alignItems: 'center', gap: spacing.s3, marginBottom: spacing.s2 },
  centred: { textAlign: 'center' },
}));
