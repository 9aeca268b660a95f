import type { MirelItemStatus } from '@/constants/names';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

import type { Customer } from './customers';

const marks = part(() => new Map<string, MirelItemStatus>());

const keyOf = (customer: Customer, kind: string, id: string | number) =>
  [customer.id, kind, id].join(':');

/** How far somebody is with an article or a video. */
export const markOf = (world: World, customer: Customer, kind: string, id: string | number) =>
  marks(world).get(keyOf(customer, kind, id)) ?? 'NOT_STARTED';

/** Who opens something again has read it all the same. */
export function setMark(
  world: World,
  customer: Customer,
  { kind, id, status }: { kind: string; id: string | number; status: MirelItemStatus },
) {
  if (markOf(world, customer, kind, id) !== 'COMPLETED')
    marks(world).set(keyOf(customer, kind, id), status);
}
