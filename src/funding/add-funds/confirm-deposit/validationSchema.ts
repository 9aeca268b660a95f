import { lazy, number, object, string } from 'yup';

import { type Country, CURRENCIES, type Currency } from '@/constants/countries';
import { AMOUNT_FORMAT } from '@/constants/patterns';
import { transformNoWhitespace, validateDecimalPlaces } from '@/forms-charts/form/validators';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { getCurrencySign } from '@/localisation/currencySigns';
import { interpolate } from '@/localisation/interpolate';
import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import type { Translations } from '@/localisation/strings';

export interface DepositValues {
  currency: Currency;
  paymentMethod: string;
  /** As typed. */
  amount: string;
}

type Texts = Translations['confirm_deposit_screen'];

const textField = (isRequired: boolean) => (isRequired ? string().required() : string());

function tooSmall(texts: Texts, currency: Currency, minimum: number) {
  return currency === CURRENCIES.USD
    ? interpolate(texts.insufficient_amount_with_currency_text, {
        currency,
        minAmount: formatNumberWithCommas(minimum),
      })
    : interpolate(texts.insufficient_amount_with_base_currency_text, {
        currency: getCurrencySign(currency),
        minAmount: String(minimum),
      });
}

export const validationSchema = (
  texts: Texts,
  country: Country,
  isCurrencyRequired = true,
  isMethodRequired = true,
) =>
  lazy(({ currency }: DepositValues) => {
    // A currency that the region doesn't know has no minimum but the smallest coin.
    const minimum = COUNTRY_CONSTANTS[country][currency]?.MIN_TRANSFER_AMOUNT_VALUE ?? 0.01;
    return object({
      currency: textField(isCurrencyRequired),
      paymentMethod: textField(isMethodRequired),
      amount: number()
        .transform(transformNoWhitespace)
        .typeError(texts.invalid_amount_text)
        .required(texts.required_text)
        .min(minimum, tooSmall(texts, currency, minimum))
        .test('is-decimal', texts.invalid_decimal_format_text, (_, { originalValue }) =>
          validateDecimalPlaces(originalValue as string),
        )
        .test('is-valid', texts.invalid_amount_text, (value) => AMOUNT_FORMAT.test(String(value))),
    });
  });
