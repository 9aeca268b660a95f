import type { RecommendedBasket } from '@/wealth/catalogue/store/records';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { tierOf } from '@backend/world/customer/tier';

import type { BasketItem } from './baskets';
import { lookThrough, type Mix } from './catalogue/holdings';
import { pastReturns, priceOfType } from './catalogue/returns';
import { figuresOf } from './portfolios';

const PRINCIPAL = 10_000;
const YEARS = 10;
/** What a savings account brings in a year, in percent. */
const SAVINGS_RETURN = 0.5;

/** By how many percent it has grown in those years, as the catalogue tells it. */
function gainOf(world: World, customer: Customer, { type, theme }: BasketItem): number {
  const price = priceOfType(world, theme ?? type, tierOf(world, customer));
  const returns = pastReturns(world, customer, price);
  return Number(returns['cumulative return']?.find(({ period }) => period === YEARS)?.returns);
}

/** What money that was divided like this years ago would be worth, beside a savings account. */
export function basketFigures(
  world: World,
  customer: Customer,
  items: readonly BasketItem[],
): RecommendedBasket['data'] {
  const members = items.filter(({ isDisabled, percentage }) => !isDisabled && percentage > 0);
  // A dormant portfolio leaves a gap in the hundred.
  const whole = members.reduce((sum, { percentage }) => sum + percentage, 0);
  const mix: Mix = {};
  let growth = 1;
  for (const item of members) {
    const weight = item.percentage / whole;
    growth += (weight * gainOf(world, customer, item)) / 100;
    for (const [symbol, share] of Object.entries(figuresOf(item).mix))
      mix[symbol] = (mix[symbol] ?? 0) + weight * share;
  }
  const nav = Math.round(PRINCIPAL * growth);
  return {
    topFiveCountriesData: lookThrough(customer, mix)
      .countriesData.filter(({ code }) => code !== 'other')
      .slice(0, 5)
      .map(({ code }) => ({ code })),
    returns: Number(((growth ** (1 / YEARS) - 1) * 100).toFixed(2)),
    principalAmount: PRINCIPAL,
    nav,
    annualizedReturn: nav - PRINCIPAL,
    traditionReturn: Math.round(PRINCIPAL * (1 + SAVINGS_RETURN / 100) ** YEARS),
    traditionReturnPercentage: SAVINGS_RETURN,
  };
}
