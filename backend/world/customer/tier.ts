import { TierEnum } from '@/constants/account';
import { COUNTRIES, CURRENCIES, type Currency } from '@/constants/countries';
import { TIER_MINIMUMS } from '@/constants/fees';
import type { World } from '@backend/world';
import { accountOf } from '@backend/world/brokerage/accounts';
import { worthOf } from '@backend/world/brokerage/worth';
import { total } from '@backend/world/core/money';
import { arrivingIn } from '@backend/world/funding/arrivals';
import { accountCurrency, currencyOf, portfoliosOf } from '@backend/world/managed/portfolios';
import { navOf } from '@backend/world/managed/trading';
import { convert } from '@backend/world/market/forex';

import type { Customer } from './customers';

/** Everything that they have with us. */
const assetsOf = (world: World, customer: Customer, currency: Currency) =>
  total([
    ...portfoliosOf(world, customer).map((portfolio) =>
      convert(world, navOf(world, portfolio), currencyOf(portfolio), currency),
    ),
    customer.brokeragePortfolioId ? worthOf(world, accountOf(world, customer), currency).total : 0,
    arrivingIn(world, customer.id, currency),
  ]);

/**
 * Their account alone shows that they qualify as an accredited investor: they need only ask. Singapore wants more than
 * a million in financial assets, Hong Kong a portfolio of eight million or more, each in its own dollars.
 */
export const isPreQualified = (world: World, customer: Customer) =>
  customer.region === COUNTRIES.HK
    ? assetsOf(world, customer, CURRENCIES.HKD).gte(8_000_000)
    : assetsOf(world, customer, CURRENCIES.SGD).gt(1_000_000);

/** It goes by everything that they have, unless they were given one. */
export function tierOf(world: World, customer: Customer): TierEnum {
  if (customer.givenTier) return customer.givenTier;
  const currency = accountCurrency(customer);
  const worth = assetsOf(world, customer, currency);
  const reached = TIER_MINIMUMS.findLast((tier) =>
    worth.gte(currency === CURRENCIES.HKD ? tier.HKD : tier.SGD),
  );
  return reached?.tier ?? TierEnum.BLUE;
}
