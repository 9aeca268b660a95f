import { useDelay } from '@/ui/hooks/useDelay';

import type { OrderForm } from './orderForm';

/** A new type of order clears all marks once it is drawn. */
const TOUCH_DELAY = 100;

/** Lets the message show for a quantity that the screen has just filled in. */
export function useTouchQuantity() {
  const after = useDelay();
  return (form: OrderForm) => after(TOUCH_DELAY, () => form.setTouched({ quantity: true }));
}
