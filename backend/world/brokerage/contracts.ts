import Big from 'big.js';

import type { OptionStatusEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { balance, book, history } from '@backend/world/core/ledger';
import { toCents } from '@backend/world/core/money';
import { Refusal } from '@backend/world/core/refusal';
import { DAY, nextTrade } from '@backend/world/market/hours';
import type { OptionContract } from '@backend/world/market/options';
import { quoteOf } from '@backend/world/market/quotes';

import {
  type BrokerageAccount,
  type Cash,
  cashOf,
  cashPot,
  gather,
  positionsPot,
  totalIn,
} from './accounts';
import { type Asset, assetOf } from './assets';
import { endWritten } from './assignment';
import { type Order, ordersOf } from './orders';
import { freeCash, sellableUnits } from './reserve';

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
    if (units.lt(0)) return endWritten(world, account, asset, contract, price);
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
  const units = balance(world, positionsPot(account), id);
  if (!units.eq(0))
    return contract && units.gt(0) && isReady(world, contract) ? 'READY_FOR_EXERCISE' : 'ACTIVE';
  const last = history(world, positionsPot(account)).findLast(({ moves }) =>
    moves.some(({ unit }) => unit === id),
  );
  if (last?.kind === 'exercise') return 'EXERCISED';
  if (last?.kind === 'assignment') return 'ASSIGNED';
  return last?.kind === 'expiry' && last.price?.eq(0) ? 'EXPIRED' : 'CLOSED';
}

/** Only contracts can be sold without being held: a call against shares, a put against the cash to buy them. */
export function checkCover(
  world: World,
  account: BrokerageAccount,
  asset: Asset,
  contracts: Big,
): void {
  const { contract, multiplier, currency } = asset;
  if (!contract) throw new Refusal(0, 'You can’t sell more than you have.');
  if (!contracts.mod(1).eq(0)) throw new Refusal(0, 'Contracts are sold whole.');
  const shares = contracts.times(multiplier);
  if (contract.type === 'CALL' && shares.gt(sellableUnits(world, account, contract.underlying.id)))
    throw new Refusal(0, 'You don’t have enough shares to cover this call.');
  const cash = totalIn(world, freeCash(world, account), currency);
  if (contract.type === 'PUT' && shares.times(contract.strike).gt(cash))
    throw new Refusal(0, 'You don’t have enough cash to cover this put.');
}

type Exercise = Pick<Order, 'parts' | 'units'>;

/** What an exercise comes to. It costs no fee. */
export function exerciseTerms(world: World, account: BrokerageAccount, { parts, units }: Exercise) {
  const asset = assetOf(parts[0]?.asset ?? '');
  const { contract, multiplier, id } = asset;
  const held = balance(world, positionsPot(account), id);
  const contracts = units ?? held;
  if (!contract || contracts.lte(0) || contracts.gt(held))
    throw new Refusal(0, 'This contract is not in your account.');
  const shares = contracts.times(multiplier);
  const price = new Big(contract.strike);
  const money = toCents(shares.times(price));
  return { asset, contract, contracts, shares, price, money, isCall: contract.type === 'CALL' };
}

/** A call takes cash, a put shares. */
function checkMeans(
  world: World,
  { asset, shares, money, isCall }: ReturnType<typeof exerciseTerms>,
  means: { cash: Cash; shares: Big },
): void {
  if (isCall && money.gt(totalIn(world, means.cash, asset.currency)))
    throw new Refusal(0, 'There is not enough cash to exercise this contract.');
  if (!isCall && means.shares.lt(shares))
    throw new Refusal(0, 'There are not enough shares to exercise this contract.');
}

export function checkExercise(world: World, account: BrokerageAccount, draft: Exercise): void {
  const terms = exerciseTerms(world, account, draft);
  const { contract, contracts } = terms;
  if (contracts.gt(sellableUnits(world, account, contract.id)))
    throw new Refusal(0, 'This contract is being sold or exercised already.');
  if (!isReady(world, contract)) throw new Refusal(0, 'This contract can’t be exercised now.');
  checkMeans(world, terms, {
    cash: freeCash(world, account),
    shares: sellableUnits(world, account, contract.underlying.id),
  });
}

/** The shares change hands at the agreed price, whatever they cost by now. */
function exercise(world: World, account: BrokerageAccount, order: Order): void {
  const terms = exerciseTerms(world, account, order);
  const { asset, contract, contracts, shares, price, money, isCall } = terms;
  const { currency, id: unit } = asset;
  const positions = positionsPot(account);
  checkMeans(world, terms, {
    cash: cashOf(world, account),
    shares: balance(world, positions, contract.underlying.id),
  });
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

/** It takes until the next day of trade. */
export function planExercise(world: World, account: BrokerageAccount, order: Order): void {
  const { contract, contracts, money, isCall } = exerciseTerms(world, account, order);
  order.units = contracts;
  if (isCall) order.hold = money;
  const day = nextTrade(world, 'US', world.clock.now() + DAY);
  world.jobs.at(Math.min(day, contract.expiry - 1), () => {
    if (order.status !== 'PENDING') return;
    try {
      exercise(world, account, order);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      order.status = 'FAILED';
      order.message = error.message;
    }
  });
}
