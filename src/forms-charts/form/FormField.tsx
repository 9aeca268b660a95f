import type { ComponentType, ReactNode } from 'react';

import { formTestIds as testIds } from '@/ui/testIds';

import { componentsMap } from './componentsMap';
import { useField } from './useField';

interface FormFieldProps {
  name: string;
  component: keyof typeof componentsMap | ComponentType<never>;
  /** A change marks the field as touched, so that its error shows while somebody is typing. */
  enableTouchedOnChange?: boolean;
  /** Refuses a change by answering false. */
  validateOnChange?: (value: unknown) => boolean;
  /** Gets each value that was taken. */
  onChangeValue?: (value: unknown) => void;
  /** False shows errors before the field was left once. */
  considerTouchedForError?: boolean;
  children?: ReactNode;
  /** Goes to the input. */
  [setting: string]: unknown;
}

/** A field that can refuse a change, and is drawn with everything around it. Field tables have `FastField`. */
export function FormField({
  name,
  component,
  enableTouchedOnChange = false,
  validateOnChange,
  onChangeValue,
  considerTouchedForError = true,
  ...settings
}: FormFieldProps) {
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField({ name });
  const change = (next: unknown) => {
    if (validateOnChange && !validateOnChange(next)) return;
    if (enableTouchedOnChange) setTouched(true);
    setValue(next);
    onChangeValue?.(next);
  };
  // The record and its input were written for each other.
  const Input = (
    typeof component === 'string' ? componentsMap[component] : component
  ) as ComponentType<object>;
  return (
    <Input
      {...{
        error: error && (touched || !considerTouchedForError) ? error : '',
        testID: testIds.TEXT_INPUT_BOX,
        value,
        onChange: change,
        onBlur: () => setTouched(true),
        ...(component === 'radio' && { onValueChange: setValue }),
        ...(component === 'checkbox' && { onPress: setValue }),
        ...settings,
      }}
    />
  );
}
