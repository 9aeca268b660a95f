import Big from 'big.js';

import { getDayChange } from '@/constants/dayChange';
import type { World } from '@backend/world';
import { change, history, type Posting } from '@backend/world/core/ledger';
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
  /** At the last close. */
  before: Held;
  /** Money for what was opened and closed since then. */
  today: { added: Big; sold: Big };
  /** Of its first purchase. */
  since: number;
}

const nothing = new Big(0);
const noTrades = { added: nothing, sold: nothing };

/**
 * What a posting cost the holder of an asset; below 0 what it brought. An exercised contract has no part in the price
 * of its shares.
 */
export const paidFor = (posting: Posting, { contract, currency }: Asset): Big =>
  contract && (posting.kind === 'exercise' || posting.kind === 'assignment')
    ? nothing
    : change(posting, 'market', currency);

function apply(position: Position, posting: Posting, pot: string): void {
  const { asset, units, cost } = position;
  const move = posting.moves.find(({ unit }) => unit === asset.id);
  if (!move) return;
  const sign = move.to === pot ? 1 : -1;
  const money = paidFor(posting, asset);
  // What goes against the position closes it; the rest opens one, or adds to it.
  const closed = units.times(sign).lt(0) ? smaller(move.amount, units.abs()) : nothing;
  const gone = closed.eq(units.abs()) ? cost : cost.times(closed).div(units.abs());
  const forClosed = money.times(closed).div(move.amount);
  const forOpened = money.minus(forClosed);
  position.units = units.plus(move.amount.times(sign));
  position.cost = cost.minus(gone).plus(forOpened);
  const { added, sold } = position.today;
  position.today = { added: added.plus(forOpened), sold: sold.minus(forClosed) };
  position.realized = position.realized.minus(forClosed).minus(gone);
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
        const asset = assetOf(unit);
        // The quotes of a contract end with it.
        const close = quoteOf(world, asset.security.id).lastCloseTime;
        position = {
          ...none,
          asset,
          realized: nothing,
          before: none,
          today: noTrades,
          since: posting.time,
          close,
        };
        positions.set(unit, position);
      }
      apply(position, posting, pot);
      const { units, cost, close } = position;
      if (posting.time > close) continue;
      position.before = { units, cost };
      position.today = noTrades;
    }
  return [...positions.values()];
}

/** What is held, and what has been given away since the last close: that, too, belongs to the day's change. */
export const positionsOfToday = (world: World, account: BrokerageAccount) =>
  positionsOf(world, account).filter(({ units, before, today }) =>
    [units, before.units, today.added].some((amount) => !amount.eq(0)),
  );

/** What a position has brought since the last close, in its own currency. */
export function dayChangeOf(world: World, { asset, units, before, today }: Position): Big {
  const { price, lastClose } = quoteOf(world, asset.id);
  const position = {
    units: units.toNumber(),
    unitsTillYesterday: before.units.toNumber(),
    addedToday: today.added.toNumber(),
    soldToday: today.sold.toNumber(),
  };
  return new Big(getDayChange(position, price, lastClose, asset.multiplier)?.change ?? 0);
}

export const heldPositions = (world: World, account: BrokerageAccount) =>
  positionsOf(world, account).filter(({ units }) => !units.eq(0));
