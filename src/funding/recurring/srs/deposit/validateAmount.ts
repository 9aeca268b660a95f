/*
 * Checks a typed amount and returns the first error text that applies, or null where it is valid.
 */
import { formatNumberWithCommas } from '@/localisation/amounts';
import { toDecimal } from '@/utils/decimal';

const MIN_AMOUNT = 50;
const MAX_AMOUNT = 1_000_000_000;

type ErrorTexts = Record<
  'required' | 'invalid_character' | 'min_amount' | 'max_amount' | 'decimal_places',
  string
>;

/**
 * The order of the checks decides the message. '1 000' is measured as 1000, clears both limits and
 * then fails for its space, whereas '4 0' is reported as below 50. The limits themselves pass.
 * 50.125 differs from its value rounded to two places and gets decimal_places.
 */
function findError(text: string, texts: ErrorTexts): string | null {
  if (text === '') return texts.required;
  const amount = toDecimal(text.replaceAll(' ', ''));
  const withLimit = (message: string, limit: number) =>
    message.replace('{{value}}', formatNumberWithCommas(limit));
  if (!amount) return texts.invalid_character;
  if (amount.lt(MIN_AMOUNT)) return withLimit(texts.min_amount, MIN_AMOUNT);
  if (amount.gt(MAX_AMOUNT)) return withLimit(texts.max_amount, MAX_AMOUNT);
  if (text.includes(' ')) return texts.invalid_character;
  return amount.eq(amount.round(2)) ? null : texts.decimal_places;
}

export function validateAmount(text: string, errorTexts: ErrorTexts) {
  const error = findError(text, errorTexts);
  return { isValid: error === null, error };
}
