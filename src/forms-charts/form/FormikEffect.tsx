/*
 * Passes each change in the values of the surrounding Formik form to a callback, with the form's
 * context added to it, and draws nothing itself.
 */
import { type FormikContextType, useFormikContext } from 'formik';

import { useValueChanges, type ValueChange } from './useValueChanges';

export interface FormikChange<Values> extends ValueChange {
  formik: FormikContextType<Values>;
}

/** `FormEffect` for a Formik form. */
export function FormikEffect<Values extends object>({
  onChange,
}: {
  onChange: (change: FormikChange<Values>) => void;
}) {
  const formik = useFormikContext<Values>();
  useValueChanges(formik.values, (change) => onChange({ ...change, formik }));
  return null;
}
