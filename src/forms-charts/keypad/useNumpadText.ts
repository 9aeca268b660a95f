import { type Ref, useImperativeHandle, useRef } from 'react';

import { type NumpadRules, typeKey } from './typeKey';

/** What a keypad lets its owner do. */
export interface NumpadHandle {
  /** Empties the text without reporting it. */
  clearString: () => void;
  /** Takes a text as it is, without the rules for keys. */
  setValueFromParent: (text: string, notify?: boolean) => void;
}

export interface NumpadProps extends NumpadRules {
  ref?: Ref<NumpadHandle>;
  /** Gets each text that was accepted. */
  setValue: (text: string) => void;
  /** False while the owner takes its value from elsewhere; the next key then asks for a change. */
  numpadOnChange?: boolean;
  setNumpadOnChange?: (isSource: boolean) => void;
}

/** The text that a keypad is writing, and what each key does to it. */
export function useNumpadText(
  { ref, setValue, numpadOnChange = true, setNumpadOnChange, ...rules }: NumpadProps,
  notifyByDefault = false,
) {
  // Several keys can be pressed before the next render, and each builds on the one before.
  const text = useRef('');
  const { avoidEmpty } = rules;

  useImperativeHandle(
    ref,
    () => ({
      clearString() {
        text.current = '';
      },
      setValueFromParent(next, notify = notifyByDefault) {
        text.current = next;
        if (notify) setValue(next === '' && avoidEmpty ? '0' : next);
      },
    }),
    [setValue, avoidEmpty, notifyByDefault],
  );

  return function stringHandler(key: string) {
    if (!numpadOnChange) setNumpadOnChange?.(true);
    const typed = typeKey(text.current, key, rules);
    if (!typed) return;
    text.current = typed.text;
    setValue(typed.reported);
  };
}
