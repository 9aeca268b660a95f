import { formatNumberWithCommas, truncateDecimals } from '@/localisation/amounts';

/** Cut, never rounded. */
export const truncateto2Decimals = (value: number | string) => truncateDecimals(value, 2) ?? 0;

/** Without a sign. */
export const formatValue = (value: number | string) =>
  formatNumberWithCommas(truncateto2Decimals(value));

/** The word for so many of them, in English; it also names their text in the tables. */
export const pluralize = <Word extends string>(word: Word, count: number): Word | `${Word}s` =>
  count > 1 ? `${word}s` : word;

export const roundDownToStepSize = (value: number, step: number) =>
  value % step === 0 ? value : Math.floor(value / step) * step;
export const roundUpToStepSize = (value: number, step: number) =>
  value % step === 0 ? value : Math.ceil(value / step) * step;
