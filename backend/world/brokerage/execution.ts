import Big from 'big.js';

import type { World } from '@backend/world';
import { balance, book } from '@backend/world/core/ledger';
import { toCents, total } from '@backend/world/core/money';
import { bidAndAsk } from '@backend/world/market/options';
import { quoteOf } from '@backend/world/market/quotes';
import { toStep } from '@backend/world/market/securities';

import { type BrokerageAccount, cashPot, gather, positionsPot } from './accounts';
import { type Asset, assetOf, PRICE_SPREAD } from './assets';
import { type Fees, feesFor, feesLeft, feesWithin, sumOf } from './fees';
import { freeTradesLeft } from './freeTrades';
import { currencyOfOrder, filledUnits, type Order } from './orders';
import { cashFor, sellableUnits } from './reserve';

/** What buyers pay and sellers get for one share now. */
export function tradePrice(world: World, { id, country, contract }: Asset, side: Order['side']) {
  const { price } = quoteOf(world, id);
  if (contract) {
    const { askPrice, bidPrice } = bidAndAsk(price);
    return side === 'BUY' ? askPrice : bidPrice;
  }
  return toStep(country, price * (side === 'BUY' ? 1 + PRICE_SPREAD : 1 - PRICE_SPREAD));
}

export interface Trade {
  asset: Asset;
  /** Of one share. */
  price: Big;
  units: Big;
  money: Big;
  fees: Fees;
}

interface Size {
  /** Of an order that has been placed: what it keeps, it may use. */
  id?: string;
  type?: Order['type'];
  side: Order['side'];
  units?: Big;
  value?: Big;
  /** What has been traded of it. */
  fills?: Order['fills'];
}

/** Whole lots only, and as many of them as the money buys. */
const unitsFor = (money: Big, unitPrice: Big, lot: number) =>
  money.div(unitPrice).div(lot).round(0, Big.roundDown).times(lot);

/** What an order of this size would come to now. */
export function reckon(
  world: World,
  account: BrokerageAccount,
  parts: Order['parts'],
  { id: asking, type, side, units, value, fills = [] }: Size,
  priceOf = (asset: Asset) => new Big(tradePrice(world, asset, side)),
): Trade[] {
  return parts.map(({ asset: id, percentage }) => {
    const asset = assetOf(id);
    const price = priceOf(asset);
    const unitPrice = price.times(asset.multiplier);
    const share = value?.times(percentage).div(100);
    // The parts of a basket are bought in odd lots.
    const lot = parts.length > 1 ? Math.min(asset.lot, 1) : asset.lot;
    const wanted = share ? unitsFor(share, unitPrice, lot) : (units ?? new Big(0));
    const most = side === 'SELL' && share && sellableUnits(world, account, id, asking);
    // Whoever sells for all that it is worth, or for more, sells everything.
    const isAll = most && share.gte(toCents(most.times(unitPrice)));
    const amount = isAll ? most : wanted;
    const money = toCents(amount.times(unitPrice));
    // A limit order may never be filled, so free trades go to those that will be.
    const before = type === 'MARKET' ? asking : undefined;
    // The first part of an order has decided whether it is free.
    const isFree =
      fills[0]?.fees.isFree ?? freeTradesLeft(world, account.id, asset.country, before) > 0;
    const whole = {
      money: total([money, ...fills.map((fill) => fill.money)]),
      units: total([amount, ...fills.map((fill) => fill.units)]),
      isFree,
    };
    const fees = feesLeft(
      feesFor(asset, side, whole),
      fills.map((fill) => fill.fees),
    );
    return { asset, price, units: amount, money, fees };
  });
}

export const costOf = (trades: readonly Trade[]) =>
  total(trades.map(({ money, fees }) => money.plus(sumOf(fees))));

/** What buying securities for so much would cost in fees. Each stock of a basket has its own. */
export function feesOfBuying(
  world: World,
  account: BrokerageAccount,
  country: Asset['country'],
  { money, stocks }: { money: Big; stocks: number },
): Big {
  const isFree = freeTradesLeft(world, account.id, country) > 0;
  const one = { money: money.div(stocks), units: new Big(0), isFree };
  return sumOf(feesFor({ country }, 'BUY', one)).times(stocks);
}

/** Books one fill of an order; answers why it can't be done, if so. */
export function settle(
  world: World,
  account: BrokerageAccount,
  order: Order,
  trades: readonly Trade[],
): string | undefined {
  const cash = cashPot(account);
  const positions = positionsPot(account);
  const currency = currencyOfOrder(order);
  const { id, side } = order;
  if (trades.some(({ units }) => units.lte(0))) return 'The amount is too small for one unit.';
  const isShort = trades.some(
    ({ asset, units }) => !asset.contract && balance(world, positions, asset.id).lt(units),
  );
  if (side === 'SELL' && isShort) return 'There are not enough units in your account.';
  const isPaid =
    side === 'SELL' ||
    gather(world, account, costOf(trades), currency, cashFor(world, account, order));
  if (!isPaid) return 'There is not enough cash in your account.';

  for (const { asset, price, units, money, fees } of trades) {
    const unitPrice = price.times(asset.multiplier);
    const paid = { unit: currency, amount: money };
    const traded = { unit: asset.id, amount: units };
    book(
      world,
      { kind: 'order', id, price: unitPrice },
      side === 'BUY'
        ? [
            { from: cash, to: 'market', ...paid },
            { from: 'market', to: positions, ...traded },
          ]
        : [
            { from: positions, to: 'market', ...traded },
            { from: 'market', to: cash, ...paid },
          ],
    );
    // A small sale may bring less than its fees.
    const taken = feesWithin(fees, balance(world, cash, currency));
    const amount = sumOf(taken);
    book(world, { kind: 'fee', id }, [{ from: cash, to: 'fees', unit: currency, amount }]);
    order.fills.push({ time: world.clock.now(), asset: asset.id, units, money, fees: taken });
  }
  return undefined;
}

export const leftOf = (order: Order) => order.units?.minus(filledUnits(order));
