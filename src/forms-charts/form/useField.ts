import { useEffect, useRef } from 'react';

import { evalOpsList, type FieldCriterion } from './criteria';
import { useFormContext } from './FormProvider';
import { useHelper } from './useHelper';

/** A value for an empty field, while one of the criteria holds. */
export interface DefaultEntry {
  value: unknown;
  when: readonly FieldCriterion[];
}

interface FieldSettings {
  name: string;
  visibleCriteria?: readonly FieldCriterion[];
  disableCriteria?: readonly FieldCriterion[];
  defaultsCriteria?: readonly DefaultEntry[];
}

export const isSameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, index) => Object.is(item, other[index]));

/** One field of the form: what it holds, what is said about it, and what changes it. */
export function useField({
  name,
  visibleCriteria = [],
  disableCriteria = [],
  defaultsCriteria = [],
}: FieldSettings) {
  const form = useFormContext();
  const setValue = useHelper(form.handleChange(name));
  const setTouched = useHelper(form.handleTouched(name));
  const setError = useHelper(form.handleError(name));
  const value = form.values[name];

  const conditions = defaultsCriteria.flatMap(({ when }) => when);
  const dependencies = conditions.map(({ key }) => form.values[key]);
  const seen = useRef<unknown[]>(undefined);
  useEffect(() => {
    // Somebody who empties the field means it: the default only comes back with another answer.
    if (seen.current && isSameList(seen.current, dependencies)) return;
    seen.current = dependencies;
    const isEmpty = Array.isArray(value) ? value.length === 0 : !value;
    if (!isEmpty) return;
    const entry = defaultsCriteria.find(({ when }) => evalOpsList(when, form.values));
    if (entry) setValue(entry.value);
  });

  return [
    {
      value,
      visible: visibleCriteria.length === 0 || evalOpsList(visibleCriteria, form.values),
      disabled: disableCriteria.length > 0 && evalOpsList(disableCriteria, form.values),
    },
    { error: form.errors[name], touched: form.touched[name] },
    { setValue, setTouched, setError },
  ] as const;
}
