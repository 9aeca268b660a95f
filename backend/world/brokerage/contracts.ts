import Big from 'big.js';

import type { OptionStatusEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { balance, book, history } from '@backend/world/core/ledger';
import { toCents } from '@backend/world/core/money';
import { Refusal } from '@backend/world/core/refusal';
import { DAY } from '@backend/world/market/hours';
import type { OptionContract } from '@backend/world/market/options';
import { quoteOf } from '@backend/world/market/quotes';

import { type BrokerageAccount, cashOf, cashPot, gather, positionsPot, totalIn } from './accounts';
import { type Asset, assetOf } from './assets';
import { type Order, ordersOf } from './orders';

/** At its end a contract is exercised, worth what it would bring, or worth nothing. */
export function planExpiry(world: World, account: BrokerageAccount, asset: Asset): void {
  const { contract, multiplier, id, currency } = asset;
  if (!contract) return;
  world.jobs.at(contract.expiry, () => {
    const positions = positionsPot(account);
    const units = balance(world, positions, id);
    if (units.eq(0)) return;
    const spot = quoteOf(world, contract.underlying.id).price;
    const price = new Big(Math.max(0, gain(contract, spot)).toFixed(2)).times(multiplier);
    book(world, { kind: 'expiry', price }, [
      { from: positions, to: 'market', unit: id, amount: units },
      { from: 'market', to: cashPot(account), unit: currency, amount: toCents(units.times(price)) },
    ]);
  });
}

/** What one share brings when the contract is exercised. */
const gain = ({ type, strike }: OptionContract, spot: number) =>
  type === 'CALL' ? spot - strike : strike - spot;

/** In its last days a contract that would bring something can be exercised. */
const EXERCISE_DAYS = 5;

const isReady = (world: World, contract: OptionContract) =>
  contract.expiry - world.clock.now() <= EXERCISE_DAYS * DAY &&
  gain(contract, quoteOf(world, contract.underlying.id).price) > 0;

const exerciseOf = (world: World, account: BrokerageAccount, id: string) =>
  ordersOf(world, account.id).findLast(
    ({ type, parts }) => type === 'EXERCISE_DERIVATIVE' && parts[0]?.asset === id,
  );

export function stateOf(
  world: World,
  account: BrokerageAccount,
  { id, contract }: Asset,
): OptionStatusEnum {
  if (exerciseOf(world, account, id)?.status === 'PENDING') return 'EXERCISE_IN_PROGRESS';
  if (balance(world, positionsPot(account), id).gt(0))
    return contract && isReady(world, contract) ? 'READY_FOR_EXERCISE' : 'ACTIVE';
  const last = history(world, positionsPot(account)).findLast(({ moves }) =>
    moves.some(({ unit }) => unit === id),
  );
  if (last?.kind === 'exercise') return 'EXERCISED';
  return last?.kind === 'expiry' && last.price?.eq(0) ? 'EXPIRED' : 'CLOSED';
}

type Exercise = Pick<Order, 'parts' | 'units'>;

/** What an exercise comes to, and whether the account has what it takes. */
function exerciseTerms(world: World, account: BrokerageAccount, { parts, units }: Exercise) {
  const asset = assetOf(parts[0]?.asset ?? '');
  const { contract, multiplier, currency, id } = asset;
  const held = balance(world, positionsPot(account), id);
  const contracts = units ?? held;
  if (!contract || contracts.lte(0) || contracts.gt(held))
    throw new Refusal(0, 'This contract is not in your account.');
  const shares = contracts.times(multiplier);
  const price = new Big(contract.strike);
  const money = toCents(shares.times(price));
  const isCall = contract.type === 'CALL';
  if (isCall && money.gt(totalIn(world, cashOf(world, account), currency)))
    throw new Refusal(0, 'There is not enough cash to exercise this contract.');
  if (!isCall && balance(world, positionsPot(account), contract.underlying.id).lt(shares))
    throw new Refusal(0, 'There are not enough shares to exercise this contract.');
  return { asset, contract, contracts, shares, price, money, isCall };
}

export function checkExercise(world: World, account: BrokerageAccount, draft: Exercise): void {
  const { contract } = exerciseTerms(world, account, draft);
  if (!isReady(world, contract)) throw new Refusal(0, 'This contract can’t be exercised now.');
}

/** The shares change hands at the agreed price, whatever they cost by now. */
function exercise(world: World, account: BrokerageAccount, order: Order): void {
  const { asset, contract, contracts, shares, price, money, isCall } = exerciseTerms(
    world,
    account,
    order,
  );
  const { currency, id: unit } = asset;
  const positions = positionsPot(account);
  const cash = cashPot(account);
  const paid = { unit: currency, amount: money };
  const traded = { unit: contract.underlying.id, amount: shares };
  if (isCall) gather(world, account, money, currency, order.id);
  book(world, { kind: 'exercise', id: order.id }, [
    { from: positions, to: 'market', unit, amount: contracts },
  ]);
  book(
    world,
    { kind: 'order', id: order.id, price },
    isCall
      ? [
          { from: cash, to: 'market', ...paid },
          { from: 'market', to: positions, ...traded },
        ]
      : [
          { from: positions, to: 'market', ...traded },
          { from: 'market', to: cash, ...paid },
        ],
  );
  order.status = 'EXERCISED';
}

/** It takes until the next day. */
export function planExercise(world: World, account: BrokerageAccount, order: Order): void {
  const { contract, contracts } = exerciseTerms(world, account, order);
  order.units = contracts;
  world.jobs.at(Math.min(world.clock.now() + DAY, contract.expiry - 1), () => {
    try {
      exercise(world, account, order);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      order.status = 'FAILED';
      order.message = error.message;
    }
  });
}
