import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import { DERIVATIVE } from '@/constants/trade';
import type { NavPoint } from '@/store/trade-account/slice';
import type { World } from '@backend/world';
import { history, type Posting } from '@backend/world/core/ledger';
import { toCents, total } from '@backend/world/core/money';
import { convert } from '@backend/world/market/forex';
import { dateOf, DAY } from '@backend/world/market/hours';
import { pastPrice, quoteOf } from '@backend/world/market/quotes';

import { type BrokerageAccount, cashOf, cashPot, positionsPot } from './accounts';
import { assetOf } from './assets';
import { dayChangeOf, positionsOfToday } from './positions';
import { freeCash } from './reserve';

const sumIn = (
  world: World,
  amounts: readonly (readonly [Currency, Big])[],
  currency: Currency,
): Big => toCents(total(amounts.map(([from, amount]) => convert(world, amount, from, currency))));

const entries = (cash: Record<Currency, Big>) => Object.entries(cash) as [Currency, Big][];

/** Cash and everything else in an account, in one currency. */
export function worthOf(world: World, account: BrokerageAccount, currency: Currency) {
  const positions = positionsOfToday(world, account).map((position) => {
    const { asset, units, cost } = position;
    const { price } = quoteOf(world, asset.id);
    return {
      isOption: asset.assetClass === DERIVATIVE,
      value: [asset.currency, units.times(asset.multiplier).times(price)] as const,
      cost: [asset.currency, cost] as const,
      change: [asset.currency, dayChangeOf(world, position)] as const,
    };
  });
  const cash = sumIn(world, entries(cashOf(world, account)), currency);
  const free = sumIn(world, entries(freeCash(world, account)), currency);
  const costOf = (isOption: boolean) =>
    sumIn(
      world,
      positions.filter((one) => one.isOption === isOption).map(({ cost }) => cost),
      currency,
    );
  const invested = sumIn(
    world,
    positions.map(({ value }) => value),
    currency,
  );
  return {
    total: invested.plus(cash),
    invested,
    cash,
    /** Kept for open orders. */
    pending: cash.minus(free),
    cost: { equity: costOf(false), options: costOf(true) },
    oneDayChange: sumIn(
      world,
      positions.map(({ change }) => change),
      currency,
    ),
  };
}

/** Money comes and goes in these; all other changes of the cash are earned, or paid for something. */
const transfers: readonly Posting['kind'][] = ['deposit', 'withdrawal', 'transfer', 'reward'];

/** What the account was worth at the end of each day, from the first one with money on it. */
export function pastWorth(
  world: World,
  account: BrokerageAccount,
  currency: Currency,
  from = 0,
): Required<NavPoint>[] {
  const pots = [cashPot(account), positionsPot(account)];
  const postings = [...new Set(pots.flatMap((pot) => history(world, pot)))].toSorted(
    (one, other) => one.time - other.time,
  );
  const [first] = postings;
  if (!first) return [];
  const held = new Map<string, Big>();
  const paidIn = new Map<string, Big>();
  const add = (to: Map<string, Big>, unit: string, amount: Big) =>
    to.set(unit, (to.get(unit) ?? new Big(0)).plus(amount));
  const today = Math.floor(world.clock.now() / DAY);
  const points: Required<NavPoint>[] = [];
  let next = 0;
  for (let day = Math.floor(first.time / DAY); day <= today; day += 1) {
    const end = day === today ? world.clock.now() : (day + 1) * DAY - 1;
    for (let posting = postings[next]; posting && posting.time <= end; posting = postings[next]) {
      for (const { from: giver, to, unit, amount } of posting.moves) {
        const sign =
          Number(pots.some((pot) => pot === to)) - Number(pots.some((pot) => pot === giver));
        if (!sign) continue;
        add(held, unit, amount.times(sign));
        if (transfers.includes(posting.kind)) add(paidIn, unit, amount.times(sign));
      }
      next += 1;
    }
    if (day < from) continue;
    const all = [...held].filter(([, amount]) => !amount.eq(0));
    const isAsset = ([unit]: [string, Big]) => unit.includes(':');
    const cash = all.filter((one) => !isAsset(one)) as [Currency, Big][];
    const invested = [...paidIn] as [Currency, Big][];
    const values = all.filter(isAsset).map(([unit, amount]) => {
      const asset = assetOf(unit);
      const price = pastPrice(world, unit, end);
      return [asset.currency, amount.times(asset.multiplier).times(price)] as const;
    });
    const value = sumIn(world, values, currency).plus(sumIn(world, cash, currency));
    points.push({
      date: dateOf(day),
      value: value.toNumber(),
      paidIn: sumIn(world, invested, currency).toNumber(),
    });
  }
  return points;
}
