import { MAX_INTEGER_VALUE } from '@/constants/money';

import { Numpad } from './Numpad';
import { useNumpadContext } from './NumpadContext';

interface NumpadWrapperProps {
  /** 0 lifts the limits. */
  maxValue?: number | null;
}

/** The keypad of the number fields around it; it writes into the one that has the focus. */
export function NumpadWrapper({ maxValue }: NumpadWrapperProps) {
  const { numpadRef, onNumpadValChange } = useNumpadContext();
  return (
    <Numpad
      ref={numpadRef}
      maxLength={10}
      maxValue={maxValue ?? MAX_INTEGER_VALUE}
      setValue={onNumpadValChange}
    />
  );
}
