import { useEffect, useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/** What a field needs of the navigation of its screen. */
interface ScreenTransitions {
  addListener: (
    event: 'transitionEnd',
    listener: (event: { data: { closing: boolean } }) => void,
  ) => () => void;
}

export interface FormTextInputProps {
  disabled?: boolean;
  /** A message, or whether the field is wrong without saying why. */
  error?: string | boolean;
  autoFocus?: boolean;
  /** Of a screen that slides in: the field takes the focus when it stands still. */
  navigation?: ScreenTransitions;
}

/** What a text field of the kit shows in a form, and when it takes the focus. */
export function useFormTextInput({
  disabled = false,
  error,
  autoFocus = false,
  navigation,
}: FormTextInputProps) {
  const input = useRef<TextInput>(null);
  // As they were when the field came up; later changes don't move the focus.
  const start = useRef({ autoFocus, navigation });
  useEffect(() => {
    const focus = () => input.current?.focus();
    const { autoFocus: isWanted, navigation: screen } = start.current;
    if (!isWanted) return;
    // Browsers show a screen at once and tell of no transition.
    if (!screen || Platform.OS === 'web') return focus();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = screen.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) timer = setTimeout(focus, 0);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, []);

  const errorState = error ? 'error' : undefined;
  return {
    input,
    shown: {
      state: disabled ? 'disabled' : errorState,
      infoMessage: error,
      hideInfoMessage: typeof error === 'boolean',
    } as const,
  };
}
