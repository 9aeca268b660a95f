import { useState } from 'react';

/** A flag with the two functions that set and clear it. */
export function useBooleanState(start = false) {
  const [value, setValue] = useState(start);
  const setTrue = () => setValue(true);
  const setFalse = () => setValue(false);
  return [value, setTrue, setFalse] as const;
}
