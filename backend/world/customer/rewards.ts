import Big from 'big.js';

import { COUNTRIES, type Country, CURRENCIES, type Currency } from '@/constants/countries';
import type { Reward } from '@backend/fixtures/promos';
import type { World } from '@backend/world';
import { accountOf, cashPot } from '@backend/world/brokerage/accounts';
import { newNumber } from '@backend/world/core/ids';
import { book, type Cause, type Pot } from '@backend/world/core/ledger';
import { addMovement, latestOf, movementsOf } from '@backend/world/core/movements';
import { portfolioIn } from '@backend/world/funding/transit';
import {
  isGuaranteed,
  isSrs,
  type ManagedPortfolio,
  portfoliosOf,
} from '@backend/world/managed/portfolios';
import { invest, navOf, potOf } from '@backend/world/managed/trading';
import { convert } from '@backend/world/market/forex';

import type { Customer } from './customers';

/** What a dollar of Singapore is in a promotion. */
const dollars: Record<Country, { currency: Currency; rate: number }> = {
  [COUNTRIES.SG]: { currency: CURRENCIES.SGD, rate: 1 },
  [COUNTRIES.HK]: { currency: CURRENCIES.HKD, rate: 6 },
  [COUNTRIES.AU]: { currency: CURRENCIES.AUD, rate: 1 },
};

export function amountsOf({ bonus, least }: Pick<Reward, 'bonus' | 'least'>, region: Country) {
  const { currency, rate } = dollars[region];
  const write = (amount: number) => `${currency} ${(amount * rate).toLocaleString('en')}`;
  return { currency, bonus: bonus * rate, texts: [write(bonus), write(least)] as const };
}

/** Not every region has every product. */
export const isOpenTo = (region: Country, { productType }: Reward) =>
  region !== (productType === 'WEALTH' ? COUNTRIES.AU : COUNTRIES.HK);

/**
 * What the customer has put into some of their pots, neither moved between them nor paid by us. Who has taken out more
 * than they put in, since it grew, owes nothing.
 */
function paidInto(
  world: World,
  owner: string,
  currency: Currency,
  isIn: (pot: Pot) => boolean,
): Big {
  const nothing = new Big(0);
  return movementsOf(world, owner)
    .filter(({ state }) => state === 'completed')
    .filter(({ kind }) => kind === 'deposit' || kind === 'transfer' || kind === 'withdrawal')
    .toSorted((one, other) => latestOf(one) - latestOf(other))
    .reduce((sum, { from, to, amount, currency: paid }) => {
      const sign = Number(isIn(to)) - Number(isIn(from));
      const left = sum.plus(convert(world, amount, paid, currency).times(sign));
      return left.gt(0) ? left : nothing;
    }, nothing);
}

/** Pays a reward once the customer has put in what it asks for. Answers whether it did. */
export function payReward(world: World, customer: Customer, reward: Reward): boolean {
  if (customer.isClosed) return false;
  const { currency, bonus } = amountsOf(reward, customer.region);
  const least = (bonus / reward.bonus) * reward.least;
  const amount = new Big(bonus);
  // Money that is changed on its way loses up to a cent, which must not cost anybody the reward.
  const isEnough = (isIn: (pot: Pot) => boolean) =>
    paidInto(world, customer.id, currency, isIn).round().gte(least);
  const pay = (to: Pot, move: (cause: Cause) => void) => {
    const id = newNumber(world);
    move({ kind: 'reward', id: String(id) });
    // The customer is told of it only once the money has moved.
    const { id: owner } = customer;
    addMovement(world, { id, owner, kind: 'reward', from: 'rewards', to, amount, currency });
    return true;
  };

  if (reward.productType === 'TRADE') {
    if (!customer.brokeragePortfolioId) return false;
    const to = cashPot(accountOf(world, customer));
    if (!isEnough((pot) => pot === to)) return false;
    return pay(to, (cause) =>
      book(world, cause, [{ from: 'rewards', to, unit: currency, amount }]),
    );
  }
  // Nothing can be added to a running term, nor to money of the retirement scheme.
  const isOpen = (one?: ManagedPortfolio) => one !== undefined && !isGuaranteed(one) && !isSrs(one);
  const portfolio = portfoliosOf(world, customer).find(
    (one) => isOpen(one) && navOf(world, one).gt(0),
  );
  // Also what has come through one that is deleted by now.
  if (!portfolio || !isEnough((pot) => isOpen(portfolioIn(world, pot)))) return false;
  return pay(potOf(portfolio), (cause) =>
    invest(world, portfolio, 'rewards', amount, currency, cause),
  );
}
