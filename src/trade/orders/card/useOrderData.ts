/*
 * Looks up an order type's translated name; a type without one gives undefined.
 */
import { useActTranslations } from '@/localisation/context';
import type { Order } from '@/store/trade-account/slice';

/** What screens call an order. */
export function useOrderData({ orderType }: Pick<Order, 'orderType'>) {
  const labels: Partial<Record<string, string>> =
    useActTranslations().general.order_type_value_text;
  return { label: labels[orderType] };
}
