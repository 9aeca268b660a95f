import { TierEnum } from '@/constants/account';
import { CURRENCIES } from '@/constants/countries';
import { tierMinimums } from '@backend/fixtures/pricing';
import type { World } from '@backend/world';
import { accountOf } from '@backend/world/brokerage/accounts';
import { worthOf } from '@backend/world/brokerage/worth';
import { total } from '@backend/world/core/money';
import { accountCurrency, currencyOf, portfoliosOf } from '@backend/world/managed/portfolios';
import { navOf } from '@backend/world/managed/trading';
import { convert } from '@backend/world/market/forex';

import type { Customer } from './customers';

/** It goes by everything that they have, unless they were given one. */
export function tierOf(world: World, customer: Customer): TierEnum {
  if (customer.givenTier) return customer.givenTier;
  const currency = accountCurrency(customer);
  const worth = total([
    ...portfoliosOf(world, customer).map((portfolio) =>
      convert(world, navOf(world, portfolio), currencyOf(portfolio), currency),
    ),
    customer.brokeragePortfolioId ? worthOf(world, accountOf(world, customer), currency).total : 0,
  ]);
  const reached = tierMinimums.findLast((tier) =>
    worth.gte(currency === CURRENCIES.HKD ? tier.HKD : tier.SGD),
  );
  return reached?.tier ?? TierEnum.BLUE;
}
