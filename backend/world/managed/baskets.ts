import type { PortfolioType } from '@/constants/portfolios';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { addPortfolio, checkAdding } from './adding';
import { checkAssessment } from './assessment';
import { findPortfolio } from './portfolios';
import { statusOf } from './status';

export interface BasketItem {
  type: PortfolioType;
  theme?: PortfolioType;
  /** Whole percent. */
  percentage: number;
  /** Out of the basket, but still shown. */
  isDisabled?: boolean;
  portfolioId?: number;
}

/** Several portfolios that are paid for with one transfer. */
export interface Basket {
  id: string;
  owner: string;
  items: (BasketItem & { portfolioId: number })[];
}

const baskets = part((): Basket[] => []);

export const basketOf = (world: World, { id }: Customer) =>
  baskets(world).find(({ owner }) => owner === id);

export function findBasket(world: World, customer: Customer, id: string): Basket {
  const basket = basketOf(world, customer);
  if (basket?.id !== id) throw new Refusal(0, 'We can’t find this basket.');
  return basket;
}

/** A basket holds each type or theme once. */
export const keyOf = ({ type, theme }: BasketItem) => theme ?? type;

export function nameOf(customer: Customer, { type, theme }: BasketItem): string {
  const offered = portfolioNames[customer.region].find(
    (one) => one.type === type && one.theme === theme,
  );
  if (!offered) throw new Refusal(0, 'This portfolio isn’t available in your region.');
  return sayText(customer, [offered.name, offered.chinese]);
}

/** Its portfolio was emptied or deleted. */
export function isDormant(world: World, { portfolioId }: BasketItem): boolean {
  const portfolio = portfolioId === undefined ? undefined : findPortfolio(world, portfolioId);
  if (!portfolio) return false;
  return portfolio.hidden === true || statusOf(world, portfolio) === 'dormant';
}

export const getsMoney = ({ isDisabled, percentage }: BasketItem) => !isDisabled && percentage > 0;

export function checkShares(customer: Customer, items: readonly BasketItem[]): void {
  for (const item of items) nameOf(customer, item);
  if (new Set(items.map(keyOf)).size < items.length)
    throw new Refusal(0, 'A portfolio can be in the basket only once.');
  if (items.some(({ percentage }) => !Number.isInteger(percentage) || percentage < 0))
    throw new Refusal(0, 'Please give each share in whole percent.');
  if (items.filter(getsMoney).reduce((sum, { percentage }) => sum + percentage, 0) !== 100)
    throw new Refusal(0, 'The shares must add up to 100%.');
}

/** Makes the portfolios that aren't there yet. Those that the basket has are kept, so that a repeat makes none. */
function completed(
  world: World,
  customer: Customer,
  items: readonly BasketItem[],
  held: Basket['items'] = [],
): Basket['items'] {
  checkShares(customer, items);
  const kept = (item: BasketItem) =>
    held.find((own) => keyOf(own) === keyOf(item) && !(getsMoney(item) && isDormant(world, own)));
  // All of them are checked before the first is opened.
  for (const item of items.filter(getsMoney)) {
    checkAssessment(world, customer, item);
    if (!kept(item)) checkAdding(world, customer, item);
  }
  return items.flatMap((item) => {
    const own = kept(item);
    if (own) return { ...item, portfolioId: own.portfolioId };
    if (!getsMoney(item)) return [];
    const { type, theme } = item;
    const portfolio = addPortfolio(world, customer, { type, theme, name: nameOf(customer, item) });
    return { ...item, portfolioId: portfolio.id };
  });
}

/** Of portfolios that the customer has already. */
export function addBasket(world: World, customer: Customer, items: Basket['items']): Basket {
  const basket = { id: `basket-${newNumber(world)}`, owner: customer.id, items };
  baskets(world).push(basket);
  return basket;
}

export function createBasket(world: World, customer: Customer, items: BasketItem[]): Basket {
  if (basketOf(world, customer))
    throw new Refusal(0, 'You already have a basket. You can change its shares instead.');
  return addBasket(world, customer, completed(world, customer, items));
}

export function changeBasket(
  world: World,
  customer: Customer,
  basket: Basket,
  items: BasketItem[],
): void {
  basket.items = completed(world, customer, items, basket.items);
}
