import type { ExchangeEnum } from '@/constants/trade';
import { type Basket, baskets } from '@backend/fixtures/baskets';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';

import { assetOf } from './assets';
import type { Order } from './orders';

/** A basket that a customer has put together. */
export interface Bundle extends Basket {
  identifier: string;
}

const bundles = part(() => ({ last: 0, byAccount: new Map<string, Bundle[]>() }));

const bundlesOf = (world: World, account: string): readonly Bundle[] =>
  bundles(world).byAccount.get(account) ?? [];

function checkBundle({ name, exchange, composition }: Basket): void {
  const sum = Object.values(composition).reduce((total, share) => total + share, 0);
  if (!name.trim()) throw new Refusal(0, 'Please name your bundle.');
  if (Math.abs(sum - 100) > 0.01) throw new Refusal(0, 'The shares must add up to 100%.');
  for (const ticker of Object.keys(composition)) assetOf(`${ticker}:${exchange}`);
}

export function addBundle(world: World, account: string, draft: Basket): Bundle {
  checkBundle(draft);
  const all = bundles(world);
  const bundle = { ...draft, identifier: `bundle-${account}-${(all.last += 1)}` };
  all.byAccount.set(account, [...bundlesOf(world, account), bundle]);
  return bundle;
}

export function findBundle(world: World, account: string, identifier: string): Bundle {
  const bundle = bundlesOf(world, account).find((one) => one.identifier === identifier);
  if (!bundle) throw new Refusal(0, 'We can’t find this bundle.');
  return bundle;
}

export function changeBundle(bundle: Bundle, draft: Basket): void {
  checkBundle(draft);
  Object.assign(bundle, draft);
}

export const removeBundle = (world: World, account: string, { identifier }: Bundle) =>
  void bundles(world).byAccount.set(
    account,
    bundlesOf(world, account).filter((one) => one.identifier !== identifier),
  );

/** As an order names what it is made of. */
export const partsOf = (exchange: ExchangeEnum, composition: Record<string, number>) =>
  Object.entries(composition).map(([ticker, percentage]) => ({
    asset: assetOf(`${ticker}:${exchange}`).id,
    percentage,
  }));

/** A ready-made basket or one of the customer's own, to be bought. */
export function basketOrder(
  world: World,
  account: string,
  identifier: string,
): Pick<Order, 'parts' | 'basket'> {
  const { name, exchange, composition } =
    baskets[identifier] ?? findBundle(world, account, identifier);
  return { parts: partsOf(exchange, composition), basket: { identifier, name } };
}
