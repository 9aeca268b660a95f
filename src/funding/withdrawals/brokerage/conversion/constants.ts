import type { ValueOf } from '@/constants/valueOf';

/** What is wrong with an amount: the key of its text. */
export const ConvertCurrencyErrorEnum = {
  SAME_CURRENCIES: 'same_curr',
  INVALID_NUM: 'valid_num',
  INSUFF_FUND: 'insuff_fund',
  LOW_AMOUNT: 'low_amount',
} as const;
export type ConvertCurrencyErrorEnum = ValueOf<typeof ConvertCurrencyErrorEnum>;

export const ConfirmModalEnum = { CONFIRM: 'confirm', SUCCESS: 'success' } as const;
export type ConfirmModalEnum = ValueOf<typeof ConfirmModalEnum>;

/** Which of the two currencies is being chosen. */
export const CurrencyDropdownEnum = { FROM: 'from', TO: 'to' } as const;
export type CurrencyDropdownEnum = ValueOf<typeof CurrencyDropdownEnum>;
