import Big from 'big.js';

import { NO_OF_DECIMAL } from '@/constants/money';
import { NUMBER_WITH_ONE_DOT_REGEX } from '@/constants/patterns';
import { toDecimal } from '@/utils/decimal';

import { ConvertCurrencyErrorEnum as Errors } from './constants';

/** Amounts of exactly this are too low as well. */
const LOW_AMOUNT = 1;

const toAmount = (text: string) =>
  NUMBER_WITH_ONE_DOT_REGEX.test(text) ? toDecimal(text) : undefined;

/** What arrives for an amount, to the cent as the service reckons it. */
export function getToAmount(fromAmount: string, rate: string | undefined): string {
  const amount = toAmount(fromAmount);
  return amount && rate
    ? amount.times(rate).toFixed(NO_OF_DECIMAL.WALLET_AMOUNT, Big.roundDown)
    : '';
}

/** What has to be given so that no less than this arrives. */
export function getFromAmount(wanted: string, rate: string | undefined): string {
  const amount = toAmount(wanted);
  if (!amount || !rate) return '';
  return amount.div(rate).round(NO_OF_DECIMAL.WALLET_AMOUNT, Big.roundUp).toFixed();
}

interface TypedAmount {
  value: string;
  /** Typed into the field of the currency that is given. */
  isFrom: boolean;
  from: string;
  to: string;
  rate: string | undefined;
  /** In the currency that is given. */
  balance: number | undefined;
  /** There is nothing to convert, which matters more than how little was typed. */
  disabled: boolean;
}

/** The first thing that is wrong with an amount, or nothing. */
export function validateInput({
  value,
  isFrom,
  from,
  to,
  rate,
  balance,
  disabled,
}: TypedAmount): Errors | '' {
  if (!value) return '';
  if (from === to) return Errors.SAME_CURRENCIES;
  const amount = toAmount(value);
  if (!amount) return Errors.INVALID_NUM;
  if (amount.lte(LOW_AMOUNT) && !(isFrom && disabled)) return Errors.LOW_AMOUNT;
  const given = isFrom ? amount : amount.div(rate ?? 1);
  return balance !== undefined && given.gt(balance) ? Errors.INSUFF_FUND : '';
}
