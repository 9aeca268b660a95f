/*
 * Keeps the baskets that customers put together, per account, and checks each draft before it is
 * stored. Orders refer to a basket by identifier and carry their own copy of its parts and name,
 * made by basketOrder. That is why a change to a bundle has to be written into its recurring buys,
 * and why its removal ends them. Lookups by identifier try the ready-made baskets first, then the
 * account's own bundles.
 */
import { ExchangeEnum } from '@/constants/trade';
import { type Basket, baskets } from '@backend/fixtures/baskets';
import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { has } from '@backend/world/market/securities';

import { assetOf } from './assets';
import type { Order } from './orders';
import { recurringOf, removeRecurring } from './recurring';

/** A basket that a customer has put together. */
export interface Bundle extends Basket {
  identifier: string;
}

/**
 * Keyed by account. Adding and removing put a new array in place of the old one, so a list that
 * was read earlier stays as it was.
 */
const bundles = part(() => new Map<string, Bundle[]>());

export const bundlesOf = (world: World, account: string): readonly Bundle[] =>
  bundles(world).get(account) ?? [];

const FEWEST_STOCKS = 3;
export const MOST_STOCKS = 10;
/** Percent */
const SMALLEST_SHARE = 1;

/** Else a part of the amount would buy nothing, or more would be spent. */
export function checkWhole(composition: Record<string, number>): void {
  const sum = Object.values(composition).reduce((total, share) => total + share, 0);
  // The tolerance is for shares that don't add up exactly as floating-point numbers. Three shares
  // of 33.3334 make 100.0002 and pass, while three of 33.33 make 99.99 and are refused.
  if (Math.abs(sum - 100) > 0.001) throw new Refusal(0, 'The shares must add up to 100%.');
}

/**
 * The first broken rule is the one reported. The exchange is checked before the loop looks up
 * assets with it, and the shares are summed only once each of them is known to be large enough.
 */
function checkBundle({ name, exchange, composition }: Basket): void {
  const shares = Object.values(composition);
  if (!name.trim()) throw new Refusal(0, 'Please name your basket.');
  if (exchange !== ExchangeEnum.US) throw new Refusal(0, 'A basket is made of US stocks.');
  if (shares.length < FEWEST_STOCKS || shares.length > MOST_STOCKS)
    throw new Refusal(0, `A basket has ${FEWEST_STOCKS} to ${MOST_STOCKS} stocks.`);
  // This also rules out zero and negative shares, which could otherwise be balanced by others in
  // the sum.
  if (shares.some((share) => share < SMALLEST_SHARE))
    throw new Refusal(0, `Each stock needs a share of at least ${SMALLEST_SHARE}%.`);
  checkWhole(composition);
  for (const ticker of Object.keys(composition)) {
    const asset = assetOf(`${ticker}:${exchange}`);
    if (asset.lot >= 1) throw new Refusal(0, `${asset.name} can’t be bought in fractions.`);
  }
}

/**
 * Stands apart from checkBundle, which knows nothing of the customer. Only stocks marked REVIEW
 * need the review, so a basket without any passes for everyone.
 */
export function checkAccountReview({ isCarPassed }: Customer, basket: Basket): void {
  if (isCarPassed) return;
  for (const ticker of Object.keys(basket.composition)) {
    const { name, security } = assetOf(`${ticker}:${basket.exchange}`);
    if (has(security, 'REVIEW'))
      throw new Refusal(0, `Please pass the customer account review before you add ${name}.`);
  }
}

/**
 * The check comes first, so a refused draft neither uses up a number nor leaves anything behind.
 */
export function addBundle(world: World, account: string, draft: Basket): Bundle {
  checkBundle(draft);
  const bundle = { ...draft, identifier: `bundle-${newNumber(world)}` };
  bundles(world).set(account, [...bundlesOf(world, account), bundle]);
  return bundle;
}

/**
 * Searches this account's bundles only: the identifier of another account's bundle is refused like
 * an unknown one.
 */
export function findBundle(world: World, account: string, identifier: string): Bundle {
  const bundle = bundlesOf(world, account).find((one) => one.identifier === identifier);
  if (!bundle) throw new Refusal(0, 'We can’t find this basket.');
  return bundle;
}

/** A ready-made basket, or one of the customer's own. */
export const findBasket = (world: World, account: string, identifier: string): Basket =>
  (Object.hasOwn(baskets, identifier) && baskets[identifier]) ||
  findBundle(world, account, identifier);

const recurringBuysOf = (world: World, account: string, { identifier }: Bundle) =>
  recurringOf(world, account).filter(({ basket }) => basket?.identifier === identifier);

/** Its recurring buys follow; orders that were placed already don't. */
export function changeBundle(world: World, account: string, bundle: Bundle, draft: Basket): void {
  checkBundle(draft);
  // The stored object is changed in place and keeps its identifier, by which the recurring buys
  // are found. This must precede the loop, because basketOrder reads the bundle back from the
  // store.
  Object.assign(bundle, draft);
  for (const order of recurringBuysOf(world, account, bundle))
    Object.assign(order, basketOrder(world, account, bundle.identifier));
}

/** Its recurring buys end with it. */
export function removeBundle(world: World, account: string, bundle: Bundle): void {
  // The filter below compares objects, not identifiers, so the bundle passed in must be the stored
  // one, as findBundle returns it.
  for (const order of recurringBuysOf(world, account, bundle)) removeRecurring(world, order);
  bundles(world).set(
    account,
    bundlesOf(world, account).filter((one) => one !== bundle),
  );
}

/** As an order names what it is made of. */
export const partsOf = (exchange: ExchangeEnum, composition: Record<string, number>) =>
  Object.entries(composition).map(([ticker, percentage]) => ({
    asset: assetOf(`${ticker}:${exchange}`).id,
    percentage,
  }));

/**
 * Returns just the parts and the basket's name and identifier, so assigning the result to a
 * recurring buy leaves its other fields alone.
 */
export function basketOrder(
  world: World,
  account: string,
  identifier: string,
): Pick<Order, 'parts' | 'basket'> {
  const { name, exchange, composition } = findBasket(world, account, identifier);
  return { parts: partsOf(exchange, composition), basket: { identifier, name } };
}
