import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import type { OrderForm } from '@/trade/orders/entry/form/orderForm';
import { ChipSelection } from '@/ui/controls/ChipSelection';
import { type Numeric, toDecimal } from '@/utils/decimal';

import type { BasketOrder } from './basketOrder';

/** The chips offer these multiples of the minimum, or of the other amount where a basket has none. */
const CHIP_MULTIPLES = [1, 5, 10];
const CHIP_AMOUNT = 100;

interface BasketAmountFieldProps {
  basket: BasketOrder;
  form: OrderForm;
  isRecurring: boolean;
  maxTradeValue: string;
}

/** The amount of a basket order, what it has to be, and a few to choose from. */
export function BasketAmountField({
  basket,
  form,
  isRecurring,
  maxTradeValue,
}: BasketAmountFieldProps) {
  const texts = useActTranslations().trade_screen;
  const { help_text, minimum_text } = texts.basket_order_container;
  const { currency } = basket.security;
  const money = (value: Numeric) =>
    getCurrencySymbol(currency) + formatNumberWithCommas(toDecimal(value));

  const minimum = Number(basket.minTradeValue);
  const helpText = interpolate(Number(basket.valueIncrement) > 0 ? help_text : minimum_text, {
    minTradeValue: money(minimum || basket.valueIncrement),
    valueIncrement: money(basket.valueIncrement),
  });
  const chips = CHIP_MULTIPLES.map((multiple) => {
    const value =
      toDecimal(minimum || CHIP_AMOUNT)
        ?.times(multiple)
        .toFixed() ?? '';
    return { value, label: money(value) };
  });

  return (
    <>
      <OrderField
        autoFocus
        name="value"
        aria-label={texts.amount_field_label}
        label={isRecurring && texts.auto_invest_amount_label}
        helpText={Boolean(minimum || Number(basket.valueIncrement)) && helpText}
        tradeCurrency={currency}
        maxTradeValue={maxTradeValue}
      />
      <ChipSelection
        chips={chips}
        onChipPress={({ value }) => {
          form.setTouched({ value: true });
          form.setValues({ value });
        }}
      />
    </>
  );
}
