import { type ComponentProps, useImperativeHandle } from 'react';
import type { TextInput } from 'react-native';

import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { useTheme } from '@/ui/theme/useTheme';

import { type FormTextInputProps, useFormTextInput } from './useFormTextInput';

type ZelTextInputAdapterProps = ComponentProps<typeof ZelTextInput> & FormTextInputProps;

/** The second generation's text field in a form. */
export function ZelTextInputAdapter({
  disabled,
  error,
  autoFocus,
  navigation,
  ref,
  ...props
}: ZelTextInputAdapterProps) {
  const { colors } = useTheme(props.theme);
  const { input, shown } = useFormTextInput({ disabled, error, autoFocus, navigation });
  useImperativeHandle(ref, () => input.current as TextInput);
  return (
    <ZelTextInput
      {...shown}
      iconColor={disabled ? colors.B04 : colors.B07}
      {...props}
      autoFocus={false}
      ref={input}
    />
  );
}
