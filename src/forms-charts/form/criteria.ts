/** By field name. A name may hold points, which mean nothing: "additionalResidency.0.tin" is one name. */
export type FormValues = Readonly<Record<string, unknown>>;

/** A condition on another field's value. */
export interface FieldCriterion {
  key: string;
  op: 'IN' | 'NOT' | 'NULL' | 'NOT_NULL';
  /** For "IN" and "NOT". May hold `undefined`, for a field without a value. */
  values?: readonly unknown[];
  /** In lists that show or disable a field: the criterion counts only while one of these holds. */
  when?: readonly FieldCriterion[];
}

export const whenEmpty = (key: string): FieldCriterion[] => [{ key, op: 'NULL' }];
export const whenFilled = (key: string): FieldCriterion[] => [{ key, op: 'NOT_NULL' }];
export const whenIn = (key: string, ...values: unknown[]): FieldCriterion[] => [
  { key, op: 'IN', values },
];
export const whenNot = (key: string, ...values: unknown[]): FieldCriterion[] => [
  { key, op: 'NOT', values },
];

export function evalOp(values: FormValues, { key, op, values: wanted = [] }: FieldCriterion) {
  const value = values[key];
  switch (op) {
    case 'IN':
      return Array.isArray(value)
        ? wanted.some((one) => value.includes(one))
        : wanted.includes(value);
    case 'NOT':
      return !wanted.includes(value);
    case 'NULL':
      return !value;
    case 'NOT_NULL':
      return Boolean(value);
    default:
      return false;
  }
}

/** One criterion that holds is enough. */
export const evalOpsList = (criteria: readonly FieldCriterion[], values: FormValues): boolean =>
  criteria.some(
    (criterion) =>
      (!criterion.when || evalOpsList(criterion.when, values)) && evalOp(values, criterion),
  );

interface StartOfForm {
  initialValues: FormValues;
  defaultIgnoredFields?: readonly string[];
  /** Only their values count; those of all names without it. */
  fields?: readonly { name?: string }[];
}

/** Whether a form starts with anything filled in. Such a form shows its errors at once. */
export function isFormPrefilled({
  initialValues,
  defaultIgnoredFields = [],
  fields,
}: StartOfForm): boolean {
  const names = fields ? fields.map(({ name }) => name) : Object.keys(initialValues);
  return names.some((name) => {
    if (name === undefined || defaultIgnoredFields.includes(name)) return false;
    const value = initialValues[name] ?? '';
    return value !== '' && !(Array.isArray(value) && value.length === 0);
  });
}
