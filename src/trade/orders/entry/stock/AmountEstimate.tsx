import { View } from 'react-native';

import { OrderSideEnum } from '@/constants/money';
import { CRYPTO } from '@/constants/trade';
import { renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import type { OrderFormValues } from '@/trade/orders/entry/form/orderForm';
import { buysWholeUnits } from '@/trade/orders/rules/quantities';

import { getEstimatedQuantity } from './estimates';
import { FieldNote } from './FieldNote';
import type { StockOrder } from './stockOrder';

/** What an amount comes to at this moment. */
export function AmountEstimate({ order, values }: { order: StockOrder; values: OrderFormValues }) {
  const { estimates, whole_units_text } = useActTranslations().trade_screen;
  const isBuy = order.orderSide === OrderSideEnum.BUY;
  return (
    <View>
      <FieldNote
        text={order.assetClass === CRYPTO ? estimates.coins : estimates.shares}
        values={{ value: renderQuantity(getEstimatedQuantity(order, values) ?? 0) }}
      />
      {isBuy && buysWholeUnits(order.stock) && <FieldNote text={whole_units_text} />}
    </View>
  );
}
