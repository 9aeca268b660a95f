import Big from 'big.js';

import { REGIONS } from '@/constants/regions';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { openEstate } from '@backend/world/customer/estate';
import { createPlan, createSummary } from '@backend/world/funding/plans';
import { send } from '@backend/world/funding/transit';
import { basketOf, createBasket } from '@backend/world/managed/baskets';
import { portfoliosOf } from '@backend/world/managed/portfolios';
import { recommended, warned } from '@backend/world/managed/recommendation';

import type { Situation } from '.';

const AMOUNT = 1000;

/** The transfer stays in that state. */
const transferIn =
  (status: 'IDENTIFIED' | 'RECEIVED'): Situation =>
  (world, customer) => {
    openEstate(world, customer);
    const allocation = portfoliosOf(world, customer)
      .slice(0, 1)
      .map(({ id }) => ({ portfolioId: id, amount: AMOUNT }));
    const [currency] = REGIONS[customer.region].currencies;
    const plan = createPlan(world, customer, { currency, totalAmount: AMOUNT, allocation });
    createSummary(world, plan).status = status;
  };

/** Pays into the basket's last portfolio and takes everything out again. */
function emptyLastEntry(world: World, customer: Customer): void {
  openEstate(world, customer);
  const { items } =
    basketOf(world, customer) ?? createBasket(world, customer, recommended(customer));
  const money = { owner: customer.id, amount: new Big(AMOUNT), currency: 'USD' } as const;
  const atOnce = [['completed', 0]] as const;
  for (const { portfolioId } of items.slice(-1)) {
    const pot = `portfolio:${portfolioId}` as const;
    send(world, { ...money, kind: 'deposit', from: 'outside', to: pot }, atOnce);
    send(world, { ...money, kind: 'withdrawal', from: pot, to: 'outside', isWhole: true }, atOnce);
  }
}

export const basket = {
  'allocation warning': (world, { id }) => void warned(world).add(id),
  'basket with a dormant entry': emptyLastEntry,
  'transfer under way, identified': transferIn('IDENTIFIED'),
  'transfer under way, received': transferIn('RECEIVED'),
} satisfies Record<string, Situation>;
