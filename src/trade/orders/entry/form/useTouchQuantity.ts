import { useEffect, useRef } from 'react';

import type { OrderForm } from './orderForm';

/** Until the new quantity has been judged. */
const TOUCH_DELAY = 100;

/** Lets the message show for a quantity that the screen has just filled in. */
export function useTouchQuantity() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (form: OrderForm) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => void form.setFieldTouched('quantity', true, false),
      TOUCH_DELAY,
    );
  };
}
