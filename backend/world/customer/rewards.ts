import Big from 'big.js';

import { COUNTRIES, type Country, CURRENCIES, type Currency } from '@/constants/countries';
import type { Reward } from '@backend/fixtures/promos';
import type { World } from '@backend/world';
import { accountOf, cashPot } from '@backend/world/brokerage/accounts';
import { newNumber } from '@backend/world/core/ids';
import { book, type Cause, type Pot } from '@backend/world/core/ledger';
import { total } from '@backend/world/core/money';
import { addMovement, movementsOf } from '@backend/world/core/movements';
import { standing } from '@backend/world/managed/past';
import { currencyOf, isGuaranteed, isSrs, portfoliosOf } from '@backend/world/managed/portfolios';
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

/** Pays a reward once the customer has put in what it asks for. Answers whether it did. */
export function payReward(world: World, customer: Customer, reward: Reward): boolean {
  if (customer.isClosed) return false;
  const { currency, bonus } = amountsOf(reward, customer.region);
  const least = (bonus / reward.bonus) * reward.least;
  const amount = new Big(bonus);
  // Money that is changed on its way loses up to a cent, which must not cost anybody the reward.
  // And who has taken out more than they put in, since it grew, owes nothing.
  const isEnough = (paidIn: readonly Big[]) =>
    total(paidIn.filter((one) => one.gt(0)))
      .round()
      .gte(least);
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
    // What the account has earned or exchanged isn't new money.
    const funded = movementsOf(world, customer.id).filter(
      ({ to: target, state, kind }) =>
        target === to && state === 'completed' && (kind === 'deposit' || kind === 'transfer'),
    );
    const paidIn = funded.map((one) => convert(world, one.amount, one.currency, currency));
    if (!isEnough(paidIn)) return false;
    return pay(to, (cause) =>
      book(world, cause, [{ from: 'rewards', to, unit: currency, amount }]),
    );
  }
  // Nothing can be added to a running term, nor to money of the retirement scheme.
  const portfolios = portfoliosOf(world, customer).filter(
    (one) => !isGuaranteed(one) && !isSrs(one) && navOf(world, one).gt(0),
  );
  const [portfolio] = portfolios;
  const paidIn = portfolios.map((one) => {
    const now = standing(world, one);
    return convert(world, now?.invested.minus(now.rewards) ?? 0, currencyOf(one), currency);
  });
  if (!portfolio || !isEnough(paidIn)) return false;
  return pay(potOf(portfolio), (cause) =>
    invest(world, portfolio, 'rewards', amount, currency, cause),
  );
}
