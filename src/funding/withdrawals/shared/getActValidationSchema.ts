import { mixed, number, type NumberSchema, object, string } from 'yup';

import { CURRENCIES } from '@/constants/countries';
import { NO_OF_DECIMAL } from '@/constants/money';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { transformNoWhitespace, validateDecimalPlaces } from '@/forms-charts/form/validators';
import {
  formatNumberWithCommas,
  getCommaRemovedNumber,
  getCurrencySymbol,
  truncateExactDecimals,
} from '@/localisation/amounts';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';

type Texts = Pick<
  Translations['at']['fund_withdrawal_screen'],
  | 'minimum_100_usd_text'
  | 'min_withdraw_text'
  | 'other_withdraw_reason_text'
  | 'invalid_text'
  | 'amount_required_text'
  | 'decimal_text'
  | 'max_withdraw_text'
  | 'usd_plova_max_withdraw_text'
>;

/** The withdrawable amount in each currency. */
interface Maxima {
  SGD: number;
  USD: number;
  AUD?: number;
}

const USD_MINIMUM = 100;
const { WITHDRAW_AMOUNT } = NO_OF_DECIMAL;

/** The rules for cash that leaves the brokerage account, to a bank or to a managed portfolio. */
export function getActValidationSchema(
  hasUsdMinimum: boolean,
  maxima: Maxima,
  isReasonOptional: boolean,
  texts: Texts,
  plovaUsdMinimum: number,
) {
  const limits: Partial<Record<string, number>> = { ...maxima };

  const forCurrency = (rule: NumberSchema, currency: string, portfolioType?: string) => {
    const sign = getCurrencySymbol(currency);
    const limit = limits[currency];
    const limited =
      limit === undefined
        ? rule
        : rule.max(
            limit,
            interpolate(texts.max_withdraw_text, {
              amount: formatNumberWithCommas(truncateExactDecimals(limit, WITHDRAW_AMOUNT)),
              currency: sign,
            }),
          );
    // A later minimum takes the place of the earlier one.
    if (currency !== CURRENCIES.USD) return limited;
    if (portfolioType === PORTFOLIO_TYPES.PLOVA_USD)
      return limited.min(
        plovaUsdMinimum,
        interpolate(texts.usd_plova_max_withdraw_text, {
          amount: formatNumberWithCommas(plovaUsdMinimum),
          currency: sign,
        }),
      );
    return hasUsdMinimum && !isReasonOptional
      ? limited.min(USD_MINIMUM, texts.minimum_100_usd_text)
      : limited;
  };

  return object({
    reason: isReasonOptional ? string() : string().required(),
    otherReason: string().when('reason', ([reason], rule) =>
      reason === 'OTHER' ? rule.required(texts.other_withdraw_reason_text) : rule,
    ),
    currency: string().required(),
    portfolio: mixed<{ type?: string }>().nullable(),
    amount: number()
      .transform((value: unknown, typed?: string | number | null) =>
        transformNoWhitespace(value, getCommaRemovedNumber(String(typed ?? ''))),
      )
      .typeError(texts.invalid_text)
      .required(texts.amount_required_text)
      .min(1, texts.min_withdraw_text)
      .test('decimals', interpolate(texts.decimal_text, { count: WITHDRAW_AMOUNT }), (_, typed) =>
        validateDecimalPlaces(typed.originalValue as string, WITHDRAW_AMOUNT),
      )
      .when(['currency', 'portfolio'], ([currency, portfolio], rule) =>
        forCurrency(
          rule,
          String(currency),
          (portfolio as { type?: string } | null | undefined)?.type,
        ),
      ),
  });
}
