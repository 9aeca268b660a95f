import { type Ref, useImperativeHandle, useRef } from 'react';

import { deleteStroke } from './numpadKeys';
import { type NumpadRules, typeKey } from './typeKey';

/** What a keypad lets its owner do. */
export interface NumpadHandle {
  /** Empties the text without reporting it. */
  clearString: () => void;
  /** Takes a text as it is, without the rules for keys. The first digit replaces a suggestion. */
  setValueFromParent: (text: string, notify?: boolean, isSuggestion?: boolean) => void;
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
  const isSuggested = useRef(false);
  const { avoidEmpty } = rules;

  useImperativeHandle(
    ref,
    () => ({
      clearString() {
        text.current = '';
      },
      setValueFromParent(next, notify = notifyByDefault, isSuggestion = false) {
        text.current = next;
        isSuggested.current = isSuggestion;
        if (notify) setValue(next === '' && avoidEmpty ? '0' : next);
      },
    }),
    [setValue, avoidEmpty, notifyByDefault],
  );

  return function stringHandler(key: string) {
    if (!numpadOnChange) setNumpadOnChange?.(true);
    const before = isSuggested.current && key !== deleteStroke ? '' : text.current;
    const typed = typeKey(before, key, rules);
    if (!typed) return;
    text.current = typed.text;
    isSuggested.current = false;
    setValue(typed.reported);
  };
}
