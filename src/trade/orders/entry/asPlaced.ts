import type { OrderRequest } from '@/store/trade-account/orderThunks';
import type { Order } from '@/store/trade-account/slice';
import { type Numeric, toDecimal } from '@/utils/decimal';

import type { ConfirmedOrderValues } from './form/orderForm';

const isSame = (one: Numeric, other: Numeric) =>
  toDecimal(one)?.toFixed() === toDecimal(other)?.toFixed();

/**
 * The values of the order that stands. Sent again after a lost answer, that is the first one, and the form may have
 * proposed another price or amount since. The estimates are for those.
 */
export function asPlaced(
  values: ConfirmedOrderValues,
  sent: OrderRequest,
  { price, units, value }: Pick<Order, 'price' | 'units' | 'value'>,
): ConfirmedOrderValues {
  const stands = {
    price: price ?? sent.price,
    units: units ?? sent.units,
    value: value ?? sent.value,
  };
  const terms = ['price', 'units', 'value'] as const;
  if (terms.every((term) => !sent[term] || isSame(sent[term], stands[term]))) return values;
  return {
    ...values,
    quantity: String(stands.units ?? ''),
    amount: String(stands.value ?? ''),
    limitPrice: String(stands.price ?? ''),
    triggerPrice: String(stands.price ?? ''),
    estimatedUnits: undefined,
    estimatedTxnValue: undefined,
  };
}
