import { TierEnum } from '@/constants/account';
import { CURRENCIES, type Currency } from '@/constants/countries';
import { TIER_MINIMUMS } from '@/constants/fees';
import type { World } from '@backend/world';
import { accountOf } from '@backend/world/brokerage/accounts';
import { worthOf } from '@backend/world/brokerage/worth';
import { total } from '@backend/world/core/money';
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
  ]);

/** More financial assets than this make an accredited investor, in Singapore dollars. */
const ACCREDITED_ABOVE = 1_000_000;

/** Their account alone shows that they qualify as an accredited investor: they need only ask. */
export const isPreQualified = (world: World, customer: Customer) =>
  assetsOf(world, customer, CURRENCIES.SGD).gt(ACCREDITED_ABOVE);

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
