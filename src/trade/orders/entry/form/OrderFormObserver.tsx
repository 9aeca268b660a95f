import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import type { AnyObjectSchema } from 'yup';

import { useFormContext } from '@/forms-charts/form/FormProvider';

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
  formRef?: Ref<OrderForm>;
}

/** Keeps the messages true while prices and the buying power move, and lends the form to the screen. */
export function OrderFormObserver({ schema, formRef }: OrderFormObserverProps) {
  const form = useFormContext();
  useImperativeHandle(formRef, () => form as unknown as OrderForm);
  const judge = useEffectEvent(() => void form.validateForm(form.values));
  useEffect(() => judge(), [schema]);
  return null;
}
