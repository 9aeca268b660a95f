import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import type { AnyObjectSchema } from 'yup';

import { FormikEffect } from '@/forms-charts/form/FormikEffect';

import type { OrderForm, OrderFormValues } from './orderForm';

/** One value that changed; `fieldName` tells its type. */
export type OrderFormChange = {
  [Name in keyof OrderFormValues]: {
    fieldName: Name;
    value: OrderFormValues[Name];
    prevValue: OrderFormValues[Name];
    form: OrderForm;
  };
}[keyof OrderFormValues];

interface OrderFormObserverProps {
  schema: AnyObjectSchema;
  onChange?: (change: OrderFormChange) => void;
}

/** Reports changes, and keeps the messages true while values, prices and the buying power move. */
export function OrderFormObserver({ schema, onChange }: OrderFormObserverProps) {
  const { values, validateForm } = useFormikContext<OrderFormValues>();
  // Formik's own check goes by the values of the last render, so of several changes at once it sees only one.
  useEffect(() => void validateForm(values), [values, schema, validateForm]);
  return (
    <FormikEffect<OrderFormValues>
      onChange={({ formik, ...change }) =>
        onChange?.({ ...change, form: formik } as OrderFormChange)
      }
    />
  );
}
