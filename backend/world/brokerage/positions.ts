import Big from 'big.js';

import type { World } from '@backend/world';
import { history, type Posting } from '@backend/world/core/ledger';
import { smaller } from '@backend/world/core/money';
import { quoteOf } from '@backend/world/market/quotes';

import { type BrokerageAccount, positionsPot } from './accounts';
import { type Asset, assetOf } from './assets';

/** Both are negative for contracts that were sold without being held. */
interface Held {
  units: Big;
  /** What they were bought for, at the average price. */
  cost: Big;
}

export interface Position extends Held {
  asset: Asset;
  /** Profit of what has been sold, in the asset's currency. */
  realized: Big;
  /** At the end of the last day of trade. */
  before: Held;
  /** Of its first purchase. */
  since: number;
}

const nothing = new Big(0);

function apply(position: Position, { kind, moves }: Posting, pot: string): void {
  const { asset, units, cost } = position;
  const move = moves.find(({ unit }) => unit === asset.id);
  const paid = moves.find(({ unit }) => unit === asset.currency);
  if (!move) return;
  const sign = move.to === pot ? 1 : -1;
  const money = (paid?.amount ?? nothing).times(sign);
  // What goes against the position closes it; the rest opens one, or adds to it.
  const closed = units.times(sign).lt(0) ? smaller(move.amount, units.abs()) : nothing;
  const gone = closed.eq(units.abs()) ? cost : cost.times(closed).div(units.abs());
  const forClosed = money.times(closed).div(move.amount);
  position.units = units.plus(move.amount.times(sign));
  position.cost = cost.minus(gone).plus(money.minus(forClosed));
  // What an exercised contract cost belongs to the shares that it brought.
  if (kind !== 'exercise') position.realized = position.realized.minus(forClosed).minus(gone);
}

/** Everything that an account has or had, in the order of its first purchase. */
export function positionsOf(world: World, account: BrokerageAccount): Position[] {
  const pot = positionsPot(account);
  const positions = new Map<string, Position & { close: number }>();
  for (const posting of history(world, pot))
    for (const { unit } of posting.moves) {
      if (!unit.includes(':')) continue;
      let position = positions.get(unit);
      if (!position) {
        const none = { units: nothing, cost: nothing };
        const close = quoteOf(world, unit).lastCloseTime;
        position = {
          ...none,
          asset: assetOf(unit),
          realized: nothing,
          before: none,
          since: posting.time,
          close,
        };
        positions.set(unit, position);
      }
      apply(position, posting, pot);
      const { units, cost, close } = position;
      if (posting.time <= close) position.before = { units, cost };
    }
  return [...positions.values()];
}

export const heldPositions = (world: World, account: BrokerageAccount) =>
  positionsOf(world, account).filter(({ units }) => !units.eq(0));
