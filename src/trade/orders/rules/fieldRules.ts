import type Big from 'big.js';
import { mixed } from 'yup';

import { NO_OF_DECIMAL, type ParsedOrderTypeEnum } from '@/constants/money';
import { validateDecimalPlaces } from '@/forms-charts/form/validators';
import {
  formatNumberWithCommas,
  getCurrencySymbol,
  truncateDecimals,
} from '@/localisation/amounts';
import type { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { type Numeric, toDecimal } from '@/utils/decimal';

export type ValidationTexts = ReturnType<
  typeof useActTranslations
>['trade_screen']['trade_form_validations'];

/** What the rules of one field need to know of the others. */
export interface OtherValues {
  parsedOrderType?: ParsedOrderTypeEnum;
  limitPrice?: Numeric;
  triggerPrice?: Numeric;
}

/** The message for a number that breaks the rule. */
export type Rule = (value: Big, form: OtherValues) => string | false | undefined;

interface NumberRules {
  /** Whether the order has this field; the others aren't looked at. */
  appliesTo?: (type: ParsedOrderTypeEnum | undefined) => boolean;
  required: string;
  notANumber: string;
  /** The first that is broken gives the message. */
  rules: Record<string, Rule>;
}

/** A field that holds a number as it was typed, and is judged in exact decimals. */
export const numberField = ({ appliesTo, required, notANumber, rules }: NumberRules) =>
  mixed<string | number>().test((text, { parent, createError }) => {
    const form = parent as OtherValues;
    if (appliesTo && !appliesTo(form.parsedOrderType)) return true;
    if (text === undefined || text === '') return createError({ message: required });
    const value = toDecimal(text);
    if (!value) return createError({ message: notANumber });
    for (const [type, rule] of Object.entries(rules)) {
      const message = rule(value, form);
      if (message) return createError({ type, message });
    }
    return true;
  });

export const decimalPlaces =
  (strings: ValidationTexts, count: number): Rule =>
  (value) =>
    !validateDecimalPlaces(value.toFixed(), count) &&
    interpolate(count === 0 ? strings.value_whole_number_error : strings.decimal_error, { count });

export interface Money {
  strings: ValidationTexts;
  currency: string;
  /** While it isn't known the brokerage alone decides whether the money is enough. */
  tradableBalance: Numeric;
  hasUserAddedFunds: boolean | undefined;
}

/** A message that names one amount. */
export const withAmount = (text: string, currency: string, value: string | number) =>
  interpolate(text, { currencySign: getCurrencySymbol(currency), value });

export const cutAmount = (amount: Numeric) =>
  formatNumberWithCommas(truncateDecimals(amount, NO_OF_DECIMAL.TRADE_VALUE));

export const noBalanceMessage = ({ strings, tradableBalance }: Money) =>
  toDecimal(tradableBalance)?.lte(0) && strings.tradable_balance_error;

export const overLimitMessage = ({ strings, currency }: Money, value: Big, limit: Numeric) =>
  toDecimal(limit)?.lt(value) &&
  withAmount(strings.max_trade_value_error, currency, cutAmount(limit));

/** Names whichever is reached first: the money that is there, or the limit of one order. */
export function overBuyMaximumMessage(money: Money, value: Big, limit: Numeric) {
  const { strings, hasUserAddedFunds } = money;
  const balance = toDecimal(money.tradableBalance);
  if (!balance || toDecimal(limit)?.lte(balance)) return overLimitMessage(money, value, limit);
  return (
    value.gt(balance) &&
    (hasUserAddedFunds ? strings.max_value_error : strings.first_time_user_no_funds_error)
  );
}
