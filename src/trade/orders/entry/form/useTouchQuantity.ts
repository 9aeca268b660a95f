import { useDelay } from '@/ui/hooks/useDelay';

import type { OrderForm } from './orderForm';

/** Until the new quantity has been judged. */
const TOUCH_DELAY = 100;

/** Lets the message show for a quantity that the screen has just filled in. */
export function useTouchQuantity() {
  const after = useDelay();
  return (form: OrderForm) =>
    after(TOUCH_DELAY, () => void form.setFieldTouched('quantity', true, false));
}
