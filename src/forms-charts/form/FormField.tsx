import { useField } from 'formik';
import type { ComponentType, ReactNode } from 'react';

import { formTestIds as testIds } from '@/ui/testIds';

import { componentsMap } from './componentsMap';

const { radio, text, checkbox, select, btnRadio, zuiSelect, textZUI } = componentsMap;
const inputs = { radio, text, checkbox, select, btnRadio, zuiSelect, textZUI };

interface FormFieldProps {
  name: string;
  component: keyof typeof inputs | ComponentType<never>;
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

/** One field of a Formik form. Forms of a `FormProvider` have `FastField`. */
export function FormField({
  name,
  component,
  enableTouchedOnChange = false,
  validateOnChange,
  onChangeValue,
  considerTouchedForError = true,
  ...settings
}: FormFieldProps) {
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<unknown>(name);
  const write = (next: unknown) => void setValue(next);
  const change = (next: unknown) => {
    if (validateOnChange && !validateOnChange(next)) return;
    // Checked with the new value only: an answer about the old one could come last.
    if (enableTouchedOnChange) void setTouched(true, false);
    write(next);
    onChangeValue?.(next);
  };
  // The record and its input were written for each other.
  const Input = (
    typeof component === 'string' ? inputs[component] : component
  ) as ComponentType<object>;
  return (
    <Input
      {...{
        error: error && (touched || !considerTouchedForError) ? error : '',
        testID: testIds.TEXT_INPUT_BOX,
        value,
        onChange: change,
        onBlur: () => void setTouched(true),
        ...(component === 'radio' && { onValueChange: write }),
        ...(component === 'checkbox' && { onPress: write }),
        ...settings,
      }}
    />
  );
}
