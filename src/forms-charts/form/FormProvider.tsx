import { createContext, type ReactNode, use } from 'react';

import type { FormValues } from './criteria';
import {
  type FormErrors,
  type FormSetters,
  type FormSettings,
  type FormTouched,
  useForm,
} from './useForm';
import { useValueChanges, type ValueChange } from './useValueChanges';

/** A form as its fields see it. */
export interface FormContext extends FormSetters {
  values: FormValues;
  errors: FormErrors;
  touched: FormTouched;
  /** True when no field has an error, but for what the server said about earlier values. */
  isValid?: boolean;
  handleChange: (name: string) => (value: unknown) => void;
  handleTouched: (name: string) => (isTouched: boolean) => void;
  handleError: (name: string) => (message?: string) => void;
  /** Checks these values now, for rules that depend on more than the values. */
  validateForm: (values: FormValues) => Promise<void>;
  resetValue?: (name: string) => void;
}

const nothing = () => {};

const Context = createContext<FormContext>({
  values: {},
  errors: {},
  touched: {},
  handleChange: () => nothing,
  handleTouched: () => nothing,
  handleError: () => nothing,
  setValues: nothing,
  setErrors: nothing,
  setTouched: nothing,
  validateForm: () => new Promise(nothing),
});

/** The form that the component stands in. */
export const useFormContext = () => use(Context);

export interface FormChange extends ValueChange {
  form: FormContext;
}

/** Tells of each value that changed, after the render that shows it. */
function FormEffect({ onChange }: { onChange: (change: FormChange) => void }) {
  const form = useFormContext();
  useValueChanges(form.values, (change) => onChange({ ...change, form }));
  return null;
}
/** @alias */
export const FormikEffect = FormEffect;

interface FormProviderProps<Values extends object> extends FormSettings<Values> {
  /** For values that follow from others: `form.setValues` changes them. */
  onFormValueChange?: (change: FormChange) => void;
  children: (
    form: Pick<
      ReturnType<typeof useForm<Values>>,
      'errors' | 'handleSubmit' | 'isValid' | 'setTouched' | 'setValues' | 'touched' | 'values'
    >,
  ) => ReactNode;
}

/** Holds the state of a form for the fields below it. Draws nothing itself. */
export function FormProvider<Values extends object>({
  onFormValueChange,
  children,
  ...settings
}: FormProviderProps<Values>) {
  const { handleSubmit, ...form } = useForm(settings);
  const { errors, isValid, setTouched, setValues, touched, values } = form;
  return (
    // Fields only know their own names.
    <Context value={form as unknown as FormContext}>
      {onFormValueChange && <FormEffect onChange={onFormValueChange} />}
      {children({ errors, handleSubmit, isValid, setTouched, setValues, touched, values })}
    </Context>
  );
}
