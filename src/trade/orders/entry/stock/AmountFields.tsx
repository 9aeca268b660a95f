import { View } from 'react-native';

import { MAX_TRADE_VALUE, NO_OF_DECIMAL, OrderSideEnum } from '@/constants/money';
import { truncateDecimals } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import type { OrderForm } from '@/trade/orders/entry/form/orderForm';
import { makeStyles } from '@/ui/theme/useTheme';
import { product } from '@/utils/decimal';

import { AmountEstimate } from './AmountEstimate';
import { isNearlySellingAll } from './estimates';
import { FieldNote } from './FieldNote';
import { FieldText } from './FieldText';
import { getValueFieldHelpText } from './fieldTexts';
import { QuickAmounts } from './QuickAmounts';
import type { StockOrder } from './stockOrder';

interface AmountFieldsProps {
  order: StockOrder;
  form: OrderForm;
  onSellAll: () => void;
  onBuyMax: (amount: string) => void;
}

/** An order by amount. */
export function AmountFields({ order, form, onSellAll, onBuyMax }: AmountFieldsProps) {
  const styles = useStyles();
  const texts = useActTranslations().trade_screen;
  const { stock, orderSide } = order;
  const { values } = form;
  const help = getValueFieldHelpText(order, texts);

  return (
    <View style={styles.fields}>
      <View>
        <OrderField
          autoFocus
          name="amount"
          compact={values.amount.length > 7}
          aria-label={texts.amount_field_label}
          helpText={help && <FieldText text={help} />}
          tradeCurrency={stock.currency}
        />
        <AmountEstimate order={order} values={values} />
      </View>
      {orderSide === OrderSideEnum.BUY && (
        <QuickAmounts
          currency={stock.currency}
          min={product(stock.minTradableUnitsSize, stock.currentPrice).toNumber()}
          max={getMaxAmount(order)}
          value={values.amount}
          onChange={(amount) => {
            form.setTouched({ amount: true });
            form.setValues({ amount });
          }}
          onMax={onBuyMax}
        />
      )}
      {isNearlySellingAll(order, values) && (
        <FieldNote text={texts.sell_all_suggestion_text} onLinkPress={onSellAll} />
      )}
    </View>
  );
}

function getMaxAmount({ buyingPower, stock }: StockOrder) {
  const money = buyingPower?.buyingPowerByOrderType?.MARKET_VALUE ?? buyingPower?.buyingPower;
  const amount = truncateDecimals(money, NO_OF_DECIMAL.TRADE_VALUE) ?? 0;
  return amount > 0 ? Math.min(amount, MAX_TRADE_VALUE[stock.country]) : undefined;
}

const useStyles = makeStyles(({ spacing }) => ({
  fields: { flexGrow: 1, justifyContent: 'center', gap: spacing.s6 },
}));
