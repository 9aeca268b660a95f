import type { World } from '@backend/world';
import { latestOf, type Movement, movementsOf } from '@backend/world/core/movements';
import { type Order, ordersOf } from '@backend/world/brokerage/orders';
import { assetOf } from '@backend/world/brokerage/assets';
import { portfolioIn } from '@backend/world/funding/transit';

import type { Customer } from './customers';
import { type Notice, noticesOf } from './notices';

const titles: Partial<Record<Movement['kind'], [type: Notice['type'], title: string]>> = {
  deposit: ['FUNDS_ADD_SUCCESS', 'Your money has arrived'],
  withdrawal: ['FUNDS_WITHDRAWAL_SUCCESS', 'Your money has been paid out'],
  transfer: ['FUNDS_ADD_SUCCESS', 'Your transfer is complete'],
  dividend: ['FUNDS_CASH_DIVIDEND_SUCCESS', 'You have received a dividend'],
  reward: ['FUNDS_BONUS_ADD_SUCCESS', 'You have received a reward'],
};

function tellMovement(world: World, movement: Movement): Notice[] {
  const { id, kind, state, currency, amount, to, from } = movement;
  const found = titles[kind];
  if (!found || state !== 'completed') return [];
  const portfolio = portfolioIn(world, to) ?? portfolioIn(world, from);
  const [type, title] = found;
  return [
    {
      id: `movement-${id}`,
      time: latestOf(movement),
      type,
      title,
      body: `${currency} ${amount.toFixed(2)}: ${portfolio?.name ?? 'Brokerage account'}`,
    },
  ];
}

function tellOrder({ id, status, side, basket, parts, fills, placedAt, message }: Order): Notice[] {
  const name = basket?.name ?? assetOf(parts[0]?.asset ?? '').name;
  const time = fills.at(-1)?.time ?? placedAt;
  const isBuy = side === 'BUY';
  if (status === 'EXECUTED')
    return [
      {
        id: `order-${id}`,
        time,
        type: isBuy ? 'ORDER_BUY_SUCCESS' : 'ORDER_SELL_SUCCESS',
        title: 'Order filled',
        body: `You have ${isBuy ? 'bought' : 'sold'} ${name}.`,
      },
    ];
  if (status !== 'FAILED') return [];
  return [
    {
      id: `order-${id}`,
      time,
      type: isBuy ? 'ORDER_BUY_FAILED' : 'ORDER_SELL_FAILED',
      title: 'Order not filled',
      body: `${name}: ${message ?? 'The order could not be filled.'}`,
    },
  ];
}

/** Everything worth telling, newest first. */
export const notificationsOf = (world: World, customer: Customer): Notice[] =>
  [
    ...noticesOf(world, customer.id),
    ...movementsOf(world, customer.id).flatMap((movement) => tellMovement(world, movement)),
    ...ordersOf(world, customer.brokeragePortfolioId ?? '').flatMap(tellOrder),
  ].toSorted((one, other) => other.time - one.time);
