import Big from 'big.js';

import type { PortfolioType } from '@/constants/portfolios';
import type { PortfolioBasket } from '@/store/portfolio/records';
import type { RecommendedAllocation, RecommendedPortfolio } from '@/wealth/catalogue/store/records';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import type { World } from '@backend/world';
import { toCents } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { planIncome } from './income';
import { addPortfolio, figuresOf, findPortfolio } from './portfolios';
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

const baskets = part(() => ({ last: 0, all: [] as Basket[] }));

export const basketOf = (world: World, { id }: Customer) =>
  baskets(world).all.findLast(({ owner }) => owner === id);

export function findBasket(world: World, customer: Customer, id: string): Basket {
  const basket = baskets(world).all.find((one) => one.id === id && one.owner === customer.id);
  if (!basket) throw new Refusal(0, 'We can’t find this basket.');
  return basket;
}

/** Makes the portfolios that aren't there yet. */
function completed(world: World, customer: Customer, items: BasketItem[]): Basket['items'] {
  const sum = items
    .filter(({ isDisabled }) => !isDisabled)
    .reduce((total, { percentage }) => total + percentage, 0);
  if (sum !== 100) throw new Refusal(0, 'The shares must add up to 100%.');
  return items.map((item) => {
    const { type, theme, portfolioId } = item;
    if (portfolioId !== undefined && findPortfolio(world, portfolioId)?.owner === customer.id)
      return { ...item, portfolioId };
    const portfolio = addPortfolio(world, customer, { type, theme, name: titleOf(customer, item) });
    planIncome(world, portfolio);
    return { ...item, portfolioId: portfolio.id };
  });
}

const titleOf = ({ region }: Customer, { type, theme }: BasketItem) =>
  portfolioNames[region].find((one) => one.type === type && one.theme === theme)?.name ?? type;

export function createBasket(world: World, customer: Customer, items: BasketItem[]): Basket {
  const id = `basket-${(baskets(world).last += 1)}`;
  const basket = { id, owner: customer.id, items: completed(world, customer, items) };
  baskets(world).all.push(basket);
  return basket;
}

export function changeBasket(
  world: World,
  customer: Customer,
  basket: Basket,
  items: BasketItem[],
): void {
  basket.items = completed(world, customer, items);
}

interface Items {
  items: readonly BasketItem[];
}

/** Its portfolios by the role that they play. */
export function allocationsOf(world: World, customer: Customer, { items }: Items) {
  const portfolios = items.map((item): RecommendedPortfolio & { isCore: boolean } => {
    const portfolio =
      item.portfolioId === undefined ? undefined : findPortfolio(world, item.portfolioId);
    const title = titleOf(customer, item);
    return {
      portfolioType: item.type,
      theme: item.theme ?? null,
      title,
      description: title,
      allocationPercentage: item.percentage,
      isDisabled: item.isDisabled ?? false,
      isDormant: portfolio !== undefined && statusOf(world, portfolio) === 'dormant',
      portfolioId: item.portfolioId,
      isCore: figuresOf(item).category === 'CORE',
    };
  });
  const role = (name: string, color: string, isCore: boolean): RecommendedAllocation[] => {
    const members = portfolios.filter((one) => one.isCore === isCore);
    return members.length > 0
      ? [{ role: name, color, portfolios: members.map(({ isCore: _, ...one }) => one) }]
      : [];
  };
  return [...role('Core', '#2352D1', true), ...role('Satellite', '#B8873D', false)];
}

const PRINCIPAL = 10_000;
const YEARS = 10;
/** What a savings account brings in a year, in percent. */
const SAVINGS_RETURN = 0.5;

/** What is expected of the whole, compared with a savings account. */
export function fundamentals({ items }: Items): PortfolioBasket['data'] {
  const yearly = items
    .filter(({ isDisabled }) => !isDisabled)
    .reduce((sum, item) => sum + (item.percentage / 100) * figuresOf(item).growth, 0);
  const after = (rate: number) => toCents(new Big(PRINCIPAL * (1 + rate / 100) ** YEARS));
  const nav = after(yearly);
  return {
    topFiveCountriesData: ['us', 'jp', 'gb', 'cn', 'sg'].map((code) => ({ code })),
    returns: nav.minus(PRINCIPAL).toNumber(),
    principalAmount: PRINCIPAL,
    nav: nav.toNumber(),
    annualizedReturn: Number(yearly.toFixed(2)),
    traditionReturn: after(SAVINGS_RETURN).minus(PRINCIPAL).toNumber(),
    traditionReturnPercentage: SAVINGS_RETURN,
  };
}

export function basketRecord(world: World, customer: Customer, basket: Basket): PortfolioBasket {
  const allocations = allocationsOf(world, customer, basket);
  const data = fundamentals(basket);
  return {
    id: basket.id,
    referenceCode: `OVB${basket.id.replace(/\D/g, '').padStart(6, '0')}`,
    allocations,
    data,
    portfolioDisplayDetails: allocations,
    portfolioBasketFundamentalData: data,
  };
}
