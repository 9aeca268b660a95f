import { useEffect, useLayoutEffect, useReducer, useRef } from 'react';

import { type NumpadField, useNumpadContext } from './NumpadContext';

interface NumpadFieldOptions {
  id: unknown;
  value: string;
  isSuggestion?: boolean;
  autoFocus?: boolean;
  onChange: (text: string) => void;
  onBlur?: () => void;
}

/** Lets the screen's keypad write into a field. Answers whether it does so now. */
export function useNumpadField({
  id,
  value,
  isSuggestion,
  autoFocus,
  onChange,
  onBlur,
}: NumpadFieldOptions) {
  const { onMount, onUnmount, setFocus, focusedField, updateFieldValue, setNumpadValue } =
    useNumpadContext();
  const hasFocus = focusedField === id;
  const hadFocus = useRef(false);
  const field = useRef<NumpadField>({ id, value });
  /** The text that the keypad would continue. */
  const numpadValue = useRef<string>(undefined);
  const [, checkAgain] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    field.current.isSuggestion = isSuggestion;
    field.current.onChange = (text) => {
      numpadValue.current = text;
      onChange(text);
      // The form may have refused the text, and then nothing else changes.
      checkAgain();
    };
  });

  useLayoutEffect(() => {
    field.current.id = id;
    onMount(field.current);
    if (autoFocus) setFocus?.(id);
    return () => onUnmount(id);
  }, [id, autoFocus, onMount, onUnmount, setFocus]);

  useLayoutEffect(() => updateFieldValue(id, value), [id, value, updateFieldValue]);

  // One keypad serves all fields: it must go on from what stands in this one.
  useLayoutEffect(() => {
    if (!hasFocus) {
      numpadValue.current = undefined;
    } else if (numpadValue.current !== value) {
      numpadValue.current = value;
      setNumpadValue(value, isSuggestion);
    }
  });

  useEffect(() => {
    if (hadFocus.current && !hasFocus) onBlur?.();
    hadFocus.current = hasFocus;
  });

  return hasFocus;
}
