import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { balance, contents } from '@backend/world/core/ledger';
import { smaller } from '@backend/world/core/money';

import {
  type BrokerageAccount,
  type Cash,
  cashOf,
  positionsPot,
  sourcesOf,
  totalIn,
} from './accounts';
import { assetOf } from './assets';
import {
  assetsOf,
  currencyOfOrder,
  filledUnits,
  isOpenOrder,
  type Order,
  ordersOf,
} from './orders';

const nothing = new Big(0);

/** An order, or what would become one and has no id yet. */
export type Asking = Pick<Order, 'side' | 'parts' | 'units'> & Partial<Pick<Order, 'id'>>;

/**
 * Cash that an order may draw on: what nothing else needs, what it keeps itself, and the cover of the puts that it buys
 * back. Each claim is met in the currencies that were there when it arose.
 */
export function cashFor(world: World, account: BrokerageAccount, order?: Asking): Cash {
  const free = { ...cashOf(world, account) };
  const own: { currency: Currency; amount: Big }[] = [];
  const keep = (amount: Big, currency: Currency, isOwn = false) => {
    // Cash in other currencies may have lost in value. Then all of it is kept.
    const most = smaller(amount, totalIn(world, free, currency));
    for (const source of sourcesOf(world, free, most, currency) ?? []) {
      free[source.currency] = free[source.currency].minus(source.amount);
      if (isOwn) own.push(source);
    }
  };
  const puts = new Map(
    writtenContracts(world, account)
      .filter(({ contract }) => contract.type === 'PUT')
      .map((put) => [put.contract.id, put]),
  );
  for (const one of ordersOf(world, account.id)) {
    if (isOpenOrder(one)) keep(one.hold, currencyOfOrder(one), one.id === order?.id);
    const id = one.parts[0]?.asset ?? '';
    const put = one.side === 'SELL' && puts.get(id);
    if (!put) continue;
    puts.delete(id);
    const { contract, shares, multiplier } = put;
    const { strike, underlying } = contract;
    const isBack = order?.side === 'BUY' && order.parts[0]?.asset === id;
    const released = smaller(shares, ((isBack && order.units) || nothing).times(multiplier));
    keep(released.times(strike), underlying.currency, true);
    keep(shares.minus(released).times(strike), underlying.currency);
  }
  for (const { currency, amount } of own) free[currency] = free[currency].plus(amount);
  return free;
}

/** Cash that no open order needs, and that covers no put. */
export const freeCash = (world: World, account: BrokerageAccount) => cashFor(world, account);

/** What a sale has yet to hand over. A put that is exercised sells its shares as well. */
function promisedBy(order: Order, asset: string): Big {
  const [sold] = assetsOf(order);
  const left = (order.units ?? order.reserved ?? nothing).minus(filledUnits(order));
  if (sold?.id === asset) return left;
  const isPut = order.type === 'EXERCISE_DERIVATIVE' && sold?.contract?.type === 'PUT';
  return isPut && sold.security.id === asset ? left.times(sold.multiplier) : nothing;
}

/** All but the one that asks. */
const openSales = (world: World, account: BrokerageAccount, asking?: string) =>
  ordersOf(world, account.id).filter(
    (order) => isOpenOrder(order) && order.side === 'SELL' && order.id !== asking,
  );

/** What will be left when the open sales are filled; below 0 for a contract that isn't held. */
const unitsAfterSales = (world: World, account: BrokerageAccount, asset: string, asking?: string) =>
  openSales(world, account, asking).reduce(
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
    return contract && shares.gt(0) ? { contract, multiplier, shares } : [];
  });
}

/** Units that no other open order sells already, and that cover no call. `asking` is the id of the order that asks. */
export function sellableUnits(
  world: World,
  account: BrokerageAccount,
  asset: string,
  asking?: string,
): Big {
  const left = writtenContracts(world, account)
    .filter(({ contract }) => contract.type === 'CALL' && contract.underlying.id === asset)
    .reduce(
      (units, { shares }) => units.minus(shares),
      unitsAfterSales(world, account, asset, asking),
    );
  return left.lt(0) ? nothing : left;
}
