import { useLayoutEffect, useRef, useState } from 'react';
import { type AnyObjectSchema, ValidationError } from 'yup';

import type { FormValues } from './criteria';

/** By field name. A name without a message has no error. */
export type FormErrors = Readonly<Record<string, string | undefined>>;
export type FormTouched = Readonly<Record<string, boolean | undefined>>;

/** What the screen may do with its form while it submits. */
export interface FormSetters<Values extends object = FormValues> {
  /** Changes that were long in coming leave alone what has been entered `since` the form held these values. */
  setValues: (changes: Partial<Values>, since?: Values) => void;
  /** For what the server says about single fields. */
  setErrors: (changes: FormErrors) => void;
  setTouched: (changes: FormTouched) => void;
}

export interface FormSettings<Values extends object> {
  initialValues: Values;
  /** An object rule with a rule for each field. */
  validations?: AnyObjectSchema;
  validateOnMount?: boolean;
  /** Checks the field that changes. */
  validateOnChange?: boolean;
  /** Checks all fields with each change, for rules that look at several. */
  validateWholeFormOnChange?: boolean;
  /** Whether all fields begin as touched, or which of them do. */
  initialTouched?: boolean | FormTouched;
  /** New initial values replace those of the form. */
  enableReinitialize?: boolean;
  /** False leaves it to the screen whether the values may be submitted. */
  defaultValidation?: boolean;
  /** Runs with values that fit the rules. */
  onSubmit?: (values: Values, form: FormSetters<Values>) => unknown;
}

interface FormState<Values> {
  values: Values;
  touched: FormTouched;
  /** What the rules found. */
  found: FormErrors;
  /** What the screen set. Stays until its field changes or the form is submitted again. */
  told: FormErrors;
  /** The values that it was said about. */
  refused?: Values;
}

/** The message of the first rule that each field breaks. */
function validate(rules: AnyObjectSchema | undefined, values: object): FormErrors {
  // The services write null where nothing is; to most rules that is a value of the wrong type.
  const present = Object.entries(values).filter(([, value]) => value !== null);
  try {
    rules?.validateSync(Object.fromEntries(present), {
      abortEarly: false,
      disableStackTrace: true,
    });
    return {};
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error;
    const errors: Record<string, string> = {};
    for (const { path = '', message } of error.inner) errors[nameOf(path)] ??= message;
    return errors;
  }
}

/** Names with points come in brackets. Of a field that holds a record, any part may be wrong. */
const nameOf = (path: string) => /^\["(.*?)"\]/.exec(path)?.[1] ?? path.split(/[.[]/)[0] ?? '';

const isSame = (one: object, other: object) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

const without = (errors: FormErrors, names: object): FormErrors =>
  Object.fromEntries(Object.entries(errors).filter(([name]) => !(name in names)));

/** The state of one form. */
export function useForm<Values extends object>({
  initialValues,
  validations,
  validateOnMount = false,
  validateOnChange = false,
  validateWholeFormOnChange = false,
  initialTouched = false,
  enableReinitialize = false,
  defaultValidation = true,
  onSubmit,
}: FormSettings<Values>) {
  const start = (values: Values) => ({
    values,
    found: validateOnMount ? validate(validations, values) : {},
    told: {},
  });
  const [state, setState] = useState<FormState<Values>>(() => ({
    ...start(initialValues),
    touched:
      typeof initialTouched === 'object'
        ? initialTouched
        : Object.fromEntries(Object.keys(initialValues).map((name) => [name, initialTouched])),
  }));
  // Several changes can come before the next render, each on top of the last.
  const latest = useRef(state);
  function update(changes: Partial<FormState<Values>>) {
    latest.current = { ...latest.current, ...changes };
    setState(latest.current);
  }

  const lastInitialValues = useRef(initialValues);
  useLayoutEffect(() => {
    if (!enableReinitialize || isSame(lastInitialValues.current, initialValues)) return;
    lastInitialValues.current = initialValues;
    update(start(initialValues));
  });

  function setValues(wanted: Partial<Values>, since?: Values) {
    const { values: before, found, told } = latest.current;
    const changes = { ...wanted };
    for (const name of Object.keys(changes) as (keyof Values)[])
      if (since && since[name] !== before[name]) delete changes[name];
    const values = { ...before, ...changes };
    const wrong = validate(validations, values);
    // A message goes once its field is right, whichever change did that.
    const isShown = (name: string) => found[name] || (validateOnChange && name in changes);
    update({
      values,
      found: validateWholeFormOnChange
        ? wrong
        : Object.fromEntries(Object.entries(wrong).filter(([name]) => isShown(name))),
      told: without(told, changes),
    });
  }
  const setErrors = (changes: FormErrors) =>
    update({ told: { ...latest.current.told, ...changes }, refused: latest.current.values });
  const setTouched = (changes: FormTouched) =>
    update({ touched: { ...latest.current.touched, ...changes } });

  /** Takes no arguments, so that it can be a press handler. Answers what `onSubmit` does. */
  function handleSubmit(): unknown {
    const { values, touched } = latest.current;
    if (defaultValidation) {
      const found = validate(validations, values);
      const names = Object.keys(found);
      update({
        found,
        told: {},
        touched: { ...touched, ...Object.fromEntries(names.map((name) => [name, true])) },
      });
      if (names.length > 0) return undefined;
    }
    return onSubmit?.(values, { setValues, setErrors, setTouched });
  }

  const errors: FormErrors = { ...state.found, ...state.told };
  // The server may have meant another field: any change is worth another try.
  const blocking = state.refused === state.values ? errors : state.found;
  return {
    values: state.values,
    errors,
    touched: state.touched,
    isValid: Object.values(blocking).every((message) => !message),
    handleChange: (name: string) => (value: unknown) =>
      setValues({ [name]: value } as Partial<Values>),
    handleTouched: (name: string) => (isTouched: boolean) => setTouched({ [name]: isTouched }),
    handleError: (name: string) => (message?: string) => setErrors({ [name]: message }),
    handleSubmit,
    setValues,
    setErrors,
    setTouched,
    validateForm: async (values: Values) => update({ found: validate(validations, values) }),
    /** Puts a field back to what it began with. */
    resetValue: (name: keyof Values) =>
      setValues({ [name]: lastInitialValues.current[name] } as Partial<Values>),
  };
}
