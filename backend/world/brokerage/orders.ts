import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import type {
  OrderSideEnum,
  OrderStatusEnum,
  OrderTypeEnum,
  TimeInForceEnum,
} from '@/constants/money';
import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import { part } from '@backend/world/core/part';
import { isOpen } from '@backend/world/market/hours';

import { assetOf, type Asset } from './assets';
import type { Fees } from './fees';

interface Fill {
  time: number;
  asset: string;
  units: Big;
  /** Without fees. */
  money: Big;
  fees: Fees;
}

export interface Order {
  /** A number; later orders have greater ones. */
  id: string;
  account: string;
  /** Id of the customer. */
  owner: string;
  side: OrderSideEnum;
  /** What is traded, each with its percentage of the money. One, unless it is a basket. */
  parts: { asset: string; percentage: number }[];
  basket?: { identifier: string; name: string };
  type: OrderTypeEnum;
  /** One of the two. */
  units?: Big;
  value?: Big;
  /** Units that a sale by value keeps from being sold otherwise. */
  reserved?: Big;
  /** The limit, or what triggers a stop. */
  price?: Big;
  timeInForce?: TimeInForceEnum;
  status: OrderStatusEnum;
  placedAt: number;
  /** When it goes to the market: funds are bought together. */
  scheduledAt?: number;
  /** When it is filled, if it has to wait for the market. */
  executesAt?: number;
  /** When what isn't filled by then is cancelled. */
  expiresAt?: number;
  fills: Fill[];
  /** What a buy or an exercise keeps from being spent otherwise, in the order's currency. */
  hold: Big;
  /** When it ended without being filled, or with a part of it. */
  endedAt?: number;
  /** By itself: its time was over. */
  hasExpired?: boolean;
  /** Why it failed. */
  message?: string;
}

const orders = part(() => new Map<string, Order[]>());

/** Oldest first. */
export const ordersOf = (world: World, account: string): readonly Order[] =>
  orders(world).get(account) ?? [];

export function addOrder(world: World, draft: Omit<Order, 'id' | 'placedAt' | 'fills'>): Order {
  const all = orders(world);
  const id = String(newNumber(world));
  const order: Order = { ...draft, id, placedAt: world.clock.now(), fills: [] };
  const own = all.get(order.account);
  if (own) own.push(order);
  else all.set(order.account, [order]);
  return order;
}

/** A contract's end costs no fee. */
export function fillWithoutFee(world: World, { parts, units, fills }: Order, money: Big): void {
  const nothing = new Big(0);
  fills.push({
    time: world.clock.now(),
    asset: parts[0]?.asset ?? '',
    units: units ?? nothing,
    money,
    fees: { platform: nothing, others: {} },
  });
}

/** Bought or sold in the market. A contract that is exercised or expires is neither. */
export const isTrade = ({ type }: Order) => type !== 'EXERCISE_DERIVATIVE';

const open: readonly OrderStatusEnum[] = [
  'PENDING',
  'SUBMITTED',
  'SCHEDULED',
  'PARTIALLY_FILLED',
  'PENDING_CANCELLATION',
];
export const isOpenOrder = ({ status }: Order) => open.includes(status);

export function endOrder(world: World, order: Order, status: OrderStatusEnum): void {
  order.status = status;
  order.endedAt = world.clock.now();
}

export const assetsOf = ({ parts }: Order): Asset[] => parts.map(({ asset }) => assetOf(asset));

export const nameOf = ({ basket, parts }: Pick<Order, 'basket' | 'parts'>) =>
  basket?.name ?? assetOf(parts[0]?.asset ?? '').name;

/** Of all parts: baskets hold securities of one market. */
export const exchangeOf = ({ parts }: Pick<Order, 'parts'>) =>
  assetOf(parts[0]?.asset ?? '').country;
export const currencyOfOrder = (order: Pick<Order, 'parts'>): Currency =>
  EXCHANGE_CURRENCY[exchangeOf(order)];

export const isOption = ({ parts }: Pick<Order, 'parts'>) =>
  parts.some(({ asset }) => assetOf(asset).contract);

export const isMarketOpen = (world: World, order: Order) => isOpen(world, exchangeOf(order));

export const filledUnits = ({ fills }: Order) =>
  fills.reduce((sum, { units }) => sum.plus(units), new Big(0));
export const filledMoney = ({ fills }: Order) =>
  fills.reduce((sum, { money }) => sum.plus(money), new Big(0));
