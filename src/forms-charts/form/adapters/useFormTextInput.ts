import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { type StartFocus, useStartFocus } from '@/ui/fields/useStartFocus';

export interface FormTextInputProps extends StartFocus {
  disabled?: boolean;
  /** A message, or whether the field is wrong without saying why. */
  error?: string | boolean;
}

/** What a text field of the kit shows in a form, and when it takes the focus. */
export function useFormTextInput({
  disabled = false,
  error,
  autoFocus = false,
  navigation,
}: FormTextInputProps) {
  const input = useRef<TextInput>(null);
  useStartFocus(input, { autoFocus, navigation });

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
