import { type ComponentProps, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { type StartFocus, useStartFocus } from './useStartFocus';
import { ZUITextInput } from './ZUITextInput';

interface ZUIFormTextInputProps extends ComponentProps<typeof ZUITextInput>, StartFocus {
  disabled?: boolean;
  /** A message, or whether the field is wrong without saying why. */
  error?: string | boolean;
}

/** The first generation's text field for forms. */
export function ZUIFormTextInput({
  disabled = false,
  error,
  infoMessage,
  autoFocus = false,
  navigation,
  ref,
  ...props
}: ZUIFormTextInputProps) {
  const { colors } = useTheme(props.theme);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useStartFocus(input, { autoFocus, navigation });

  const errorState = error ? 'error' : undefined;
  return (
    <ZUITextInput
      state={disabled ? 'disabled' : errorState}
      infoMessage={error || infoMessage}
      hideInfoMessage={typeof error === 'boolean'}
      iconColor={disabled ? colors.B04 : colors.B07}
      {...props}
      autoFocus={false}
      ref={input}
    />
  );
}
