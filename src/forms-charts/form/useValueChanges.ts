import { useEffect, useRef } from 'react';

export interface ValueChange {
  fieldName: string;
  value: unknown;
  prevValue: unknown;
}

/** Tells of each of a form's values that changed, after the render that shows it. */
export function useValueChanges(values: object, onChange: (change: ValueChange) => void) {
  const previous = useRef(values);
  useEffect(() => {
    const before = previous.current;
    previous.current = values;
    if (before === values) return;
    for (const [fieldName, value] of Object.entries(values)) {
      const prevValue: unknown = Reflect.get(before, fieldName);
      if (!Object.is(prevValue, value)) onChange({ fieldName, value, prevValue });
    }
  });
}
