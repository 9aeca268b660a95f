import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import type { Customer } from '@backend/world/customer/customers';

import { type BasketItem, checkShares } from './baskets';

/** From the calmest to the boldest. `themes` is the percent of the growing part that goes into a theme. */
const temperaments = [
  { core: T.CORE_DEFENSIVE, income: T.INCOME_PRESERVE, themes: 0 },
  { core: T.CORE_BALANCED, income: T.INCOME_PRESERVE, themes: 10 },
  { core: T.CORE_GROWTH, income: T.INCOME_ENHANCED, themes: 15 },
  { core: T.GLOBALE100, income: T.INCOME_ENHANCED, themes: 20 },
] as const;

/** The boldest that each answer allows. */
const byRisk = { NO_RISK: 0, LOW: 0, BALANCED: 1, HIGH: 2, VERY_HIGH: 3 } as const;
const byHorizon = {
  LESS_THAN_ONE: 0,
  ONE_TO_THREE: 0,
  THREE_TO_FIVE: 1,
  FIVE_TO_TEN: 2,
  MORE_THAN_TEN: 3,
} as const;

const incomeShares = {
  INCOME_ONLY: 100,
  THREE_FOURTHS_INCOME_ONE_FOURTH_GROWTH: 75,
  HALF_INCOME_HALF_GROWTH: 50,
  ONE_FOURTH_INCOME_THREE_FOURTHS_GROWTH: 25,
  GROWTH_ONLY: 0,
};

/** What follows from the answers to the quiz. The more careful of risk and time horizon decides. */
export function recommended({ assessment }: Customer): BasketItem[] {
  const risk = byRisk[assessment.riskPreference ?? 'BALANCED'];
  const horizon = byHorizon[assessment.investmentTimeHorizon ?? 'FIVE_TO_TEN'];
  const { core, income, themes } = temperaments[risk < horizon ? risk : horizon];
  const paying = incomeShares[assessment.investmentObjectiveBreakdown ?? 'GROWTH_ONLY'];
  const growing = 100 - paying;
  // In steps of five.
  const themed = Math.floor((growing * themes) / 500) * 5;
  const items: BasketItem[] = [
    { type: core, percentage: growing - themed },
    { type: income, percentage: paying },
    { type: T.CUSTOM_USD, theme: T.THEME_DISRUPTIVE_TECHNOLOGY, percentage: themed },
  ];
  return items.filter(({ percentage }) => percentage > 0);
}

/** What customers made of their recommendations, by their ids. */
const changed = part(() => new Map<string, BasketItem[]>());

/** Ids of those who are warned whatever their shares are. */
export const warned = part(() => new Set<string>());

export const changesOf = (world: World, { id }: Customer) => changed(world).get(id);

export function changeRecommendation(world: World, customer: Customer, items: BasketItem[]): void {
  checkShares(customer, items);
  changed(world).set(customer.id, items);
}

export const resetRecommendation = (world: World, { id }: Customer) =>
  void changed(world).delete(id);
