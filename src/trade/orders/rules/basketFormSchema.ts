import { object } from 'yup';

import { MAX_TRADE_VALUE, NO_OF_DECIMAL } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import { renderPriceValue } from '@/localisation/amounts';
import { type Numeric, toDecimal } from '@/utils/decimal';

import {
  cutAmount,
  decimalPlaces,
  type Money,
  noBalanceMessage,
  numberField,
  overBuyMaximumMessage,
  withAmount,
} from './fieldRules';
import { PRICE_DECIMALS } from './priceSteps';

export interface BasketRulesInput extends Money {
  country?: ExchangeEnum;
  /** A basket without one takes any amount. */
  stepSize?: Numeric;
  minTradeValue: Numeric;
  maxOrderValue?: Numeric;
}

/** The rules of a basket order, whose one field is `value`. */
export function getBasketOrderFormValidationSchema(input: BasketRulesInput) {
  const { strings, country = ExchangeEnum.US, currency, minTradeValue } = input;
  const limit = toDecimal(input.maxOrderValue) ?? MAX_TRADE_VALUE[country];
  const step = toDecimal(input.stepSize);
  const decimals = country === ExchangeEnum.HK ? NO_OF_DECIMAL.AMOUNT : PRICE_DECIMALS[country];
  const stepText = renderPriceValue(step, undefined, country);
  return object({
    value: numberField({
      required: strings.amount_required_error,
      notANumber: strings.amount_generic_error,
      rules: {
        tradable_balance_available: () => noBalanceMessage(input),
        max: (value) => overBuyMaximumMessage(input, value, limit),
        min: (value) =>
          toDecimal(minTradeValue)?.gt(value) &&
          withAmount(strings.amount_min_trade_error, currency, cutAmount(minTradeValue)),
        positive: (value) => value.lte(0) && strings.amount_generic_error,
        'value-increments': (value) =>
          step?.gt(0) &&
          !value.mod(step).eq(0) &&
          withAmount(strings.value_inc_error, currency, stepText),
        'decimal-places': decimalPlaces(strings, decimals),
      },
    }),
  });
}
