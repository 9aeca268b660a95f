import Big from 'big.js';

import { GOTO_LINKS } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import type { World } from '@backend/world';
import { balance, book, type Move } from '@backend/world/core/ledger';
import { smaller, toCents } from '@backend/world/core/money';
import { notify } from '@backend/world/customer/notices';
import type { OptionContract } from '@backend/world/market/options';
import { quoteOf } from '@backend/world/market/quotes';

import { type BrokerageAccount, cashOf, cashPot, gather, positionsPot, totalIn } from './accounts';
import type { Asset } from './assets';
import { addOrder, fillWithoutFee, type Order } from './orders';

/** What one share brings when a contract is exercised. */
export const gainOf = ({ type, strike }: OptionContract, spot: number) =>
  type === 'CALL' ? spot - strike : strike - spot;

/** What changes hands when contracts are exercised. Below 0 are those that were sold without being held. */
export function deliveryOf({ multiplier }: Asset, contract: OptionContract, contracts: Big) {
  const shares = contracts.abs().times(multiplier);
  const price = new Big(contract.strike);
  const side: Order['side'] = (contract.type === 'CALL') === contracts.gt(0) ? 'BUY' : 'SELL';
  return { side, shares, price, money: toCents(shares.times(price)) };
}

type Amount = Pick<Move, 'unit' | 'amount'>;

function trade(
  account: BrokerageAccount,
  side: Order['side'],
  units: Amount,
  money: Amount,
): Move[] {
  const positions = positionsPot(account);
  const cash = cashPot(account);
  return side === 'BUY'
    ? [
        { from: 'market', to: positions, ...units },
        { from: cash, to: 'market', ...money },
      ]
    : [
        { from: positions, to: 'market', ...units },
        { from: 'market', to: cash, ...money },
      ];
}

/** The shares are traded at the agreed price, whatever they cost by now, as the contracts go: both or neither. */
export function deliver(
  world: World,
  account: BrokerageAccount,
  asset: Asset,
  contract: OptionContract,
  { contracts, id }: { contracts: Big; id: string },
): void {
  const { side, shares, price, money } = deliveryOf(asset, contract, contracts);
  const traded = { unit: contract.underlying.id, amount: shares };
  const ended = { unit: asset.id, amount: contracts.abs() };
  const positions = positionsPot(account);
  book(world, { kind: contracts.gt(0) ? 'exercise' : 'assignment', id, price }, [
    ...trade(account, side, traded, { unit: asset.currency, amount: money }),
    contracts.gt(0)
      ? { from: positions, to: 'market', ...ended }
      : { from: 'market', to: positions, ...ended },
  ]);
}

/** The customer asked for none of this, but finds it among the orders. Answers the order's id. */
function recordEnd(
  world: World,
  { id: account, owner }: BrokerageAccount,
  asset: string,
  { money, ...draft }: Pick<Order, 'side' | 'units' | 'price'> & { money: Big },
): string {
  const order = addOrder(world, {
    ...draft,
    account,
    owner,
    parts: [{ asset, percentage: 100 }],
    type: 'EXERCISE_DERIVATIVE',
    status: 'EXECUTED',
    hold: new Big(0),
  });
  fillWithoutFee(world, order, money);
  return order.id;
}

/** Whoever bought contracts from the customer exercises them, unless there isn't enough to trade the shares with. */
function assign(
  world: World,
  account: BrokerageAccount,
  asset: Asset,
  contract: OptionContract,
  contracts: Big,
): boolean {
  const { shares: units, ...rest } = deliveryOf(asset, contract, contracts);
  const { side, money } = rest;
  // The cash that was set aside in other currencies may have lost in value.
  if (side === 'BUY' && !gather(world, account, money, asset.currency)) return false;
  const id = recordEnd(world, account, contract.underlying.id, { ...rest, units });
  deliver(world, account, asset, contract, { contracts, id });
  return true;
}

/** No order tells of it, since nothing is paid. Leads to the list in which the contract still stands. */
const tellWorthless = (world: World, { owner }: BrokerageAccount, { name }: Asset) =>
  notify(world, owner, {
    type: 'OPTION_POSITION_EXPIRY',
    title: ['Option expired', '期權已到期'],
    body: [`${name} has expired and was worth nothing.`, `${name} 已到期，價值為零。`],
    link: `${GOTO_LINKS[ActRoutes.OPTION_HOLDINGS]}&status=EXPIRED`,
  });

/** Pays what contracts are worth at their end: to their holder, or by the customer who sold them. */
function payOut(
  world: World,
  account: BrokerageAccount,
  asset: Asset,
  contracts: Big,
  worth: Big,
): void {
  const { id: unit, currency } = asset;
  const units = contracts.abs();
  const side = contracts.gt(0) ? 'SELL' : 'BUY';
  const due = toCents(units.times(worth));
  // Nobody pays more than they have. The rest is the broker's loss.
  const all = totalIn(world, cashOf(world, account), currency);
  const money = side === 'BUY' ? smaller(due, all) : due;
  if (side === 'BUY') gather(world, account, money, currency);
  const id = money.gt(0) ? recordEnd(world, account, unit, { side, units, money }) : undefined;
  book(
    world,
    { kind: 'expiry', id, price: money.div(units) },
    trade(account, side, { unit, amount: units }, { unit: currency, amount: money }),
  );
  if (worth.eq(0)) tellWorthless(world, account, asset);
}

/** At its end a contract is worth what exercising it would bring, or nothing. */
export function planExpiry(world: World, account: BrokerageAccount, asset: Asset): void {
  const { contract, multiplier, id } = asset;
  if (!contract) return;
  world.jobs.at(contract.expiry, () => {
    const contracts = balance(world, positionsPot(account), id);
    if (contracts.eq(0)) return;
    const gain = gainOf(contract, quoteOf(world, contract.underlying.id).price);
    const worth = new Big(Math.max(0, gain).toFixed(2)).times(multiplier);
    const isAssigned =
      contracts.lt(0) && worth.gt(0) && assign(world, account, asset, contract, contracts);
    if (!isAssigned) payOut(world, account, asset, contracts, worth);
  });
}
