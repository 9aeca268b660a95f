import { MAX_TRANSFER_AMOUNT } from '@/constants/money';
import { formatNumberWithCommas } from '@/localisation/amounts';
import type { Translations } from '@/localisation/strings';

/** Of one collection. */
export const MIN_TRANSFER_AMOUNT = 100;

const DECIMAL_NOTATION = /^[+-]?(?:\d+\.?\d*|\.\d+)$/;

type Amount = string | number | null | undefined;
type Messages = Translations['add_egiro_fund_screen']['errors'];

export function validateAmount(amount: Amount, messages: Messages, mandateLimit?: number) {
  const error = findError(amount, messages, mandateLimit);
  return { isValid: error === undefined, error };
}

function findError(amount: Amount, messages: Messages, mandateLimit?: number) {
  if (amount === null || amount === undefined) return messages.required;
  const text = String(amount);
  const isBlank = text.trim() === '';
  if (!isBlank && !DECIMAL_NOTATION.test(text.trim())) return messages.invalid_character;

  const most = Math.min(mandateLimit || MAX_TRANSFER_AMOUNT, MAX_TRANSFER_AMOUNT);
  const naming = (message: string, bound: number) =>
    message.replace('{{value}}', formatNumberWithCommas(bound));
  if (Number(text) < MIN_TRANSFER_AMOUNT) return naming(messages.min_amount, MIN_TRANSFER_AMOUNT);
  if (Number(text) > most) return naming(messages.max_amount, most);
  if (text.includes(' ')) return messages.invalid_character;
  return /\.\d{3}/.test(text) ? messages.decimal_places : undefined;
}
