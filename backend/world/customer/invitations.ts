import { ProductEnum } from '@/constants/products';
import type { World } from '@backend/world';
import { random } from '@backend/world/core/random';

import { type Customer, customers } from './customers';

/** Those that friends can be invited to. */
export const invitingProducts = [ProductEnum.WEALTH, ProductEnum.ACTIVE_TRADING] as const;

const LENGTH = 4;

/** Each customer has one for each product. */
export const inviteCode = (
  { seed }: World,
  { id }: Customer,
  product: (typeof invitingProducts)[number],
) =>
  Math.floor(random(seed, id, product) * 36 ** LENGTH)
    .toString(36)
    .toUpperCase()
    .padStart(LENGTH, '0');

export const findInviter = (world: World, code: string) =>
  customers(world).find((customer) =>
    invitingProducts.some((product) => inviteCode(world, customer, product) === code),
  );
