import { useRef } from 'react';

import type { OrderForm, OrderFormValues } from './orderForm';
import type { OrderFormChange } from './OrderFormObserver';

type Proposed = 'quantity' | 'amount' | 'limitPrice' | 'triggerPrice';
type Proposals = Partial<Pick<OrderFormValues, Proposed>>;

/**
 * Each type of order comes with new proposals. They take the place of older ones, never of what the customer has typed:
 * that is what the order may cost.
 */
export function useProposals() {
  const latest = useRef<Proposals>({});
  const typed = useRef(new Set<string>());

  /** Call it with each change of the form. */
  const follow = ({ fieldName, value }: OrderFormChange) => {
    if (value !== latest.current[fieldName as Proposed]) typed.current.add(fieldName);
  };
  const isTyped = (name: Proposed) => typed.current.has(name);

  /** Also in place of what was typed, at the customer's wish. */
  const fillIn = (proposals: Proposals): Proposals => {
    for (const name of Object.keys(proposals)) typed.current.delete(name);
    latest.current = { ...latest.current, ...proposals };
    return proposals;
  };

  /** Answers those that the form is to take. */
  const propose = ({ values }: OrderForm, proposals: Proposals): Proposals =>
    fillIn(
      Object.fromEntries(
        Object.entries(proposals).filter(
          ([name]) => !isTyped(name as Proposed) || !values[name as Proposed],
        ),
      ),
    );

  /** The order as the customer asks for it. What the form has filled in follows the market and the account. */
  const withoutProposals = <Values extends OrderFormValues>(values: Values): Values => ({
    ...values,
    amount: isTyped('amount') ? values.amount : '',
    limitPrice: isTyped('limitPrice') ? values.limitPrice : '',
    triggerPrice: isTyped('triggerPrice') ? values.triggerPrice : '',
  });
  return { follow, isTyped, propose, fillIn, withoutProposals };
}
