import { type ComponentProps, useImperativeHandle } from 'react';
import type { TextInput } from 'react-native';

import {
  type FormTextInputProps,
  useFormTextInput,
} from '@/forms-charts/form/adapters/useFormTextInput';
import { BaseTextInputV2 } from '@/ui/fields/ZelTextInput';

/** The second generation's text field in a form, its icons in their usual colour. */
export function FormTextInput({
  disabled,
  error,
  autoFocus,
  navigation,
  ref,
  ...props
}: ComponentProps<typeof BaseTextInputV2> & FormTextInputProps) {
  const { input, shown } = useFormTextInput({ disabled, error, autoFocus, navigation });
  useImperativeHandle(ref, () => input.current as TextInput);
  return <BaseTextInputV2 {...shown} {...props} autoFocus={false} ref={input} />;
}
