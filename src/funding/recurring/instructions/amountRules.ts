import { MAX_TRANSFER_AMOUNT, MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';
import { AMOUNT_FORMAT } from '@/constants/patterns';
import { getCommaRemovedNumber, formatNumberWithCommas } from '@/localisation/amounts';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';
import { toDecimal } from '@/utils/decimal';

/** A bank lets us collect less than this only from accounts without a limit. */
const MINIMUM_FROM_BANK = MIN_TRANSFER_AMOUNT_VALUE.SGD;
const MAX_DECIMALS = 2;

export type AmountFault =
  | 'required'
  | 'invalid'
  | 'minimum'
  | 'decimals'
  | 'bankMinimum'
  | 'bankLimit'
  | 'notEnoughFunds';

/** What the money comes from. */
export interface AmountSource {
  /** Of a cash portfolio: what it holds now */
  portfolioTransferableAmount?: number;
  /** Only bank accounts have one. */
  mandateId?: string;
  /** Of a bank account: the most that one transfer may take, where its owner has set a limit */
  maxAmountLimit?: number;
}

/** What is wrong with an amount while it is typed; an empty one is still to come. A stored one keeps to the form. */
export function findAmountFault(
  typed: string | number,
  { portfolioTransferableAmount, mandateId, maxAmountLimit }: AmountSource = {},
): AmountFault | undefined {
  const text = getCommaRemovedNumber(String(typed));
  if (!text) return undefined;
  const value = Number.parseFloat(text);
  if (maxAmountLimit && value < MINIMUM_FROM_BANK) return 'bankMinimum';
  if (mandateId && value > (maxAmountLimit || MAX_TRANSFER_AMOUNT)) return 'bankLimit';
  if (typeof typed === 'number') return undefined;
  const [whole = '', fraction = '', ...rest] = text.split('.');
  const amount = fraction ? `${whole}.${fraction}` : whole;
  if (!AMOUNT_FORMAT.test(amount)) return fraction.length > MAX_DECIMALS ? 'decimals' : 'invalid';
  if (
    portfolioTransferableAmount !== undefined &&
    toDecimal(amount)?.gt(portfolioTransferableAmount)
  )
    return 'notEnoughFunds';
  if (rest.length > 0) return 'invalid';
  return Number(whole) < 1 ? 'minimum' : undefined;
}

/** What keeps an amount from being sent. The balance doesn't: it can be topped up until the day of the transfer. */
export const findBlockingFault = (typed: string | number, source: AmountSource = {}) =>
  typed
    ? findAmountFault(typed, { ...source, portfolioTransferableAmount: undefined })
    : 'required';

export function describeAmountFault(
  fault: AmountFault | undefined,
  { errors, recurring, recurring_transfer_rules: texts }: Translations,
  { maxAmountLimit }: AmountSource = {},
): string {
  switch (fault) {
    case undefined:
      return '';
    case 'required':
      return errors.required_text;
    case 'notEnoughFunds':
      return recurring.notEnoughFunds;
    case 'bankLimit':
      return interpolate(texts.amount_errors.bankLimit, {
        maxAmountLimit: formatNumberWithCommas(maxAmountLimit || MAX_TRANSFER_AMOUNT),
      });
    case 'bankMinimum':
      return interpolate(texts.amount_errors.bankMinimum, { minAmount: MINIMUM_FROM_BANK });
    default:
      return texts.amount_errors[fault];
  }
}
