import Big from 'big.js';

import type { World } from '@backend/world';
import { balance } from '@backend/world/core/ledger';

import { type BrokerageAccount, type Cash, cashOf, positionsPot, sourcesOf } from './accounts';
import { currencyOfOrder, filledUnits, isOpenOrder, ordersOf } from './orders';

/** Cash that no open order needs. */
export function freeCash(world: World, account: BrokerageAccount): Cash {
  const cash = { ...cashOf(world, account) };
  for (const order of ordersOf(world, account.id)) {
    if (order.side !== 'BUY' || !isOpenOrder(order)) continue;
    const currency = currencyOfOrder(order);
    for (const source of sourcesOf(world, cash, order.hold, currency) ?? [])
      cash[source.currency] = cash[source.currency].minus(source.amount);
  }
  return cash;
}

/** Units that no open order sells already. */
export function sellableUnits(world: World, account: BrokerageAccount, asset: string): Big {
  const held = balance(world, positionsPot(account), asset);
  const promised = ordersOf(world, account.id)
    .filter((order) => isOpenOrder(order) && order.side === 'SELL')
    .filter((order) => order.parts.some((one) => one.asset === asset))
    .reduce((sum, order) => sum.plus(order.units ?? 0).minus(filledUnits(order)), new Big(0));
  const left = held.minus(promised);
  return left.lt(0) ? new Big(0) : left;
}
