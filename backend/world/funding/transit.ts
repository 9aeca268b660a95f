import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { PortfolioType } from '@/constants/portfolios';
import { NudgeType } from '@/constants/wealth';
import type { World } from '@backend/world';
import { book, history, type Pot, type Posting } from '@backend/world/core/ledger';
import { total } from '@backend/world/core/money';
import {
  addMovement,
  isOver,
  type Movement,
  type MovementDraft,
  type MovementState,
  movementsOf,
  startOf,
} from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import {
  currencyOf,
  findPortfolio,
  isSrs,
  type ManagedPortfolio,
} from '@backend/world/managed/portfolios';
import { isLocked, receiverFor } from '@backend/world/managed/term';
import {
  invest,
  navOf,
  portfolioToday,
  potOf,
  redeem,
  worth,
} from '@backend/world/managed/trading';
import { exchange } from '@backend/world/market/exchange';
import { convert, exchanged } from '@backend/world/market/forex';

import { lacksProof, onceProven } from './unproven';

/** The states of a movement, and how long after the one before each is reached. */
export type Course = readonly (readonly [state: MovementState, after: number])[];

export function portfolioIn(world: World, pot: Pot): ManagedPortfolio | undefined {
  const [kind, id] = pot.split(':');
  return kind === 'portfolio' ? findPortfolio(world, Number(id)) : undefined;
}

/** From elsewhere into a portfolio: that takes the customer's documents. */
export const isInvestment = (world: World, { from, to }: Pick<Movement, 'from' | 'to'>) =>
  portfolioIn(world, to) !== undefined && !portfolioIn(world, from);

/** The money is here and waits for the customer's documents. */
export const isHeld = (world: World, movement: Movement) =>
  movement.hasLeft === true &&
  !isOver(movement) &&
  isInvestment(world, movement) &&
  lacksProof(world, movement.owner);

/** A portfolio that isn't there yet. It is opened for the money once nothing speaks against that. */
export interface NewTarget {
  type: PortfolioType;
  open: () => ManagedPortfolio;
}

/** The last thing to ask for: from here on the portfolio is there. */
export const potFor = (to: Pot | NewTarget): Pot =>
  typeof to === 'string' ? to : potOf(to.open());

/** Whether a portfolio's money may leave it and go there, now or at the end of its term. */
export function checkTarget(world: World, source: ManagedPortfolio, to: Pot | NewTarget): void {
  const target = typeof to === 'string' ? portfolioIn(world, to) : undefined;
  if (target === source) throw new Refusal(0, 'Please choose another portfolio.');
  if (to !== 'outside' && (isSrs(source) || (target && isSrs(target))))
    throw new Refusal(0, 'Money of the retirement scheme can’t be moved between portfolios.');
  if (target && isLocked(world, target))
    throw new Refusal(0, 'This portfolio is locked in. You can add funds after its term.');
  if (source.isWithdrawalBlocked)
    throw new Refusal(
      0,
      'Withdrawals from this portfolio are blocked at the moment. Please contact support.',
    );
}

/** From here on the money is no longer where it was. */
function leavesIn({ from }: Movement, state: MovementState): boolean {
  // Nobody can spend the same cash twice.
  if (from.startsWith('cash:')) return true;
  if (from === 'outside') return state !== 'announced';
  // Units are sold together with those of others.
  return state === 'processing' || state === 'completed';
}

/** What has to be taken from a portfolio for an amount in another currency: no less than it is worth. */
export const costIn = (world: World, own: Currency, { amount, currency }: Movement): Big =>
  convert(world, amount, currency, own).round(2, Big.roundUp);

const flows: readonly Posting['kind'][] = ['deposit', 'transfer', 'withdrawal', 'reward'];

/** What has to be taken from a portfolio now. Who wants all of it doesn't mean what has come in since they asked. */
function neededFrom(world: World, source: ManagedPortfolio, movement: Movement): Big {
  if (!movement.isWhole) return costIn(world, currencyOf(source), movement);
  const pot = potOf(source);
  const today = portfolioToday(world);
  const later = history(world, pot)
    .filter(({ kind, time }) => flows.includes(kind) && time > startOf(movement))
    .flatMap(({ moves }) => moves)
    .filter(({ from, to }) => from === pot || to === pot)
    .map(({ to, unit, amount }) => worth(world, unit, amount.times(to === pot ? 1 : -1), today));
  const rest = navOf(world, source).minus(total(later));
  return rest.gt(0) ? rest : new Big(0);
}

function leave(world: World, movement: Movement): void {
  const { kind, from, currency, amount, isWhole } = movement;
  const id = String(movement.id);
  const transit = `transit:${movement.id}` as const;
  const source = portfolioIn(world, from);
  movement.hasLeft = true;
  if (!source) {
    book(world, { kind, id }, [{ from, to: transit, unit: currency, amount }]);
    return;
  }
  const own = currencyOf(source);
  const needed = neededFrom(world, source, movement);
  const money = redeem(world, source, transit, needed, { kind, id });
  // It may have lost value since it was asked for.
  const wanted = isWhole || money.lt(needed) ? undefined : amount;
  movement.amount = exchange(world, transit, money, { from: own, to: currency, id, wanted });
}

function arrive(world: World, movement: Movement): void {
  const { id, kind, to, amount, currency } = movement;
  const cause = { kind, id: String(id) };
  const named = portfolioIn(world, to);
  const target = named && receiverFor(world, named);
  const transit = `transit:${id}` as const;
  if (!target) return book(world, cause, [{ from: transit, to, unit: currency, amount }]);
  movement.to = potOf(target);
  // It may have been deleted while the money was on its way.
  target.hidden = false;
  invest(world, target, transit, amount, currency, cause);
}

/** What comes to nothing in the currency of the portfolio that it goes to can't be sent there. */
export function checkWorth(
  world: World,
  { to, amount, currency }: Pick<Movement, 'amount' | 'currency'> & { to: Pot | NewTarget },
): void {
  const target = typeof to === 'string' ? portfolioIn(world, to) : to;
  if (target && exchanged(world, amount, currency, currencyOf(target)).eq(0))
    throw new Refusal(0, 'This is too little to convert.');
}

/** Sends money on its way. What it passes through happens by itself, as time goes on. */
export function send(
  world: World,
  draft: Omit<MovementDraft, 'to'> & { to: Pot | NewTarget },
  course: Course,
  onArrival?: (movement: Movement) => void,
): Movement {
  checkWorth(world, draft);
  const [first, ...later] = course;
  const movement = addMovement(world, { ...draft, to: potFor(draft.to) }, first?.[0]);
  const target = portfolioIn(world, movement.to);
  // Nobody is asked for more money while some is on its way.
  if (target) target.nudges = target.nudges?.filter((nudge) => nudge !== NudgeType.TOPUP);
  const enter = (state: MovementState) => {
    if (isOver(movement) && state !== movement.state) return;
    if (!movement.hasLeft && leavesIn(movement, state)) leave(world, movement);
    if (state === 'completed') arrive(world, movement);
    // The customer is told only what has happened.
    movement.state = state;
    movement.times[state] = world.clock.now();
    if (state === 'completed') onArrival?.(movement);
  };
  enter(movement.state);
  const takesProof = isInvestment(world, movement);
  let time = world.clock.now();
  for (const [state, after] of later) {
    time += after;
    const goOn = () => enter(state);
    const needsProof = takesProof && state !== 'received';
    world.jobs.at(time, () => (needsProof ? onceProven(world, draft.owner, goOn) : goOn()));
  }
  return movement;
}

/** Whether the customer may still call it back. */
export const isCancellable = ({ state, from, hasLeft }: Movement) =>
  state === 'announced' || (state === 'received' && from !== 'outside' && !hasLeft);

/** Does nothing the second time. */
export function cancel(world: World, movement: Movement): void {
  if (movement.state === 'cancelled') return;
  if (!isCancellable(movement))
    throw new Refusal(0, 'This request is already being processed and can’t be cancelled.');
  const { id, from, kind, amount, currency, hasLeft } = movement;
  if (hasLeft)
    book(world, { kind, id: String(id) }, [
      { from: `transit:${id}`, to: from, unit: currency, amount },
    ]);
  movement.state = 'cancelled';
  movement.times.cancelled = world.clock.now();
}

/** We ask the bank for this money: it doesn't come by itself. */
export const isCollected = ({ method = '' }: Movement) =>
  ['EGIRO', 'SRS_TRANSFER'].includes(method);

/** For a portfolio that its owner deletes. What they have sent themselves comes all the same. */
export function cancelCollections(world: World, portfolio: ManagedPortfolio): void {
  const pot = potOf(portfolio);
  for (const movement of movementsOf(world, portfolio.owner))
    if (movement.to === pot && movement.state === 'announced' && isCollected(movement))
      cancel(world, movement);
}

/** What has been asked of a portfolio and has not left it yet, in its own currency. */
export function reservedOf(world: World, portfolio: ManagedPortfolio): Big {
  const pot = potOf(portfolio);
  const waiting = movementsOf(world, portfolio.owner).filter(
    (movement) => movement.from === pot && !movement.hasLeft && !isOver(movement),
  );
  return total(waiting.map((movement) => neededFrom(world, portfolio, movement)));
}
