import Big from 'big.js';

export type Numeric = Big | number | string | null | undefined;

/** An exact number for sums and comparisons; nothing for what is missing or no number. */
export function toDecimal(value: Numeric): Big | undefined {
  if (value === null || value === undefined) return undefined;
  try {
    return new Big(typeof value === 'string' ? value.trim().replaceAll(',', '') : value);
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
