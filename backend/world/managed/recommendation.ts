import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { RecommendedBasket } from '@/wealth/catalogue/store/records';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { allocationsOf, type BasketItem, fundamentals } from './baskets';

/** What suits each answer to how much may be lost. */
const cores = {
  NO_RISK: T.CORE_DEFENSIVE,
  LOW: T.CORE_DEFENSIVE,
  BALANCED: T.CORE_BALANCED,
  HIGH: T.CORE_GROWTH,
  VERY_HIGH: T.GLOBALE100,
};

const recommended = ({ assessment }: Customer): BasketItem[] => [
  { type: cores[assessment.riskPreference ?? 'BALANCED'], percentage: 70 },
  { type: T.INCOME_PRESERVE, percentage: 20 },
  { type: T.CUSTOM_USD, theme: T.THEME_DISRUPTIVE_TECHNOLOGY, percentage: 10 },
];

/** What customers made of their recommendations, by their ids. */
const changed = part(() => new Map<string, BasketItem[]>());

/** From here on a single portfolio outweighs the rest. */
const MUCH = 90;

export function recommendationFor(world: World, customer: Customer): RecommendedBasket {
  const items = changed(world).get(customer.id) ?? recommended(customer);
  const allocations = allocationsOf(world, customer, { items });
  const isOneSided = items.some(({ isDisabled, percentage }) => !isDisabled && percentage > MUCH);
  return {
    allocations,
    data: fundamentals({ items }),
    themesData: Object.fromEntries(
      allocations.flatMap(({ portfolios, ...role }) =>
        portfolios.flatMap(({ theme, title, description }) =>
          theme ? [[theme, { ...role, title, description }]] : [],
        ),
      ),
    ),
    recommendedAllocationsWithAddedSatellitePortfolio: allocationsOf(world, customer, {
      items: recommended(customer),
    }),
    ...(isOneSided && {
      allocationUpdateWarningMessage: say(
        customer,
        'Most of your money would be in one portfolio.',
        '你的大部分資金將集中於一個投資組合。',
      ),
    }),
    isAnyTransferSummariesInIdentifiedState: false,
    isAnyTransferSummariesInReceivedState: false,
  };
}

/** Without items it is again what was recommended. */
export function changeRecommendation(world: World, { id }: Customer, items?: BasketItem[]): void {
  if (!items) {
    changed(world).delete(id);
    return;
  }
  const sum = items.reduce(
    (total, { isDisabled, percentage }) => total + (isDisabled ? 0 : percentage),
    0,
  );
  if (sum !== 100) throw new Refusal(0, 'The shares must add up to 100%.');
  changed(world).set(id, items);
}
