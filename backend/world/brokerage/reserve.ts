import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { balance, contents } from '@backend/world/core/ledger';

import { type BrokerageAccount, type Cash, cashOf, positionsPot, sourcesOf } from './accounts';
import { assetOf } from './assets';
import {
  assetsOf,
  currencyOfOrder,
  filledUnits,
  isOpenOrder,
  type Order,
  ordersOf,
} from './orders';

/** Cash that no open order needs, and that covers no put. */
export function freeCash(world: World, account: BrokerageAccount): Cash {
  const cash = { ...cashOf(world, account) };
  const keep = (amount: Big, currency: Currency) => {
    for (const source of sourcesOf(world, cash, amount, currency) ?? [])
      cash[source.currency] = cash[source.currency].minus(source.amount);
  };
  for (const order of ordersOf(world, account.id))
    if (isOpenOrder(order)) keep(order.hold, currencyOfOrder(order));
  for (const { contract, shares } of writtenContracts(world, account))
    if (contract.type === 'PUT') keep(shares.times(contract.strike), contract.underlying.currency);
  return cash;
}

/** What a sale has yet to hand over. A put that is exercised sells its shares as well. */
function promisedBy(order: Order, asset: string): Big {
  const [sold] = assetsOf(order);
  const left = (order.units ?? new Big(0)).minus(filledUnits(order));
  if (sold?.id === asset) return left;
  const isPut = order.type === 'EXERCISE_DERIVATIVE' && sold?.contract?.type === 'PUT';
  return isPut && sold.security.id === asset ? left.times(sold.multiplier) : new Big(0);
}

const openSales = (world: World, account: BrokerageAccount) =>
  ordersOf(world, account.id).filter((order) => isOpenOrder(order) && order.side === 'SELL');

/** What will be left when the open sales are filled; below 0 for a contract that isn't held. */
const unitsAfterSales = (world: World, account: BrokerageAccount, asset: string) =>
  openSales(world, account).reduce(
    (left, order) => left.minus(promisedBy(order, asset)),
    balance(world, positionsPot(account), asset),
  );

/** Contracts that are sold, or on sale, without being held, each with the shares that it stands for. */
function writtenContracts(world: World, account: BrokerageAccount) {
  const owed = contents(world, positionsPot(account)).filter(([, units]) => units.lt(0));
  const onSale = openSales(world, account).flatMap(({ parts }) => parts.map(({ asset }) => asset));
  return [...new Set([...owed.map(([id]) => id), ...onSale])].flatMap((id) => {
    const { contract, multiplier } = assetOf(id);
    const shares = unitsAfterSales(world, account, id).times(-multiplier);
    return contract && shares.gt(0) ? { contract, shares } : [];
  });
}

/** Units that no open order sells already, and that cover no call. */
export function sellableUnits(world: World, account: BrokerageAccount, asset: string): Big {
  const left = writtenContracts(world, account)
    .filter(({ contract }) => contract.type === 'CALL' && contract.underlying.id === asset)
    .reduce((units, { shares }) => units.minus(shares), unitsAfterSales(world, account, asset));
  return left.lt(0) ? new Big(0) : left;
}
