import Big from 'big.js';

import type { World } from '@backend/world';

import { mustHold } from './check';
import { part } from './part';

/**
 * Where money and units lie. `outside` is everybody's bank, `market` whoever buys and sells,
 * `transit` what has left one place and not reached the next.
 */
export type Pot =
  | 'outside'
  | 'market'
  | 'fees'
  | 'tax'
  | 'rewards'
  | `transit:${number}`
  | `portfolio:${number}`
  | `cash:${string}`
  | `positions:${string}`;

/** A currency, a security such as "AAPL:US", or the unit of a managed portfolio's series. */
type Unit = string;
/** The units of everything else have longer names. */
const isMoney = (unit: Unit) => unit.length === 3;

/** These stand for the rest of the world, which never runs out. */
const endless: readonly Pot[] = ['outside', 'market', 'rewards'];

/** An option contract can be sold without being held, and is owed until it is bought back or ends. */
const canOwe = (pot: Pot, unit: Unit) => endless.includes(pot) || /\d{6}[CP]\d{8}:US$/.test(unit);

export interface Move {
  from: Pot;
  to: Pot;
  unit: Unit;
  amount: Big;
}

export interface Cause {
  kind:
    | 'deposit'
    | 'withdrawal'
    | 'transfer'
    | 'conversion'
    | 'dividend'
    | 'interest'
    | 'fee'
    | 'rebate'
    | 'reward'
    | 'tax'
    | 'order'
    /** An option contract ends: exercised, worth something or nothing. */
    | 'exercise'
    | 'expiry'
    /** Whoever bought a contract from the customer exercises it. */
    | 'assignment'
    /** The units of a portfolio are exchanged for others of the same value. */
    | 'renewal';
  /** Of the movement or order behind it. */
  id?: string;
  /** Where something was bought or sold: what one unit of it cost. */
  price?: Big;
}

export interface Posting extends Cause {
  time: number;
  moves: readonly Move[];
}

interface Ledger {
  postings: Posting[];
  balances: Map<Pot, Map<Unit, Big>>;
  /** Of all but the endless pots. */
  histories: Map<Pot, Posting[]>;
}

const ledger = part((): Ledger => ({ postings: [], balances: new Map(), histories: new Map() }));

const nothing = new Big(0);
const none: readonly never[] = [];

export const balance = (world: World, pot: Pot, unit: Unit): Big =>
  ledger(world).balances.get(pot)?.get(unit) ?? nothing;

/** What lies in a pot, by unit, without what is used up. */
export const contents = (world: World, pot: Pot): [unit: Unit, amount: Big][] =>
  [...(ledger(world).balances.get(pot) ?? [])].filter(([, amount]) => !amount.eq(0));

/** Everything that touched a pot, oldest first. */
export const history = (world: World, pot: Pot): readonly Posting[] =>
  ledger(world).histories.get(pot) ?? none;

/** How much of a unit a posting brought into a pot, or took out of it. */
export const change = ({ moves }: Posting, pot: Pot, unit: Unit): Big =>
  moves.reduce((sum, move) => {
    if (move.unit !== unit) return sum;
    if (move.to === pot) return sum.plus(move.amount);
    return move.from === pot ? sum.minus(move.amount) : sum;
  }, nothing);

/**
 * The only way to change a balance. Each move takes as much from one pot as it gives to another,
 * so nothing appears or gets lost; what a pot doesn't have can't be taken.
 */
export function book(world: World, cause: Cause, moves: readonly Move[]): void {
  const { postings, balances, histories } = ledger(world);
  const real = moves.filter(({ amount }) => !amount.eq(0));
  const after = new Map<Pot, Map<Unit, Big>>();
  const add = (pot: Pot, unit: Unit, amount: Big) => {
    const units = after.get(pot) ?? new Map<Unit, Big>();
    units.set(unit, (units.get(unit) ?? balance(world, pot, unit)).plus(amount));
    after.set(pot, units);
  };
  for (const { from, to, unit, amount } of real) {
    if (amount.lt(0)) throw new Error(`${from} can't give ${amount.toString()} ${unit}`);
    add(from, unit, amount.times(-1));
    add(to, unit, amount);
  }
  for (const [pot, units] of after)
    for (const [unit, amount] of units)
      if (amount.lt(0) && !canOwe(pot, unit))
        throw new Error(`${pot} lacks ${amount.times(-1).toString()} ${unit}`);

  const posting = { ...cause, time: world.clock.now(), moves: real };
  postings.push(posting);
  for (const [pot, units] of after) {
    const held = balances.get(pot) ?? new Map<Unit, Big>();
    for (const [unit, amount] of units) held.set(unit, amount);
    balances.set(pot, held);
    if (endless.includes(pot)) continue;
    const own = histories.get(pot);
    if (own) own.push(posting);
    else histories.set(pot, [posting]);
  }
}

/** A trade's money is its units times the price of that instant, to the cent. */
function isFair({ kind, price, moves }: Posting): boolean {
  // For what is worth nothing, no money moves.
  if (!price || price.eq(0)) return true;
  const [one, other] = moves.filter(({ from, to }) => from === 'market' || to === 'market');
  if (!one || !other) return false;
  // Of two currencies, the second is what the first was sold for.
  const [money, units] = isMoney(other.unit) ? [other, one] : [one, other];
  const left = units.amount.times(price).minus(money.amount);
  // A whole amount of one currency is rarely one of the other. What is left over never goes to the customer.
  if (kind === 'conversion') return left.gt(-1e-9) && left.lte(0.08);
  return left.abs().lte(0.01);
}

mustHold((world) => {
  const { postings, balances } = ledger(world);
  const sums = new Map<string, Big>();
  const add = (pot: Pot, unit: Unit, amount: Big) => {
    const key = `${pot} ${unit}`;
    sums.set(key, (sums.get(key) ?? nothing).plus(amount));
  };
  for (const { moves } of postings)
    for (const { from, to, unit, amount } of moves) {
      add(from, unit, amount.times(-1));
      add(to, unit, amount);
    }
  const held = [...balances].flatMap(([pot, units]) =>
    [...units].map(([unit, amount]) => ({ pot, unit, amount })),
  );
  return [
    ...postings
      .filter((posting) => !isFair(posting))
      .map(({ kind, id, time }) => `${kind} ${id} at ${time} has an odd price`),
    ...held
      .filter(({ pot, unit, amount }) => amount.lt(0) && !canOwe(pot, unit))
      .map(({ pot, unit, amount }) => `${pot} has ${amount.toString()} ${unit}`),
    ...held
      .filter(({ pot, unit, amount }) => !amount.eq(sums.get(`${pot} ${unit}`) ?? nothing))
      .map(({ pot, unit }) => `${pot} has other ${unit} than was booked`),
  ];
});
