import { View } from 'react-native';

import type { ParsedOrderTypeEnum } from '@/constants/money';
import { DERIVATIVE } from '@/constants/trade';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import type { OrderForm } from '@/trade/orders/entry/form/orderForm';
import { useStoredOrderType } from '@/trade/orders/entry/gates/useStoredOrderType';
import { FieldNote } from '@/trade/orders/entry/stock/FieldNote';
import { LimitPriceField } from '@/trade/orders/entry/stock/LimitPriceField';
import { OrderTypeSelect } from '@/trade/orders/entry/stock/OrderTypeSelect';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';
import { makeStyles } from '@/ui/theme/useTheme';
import { product } from '@/utils/decimal';

import { getMultiplier } from './optionOrder';
import type { OptionOrder } from './useOptionOrder';

export function OptionOrderFields({ order, form }: { order: OptionOrder; form: OrderForm }) {
  const styles = useStyles();
  const { trade_screen, option_order_screen } = useActTranslations();
  const { storeOrderType } = useStoredOrderType('options');
  const { stockId, contract, orderSide, currency, price, tradePrice } = order;
  const { parsedOrderType: type, quantity, limitPrice } = form.values;
  const isLimit = hasLimitPrice(type);
  const shares = getMultiplier(contract);
  const value = product(product(quantity, shares), isLimit ? limitPrice : tradePrice);

  const chooseType = (chosen: ParsedOrderTypeEnum) => {
    form.setValues({ parsedOrderType: chosen });
    storeOrderType(orderSide, chosen);
  };

  return (
    <>
      <OrderTypeSelect
        stockId={stockId}
        assetClass={DERIVATIVE}
        orderSide={orderSide}
        value={type}
        onChange={chooseType}
      />
      <View key={type} style={styles.fields}>
        <OrderField
          autoFocus
          name="quantity"
          compact={isLimit}
          assetClass={DERIVATIVE}
          aria-label={trade_screen.contracts_field_label}
          label={interpolate(option_order_screen.quantity_label, { shares })}
        />
        {isLimit && (
          <LimitPriceField price={price} currency={currency} country={contract.country} />
        )}
        <FieldNote
          text={trade_screen.estimates.value}
          values={{ value: formatCurrencyAmount(value, currency) }}
        />
      </View>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fields: { flexGrow: 1, justifyContent: 'center', gap: spacing.s2 },
}));
