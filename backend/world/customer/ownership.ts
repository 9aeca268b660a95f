import type { World } from '@backend/world';
import { mustHold } from '@backend/world/core/check';

import { type Customer, customers } from './customers';

type Ids = (world: World, customer: Customer) => Iterable<string | number | undefined>;

const kinds: Ids[] = [(_world, { id, brokeragePortfolioId }) => [id, brokeragePortfolioId]];

/** Says which ids of one kind a customer may name in a request, such as those of portfolios. */
export const owned = (ids: Ids) => void kinds.push(ids);

/** Ids come as text in a path and as numbers in a body. */
export const owns = (world: World, customer: Customer, id: unknown) =>
  (typeof id === 'string' || typeof id === 'number') &&
  kinds.some((ids) => [...ids(world, customer)].some((own) => String(own) === String(id)));

mustHold((world) => {
  const owners = new Map<string, string>();
  const problems: string[] = [];
  for (const customer of customers(world))
    for (const id of new Set(kinds.flatMap((ids) => [...ids(world, customer)])))
      if (id !== undefined) {
        const other = owners.get(String(id));
        if (other) problems.push(`${id} belongs to ${other} and to ${customer.id}`);
        owners.set(String(id), customer.id);
      }
  return problems;
});
