import Big from 'big.js';

export type Numeric = Big | number | string | null | undefined;

const WITH_OUR_SEPARATORS = /^-?(\d*|[1-9]\d{0,2}(,\d{3})+)(\.\d*)?$/;

/**
 * A number's text with commas between its thousands and a point for its decimals, as long as it was: "1.234,5" as
 * "1,234.5" and "10,50" as "10.50". Nothing for what can't be read.
 */
export function withOurSeparators(text: string): string | undefined {
  if (WITH_OUR_SEPARATORS.test(text)) return text;
  const swapped = text.replace(/[.,]/g, (mark) => (mark === ',' ? '.' : ','));
  return WITH_OUR_SEPARATORS.test(swapped) ? swapped : undefined;
}

/**
 * Whether a comma that was typed for the decimals stands between thousands after all. Money has no third decimal. Other
 * separators may be blanks.
 */
export const hasThousandsBehindComma = (text: string) => /^[1-9][\d ]*,[\d ]{3,}$/.test(text);

/** A number's text as requests carry it, however it was typed or pasted. Any other text stays. */
export const toPlainText = (text: string) =>
  withOurSeparators(text.trim())?.replaceAll(',', '') ?? text.trim();

/** An exact number for sums and comparisons; nothing for what is missing or no number. */
export function toDecimal(value: Numeric): Big | undefined {
  if (value === null || value === undefined) return undefined;
  try {
    return new Big(typeof value === 'string' ? toPlainText(value) : value);
  } catch {
    return undefined;
  }
}

/** What was typed, as requests carry it: "1,050." as "1050". */
export const toPlainAmount = (typed: string) => toDecimal(typed)?.toFixed() ?? typed;

/** What is missing counts as nothing. */
export const sum = (values: readonly Numeric[]) =>
  values.reduce<Big>((total, value) => total.plus(toDecimal(value) ?? 0), new Big(0));

/** What is missing counts as nothing. */
export const product = (a: Numeric, b: Numeric) =>
  (toDecimal(a) ?? new Big(0)).times(toDecimal(b) ?? 0);

export const decreaseNumberByPercent = (value: number, percent: number) =>
  toDecimal(value)?.times(new Big(100).minus(percent)).div(100).toNumber() ?? value;
