import { createContext, type ReactNode, type Ref, use, useState } from 'react';

import type { NumpadHandle } from './useNumpadText';

/** A field that is typed into on the keypad. */
export interface NumpadField {
  /** Unlike that of any other field of the screen. */
  id: unknown;
  value?: string;
  /** The first digit replaces the value. */
  isSuggestion?: boolean;
  onChange?: (text: string) => void;
}

/** What the number fields of a screen and their keypad share. */
export interface NumpadContext {
  onMount: (field: NumpadField) => void;
  onUnmount: (id: unknown) => void;
  /** The id of the field that the keypad writes into. */
  focusedField: unknown;
  setFocus?: (id: unknown) => void;
  /** A text is so long that the fields need smaller figures. */
  compactMode?: boolean;
  onNumpadValChange: (text: string) => void;
  updateFieldValue: (id: unknown, text: string) => void;
  /** Makes the keypad continue from this text. The field isn't told. */
  setNumpadValue: (text: string, isSuggestion?: boolean) => void;
  numpadRef?: Ref<NumpadHandle>;
}

const Context = createContext<NumpadContext>({
  onMount: () => {},
  onUnmount: () => {},
  focusedField: '',
  onNumpadValChange: () => {},
  updateFieldValue: () => {},
  setNumpadValue: () => {},
});

export const useNumpadContext = () => use(Context);

interface Shown {
  focusedField: unknown;
  compactMode: boolean;
}

const shouldUseCompactMode = (fields: readonly NumpadField[]) =>
  fields.some(({ value = '' }) => value.length > 3);

function connect(show: (change: (shown: Shown) => Shown) => void) {
  const fields: NumpadField[] = [];
  let focused: NumpadField | undefined;
  let numpad: NumpadHandle | null = null;

  const focus = (field: NumpadField | undefined) => {
    focused = field;
    show((shown) => ({ ...shown, focusedField: field?.id }));
  };
  const enableCompactModeIfReqd = () => {
    const compactMode = shouldUseCompactMode(fields);
    show((shown) => (shown.compactMode === compactMode ? shown : { ...shown, compactMode }));
  };
  const setNumpadValueFromParent = (text: string, isSuggestion?: boolean) =>
    numpad?.setValueFromParent(text, undefined, isSuggestion);
  const find = (id: unknown) => fields.find((field) => field.id === id);

  return {
    onMount(field) {
      fields.push(field);
      if (shouldUseCompactMode([field])) enableCompactModeIfReqd();
      if (fields.length === 1) focus(field);
    },
    onUnmount(id) {
      const index = fields.findIndex((field) => field.id === id);
      if (index >= 0) fields.splice(index, 1);
      focus(fields[0]);
      enableCompactModeIfReqd();
    },
    setFocus: (id) => focus(find(id)),
    updateFieldValue(id, text) {
      const field = find(id);
      if (field) field.value = text;
      enableCompactModeIfReqd();
    },
    onNumpadValChange: (text) => focused?.onChange?.(text),
    setNumpadValue: setNumpadValueFromParent,
    // A keypad that comes later than the focus continues the field's text as well.
    numpadRef(handle) {
      numpad = handle;
      setNumpadValueFromParent(focused?.value ?? '', focused?.isSuggestion);
    },
  } satisfies Partial<NumpadContext>;
}

/** Stands around number fields that share one keypad. */
export function NumpadContextProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<Shown>({ focusedField: undefined, compactMode: false });
  const [connection] = useState(() => connect(setShown));
  return <Context value={{ ...connection, ...shown }}>{children}</Context>;
}
