/** A text, or one for each currency. */
export type RowValue = string | Readonly<Partial<Record<string, string>>>;

export const pickRowValue = (value: RowValue | undefined, currency = '') =>
  (typeof value === 'object' ? value[currency] : value) ?? '';
