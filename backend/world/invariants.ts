import { accountOf, positionsPot } from './brokerage/accounts';
import { positionsOf } from './brokerage/positions';
import { freeCash, sellableUnits } from './brokerage/reserve';
import { mustHold } from './core/check';
import { balance, contents } from './core/ledger';
import { isOver, movementsOf } from './core/movements';
import { findChild } from './customer/children';
import { customers } from './customer/customers';
import { instructionsOf } from './funding/instructions';
import { mandatesOf } from './funding/mandates';
import { planOf } from './funding/plans';
import { reservedOf } from './funding/transit';
import { basketOf } from './managed/baskets';
import { composition } from './managed/details';
import { standing } from './managed/past';
import { findPortfolio, mixOf, portfoliosOf } from './managed/portfolios';
import { navOf } from './managed/trading';

// What holds between the parts of a world. Those that keep something alone say so themselves.

mustHold((world) =>
  customers(world).flatMap((customer) =>
    portfoliosOf(world, customer).flatMap((portfolio) => {
      const { id } = portfolio;
      const nav = navOf(world, portfolio);
      const shares = composition(customer, mixOf(portfolio)).map(
        ({ percentage }) => percentage * 100,
      );
      return [
        ...(standing(world, portfolio)?.nav.eq(nav) === false
          ? [`The history of portfolio ${id} leads elsewhere`]
          : []),
        ...(reservedOf(world, portfolio).gt(nav.plus(0.01))
          ? [`More was promised of portfolio ${id} than there is`]
          : []),
        ...(Math.round(shares.reduce((sum, share) => sum + share, 0)) === 10_000
          ? []
          : [`The shares of portfolio ${id} don’t add up`]),
      ];
    }),
  ),
);

/** What has left one place and not reached the next lies in a pot of its own, and nothing stays there. */
mustHold((world) =>
  customers(world)
    .flatMap(({ id }) => movementsOf(world, id))
    .filter((movement) => {
      const isMoving = movement.hasLeft === true && !isOver(movement);
      const [money, ...others] = contents(world, `transit:${movement.id}`);
      if (!isMoving || !money) return isMoving !== Boolean(money);
      const [currency, amount] = money;
      return others.length > 0 || currency !== movement.currency || !amount.eq(movement.amount);
    })
    .map(({ id, kind }) => `The ${kind} ${id} has other money on its way than it says`),
);

mustHold((world) =>
  customers(world)
    .filter(({ brokeragePortfolioId }) => brokeragePortfolioId)
    .flatMap((customer) => {
      const account = accountOf(world, customer);
      const pot = positionsPot(account);
      const isOverspent = Object.values(freeCash(world, account)).some((cash) => cash.lt(0));
      return [
        ...(isOverspent ? [`More cash was promised than account ${account.id} has`] : []),
        ...positionsOf(world, account)
          .filter(
            ({ asset, units }) =>
              !units.eq(balance(world, pot, asset.id)) ||
              sellableUnits(world, account, asset.id).gt(units.abs()),
          )
          .map(({ asset }) => `Account ${account.id} has another number of ${asset.id}`),
      ];
    }),
);

/** Everything that one thing says about another must be there, and belong to the same customer. */
mustHold((world) =>
  customers(world).flatMap((customer) => {
    const { id: owner } = customer;
    const portfolios = portfoliosOf(world, customer);
    // Only a plan and a basket may still name what was deleted: the customer chooses anew before the next transfer.
    const named = [
      ...(planOf(world, customer)?.allocation ?? []).map(({ portfolioId }) => portfolioId),
      ...(basketOf(world, customer)?.items ?? []).map(({ portfolioId }) => portfolioId),
    ];
    const paid = [
      ...portfolios.flatMap(({ maturity }) =>
        maturity.maturityOption === 'INTERNAL_TRANSFER'
          ? (maturity.transferToPortfolioId ?? [])
          : [],
      ),
      ...instructionsOf(world, owner).flatMap(({ from, to }) =>
        typeof from === 'number' ? [from, to] : [to],
      ),
    ];
    const banks = mandatesOf(world, owner).map(({ accountNumber }) => accountNumber);
    return [
      ...named
        .filter((id) => findPortfolio(world, id)?.owner !== owner)
        .map((id) => `${owner} has no portfolio ${id}`),
      ...paid
        .filter((id) => !portfolios.some((portfolio) => portfolio.id === id))
        .map((id) => `${owner} sends money to or from portfolio ${id}, which isn’t there`),
      ...portfolios
        .filter(({ childTag }) => childTag && !findChild(world, owner, childTag.childId))
        .map(({ id }) => `Portfolio ${id} is for a child that isn’t there`),
      ...instructionsOf(world, owner)
        .filter(({ from }) => typeof from === 'string' && !banks.includes(from))
        .map(({ id }) => `${id} collects from an account that isn’t linked`),
    ];
  }),
);
