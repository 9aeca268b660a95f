import Big from 'big.js';

import { CURRENCIES } from '@/constants/countries';
import { EXCHANGE_TIMEZONE } from '@/constants/money';
import type { GoalType } from '@/goals-kids/store/goalSlice';
import type { World } from '@backend/world';
import { mustHold } from '@backend/world/core/check';
import { change, history } from '@backend/world/core/ledger';
import { toCents, total } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { convert } from '@backend/world/market/forex';
import { DAY, localTime } from '@backend/world/market/hours';
import { pastPrice, quoteOf } from '@backend/world/market/quotes';

import { type BrokerageAccount, positionsPot } from './accounts';
import type { GoalPlan, Standing } from './goalPlan';
import { paidFor, type Position, positionsOf } from './positions';

/** What an account invests for. What has become of it follows from the securities that are linked to it. */
export interface Goal extends GoalPlan {
  type: GoalType;
  name: string;
  initialInvestment: number;
  /** When it was set. */
  since: number;
  assets: readonly string[];
}

export type GoalDraft = Omit<Goal, 'since' | 'assets'>;

/** Only Australia has goals. */
const { AUD } = CURRENCIES;

const goals = part(() => new Map<string, Goal>());

export const goalOf = (world: World, { id }: BrokerageAccount) => goals(world).get(id);

/** How the goal would look with these changes. Nothing is saved. */
export function draftGoal(world: World, account: BrokerageAccount, draft: GoalDraft): Goal {
  const held = goalOf(world, account);
  if (held && held.type !== draft.type)
    throw new Refusal(0, 'You already have a goal. Delete it first to choose another one.');
  return { since: world.clock.now(), assets: [], ...held, ...draft };
}

export const saveGoal = (world: World, { id }: BrokerageAccount, goal: Goal) =>
  void goals(world).set(id, goal);

export function removeGoal(world: World, account: BrokerageAccount, type: GoalType): void {
  const goal = goalOf(world, account);
  // A second tap finds nothing to do.
  if (goal && goal.type !== type) throw new Refusal(0, 'We can’t find this goal.');
  goals(world).delete(account.id);
}

export function linkAssets(
  world: World,
  account: BrokerageAccount,
  ids: readonly string[],
  isLinked: boolean,
): void {
  const goal = goalOf(world, account);
  if (!goal) throw new Refusal(0, 'You have no goal yet.');
  const others = goal.assets.filter((id) => !ids.includes(id));
  if (!isLinked) {
    goal.assets = others;
    return;
  }
  const known = new Set(positionsOf(world, account).map(({ asset }) => asset.id));
  if (ids.some((id) => !known.has(id)))
    throw new Refusal(0, 'You can only link investments that you hold.');
  goal.assets = [...goal.assets, ...ids.filter((id) => !goal.assets.includes(id))];
}

const inDollars = (world: World, { asset }: Position, amount: Big) =>
  convert(world, amount, asset.currency, AUD);

/** "2026-03" */
const monthOf = (time: number) => localTime(EXCHANGE_TIMEZONE.AU, time).slice(0, 7);

/** What the linked securities are worth, have cost and have taken in this month. */
export function figuresOfGoal(world: World, account: BrokerageAccount, { assets }: Goal) {
  const pot = positionsPot(account);
  const linked = positionsOf(world, account).filter(({ asset }) => assets.includes(asset.id));
  const month = monthOf(world.clock.now());
  const ofThisMonth = history(world, pot).filter(({ time }) => monthOf(time) === month);
  const sum = (amountOf: (position: Position) => Big) =>
    toCents(total(linked.map((position) => inDollars(world, position, amountOf(position)))));
  return {
    /** Also when everything has been sold again. */
    isBegun: linked.length > 0,
    value: sum(({ asset, units }) =>
      units.times(asset.multiplier).times(quoteOf(world, asset.id).price),
    ),
    cost: sum(({ cost }) => cost),
    /** Less what was sold. */
    addedThisMonth: sum(({ asset }) =>
      total(
        ofThisMonth
          .filter((posting) => !change(posting, pot, asset.id).eq(0))
          .map((posting) => paidFor(posting, asset)),
      ),
    ),
  };
}

const YEAR = 365.25 * DAY;

/** Until the first purchase, the plan counts on the initial investment. */
export function standingOf(world: World, account: BrokerageAccount, goal: Goal): Standing {
  const { isBegun, value } = figuresOfGoal(world, account, goal);
  return {
    value: isBegun ? value.toNumber() : goal.initialInvestment,
    yearsGone: (world.clock.now() - goal.since) / YEAR,
  };
}

/** The value since the goal was set, at the ends of so many days, and now. */
export function pastValues(
  world: World,
  account: BrokerageAccount,
  { assets, since }: Goal,
  most: number,
) {
  const now = world.clock.now();
  const pot = positionsPot(account);
  const linked = positionsOf(world, account).filter(({ asset }) => assets.includes(asset.id));
  const steps = Math.min(most, Math.floor((now - since) / DAY));
  return Array.from({ length: steps + 1 }, (_, step) => {
    const time = steps === 0 ? now : since + ((now - since) * step) / steps;
    const before = history(world, pot).filter((posting) => posting.time <= time);
    const values = linked.map((position) => {
      const { id, multiplier } = position.asset;
      const units = total(before.map((posting) => change(posting, pot, id)));
      if (units.eq(0)) return units;
      const price = time === now ? quoteOf(world, id).price : pastPrice(world, id, time);
      return inDollars(world, position, units.times(multiplier).times(price));
    });
    return { time, value: toCents(total(values)) };
  });
}

mustHold((world) =>
  [...goals(world)].flatMap(([id, { assets }]) => {
    const moves = history(world, `positions:${id}`).flatMap((posting) => posting.moves);
    const known = new Set(moves.map(({ unit }) => unit));
    return assets
      .filter((asset) => !known.has(asset))
      .map((asset) => `The goal of account ${id} counts ${asset}, which it never had`);
  }),
);
