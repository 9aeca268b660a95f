/*
 * Tests what happens to option contracts and their orders at expiry, by moving the world's clock.
 * One test sells a put and then makes its cover too small, to see that the cash runs out without
 * going below zero. The other checks that a waiting order ends at the moment of expiry, whether or
 * not the market is open.
 */
import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';
import { checkWorld } from '@backend/world/core/check';
import { balance, book } from '@backend/world/core/ledger';
import { findCustomer } from '@backend/world/customer/customers';
import { dollarRates } from '@backend/world/market/forex';
import { declareHoliday } from '@backend/world/market/hours';
import { findContract } from '@backend/world/market/options';
import { setPrice } from '@backend/world/market/prices';

import { placeOrder } from './placing';

/** A customer with some more cash, and a put that can be traded. */
function begin(hours: 'always' | 'real', unit: Currency, amount: number) {
  // The hours decide whether the market is open all the time or keeps real hours, in which a
  // holiday matters.
  const world = createWorld({ ...defaults, hours });
  const daniel = findCustomer(world, 'daniel');
  const contract = findContract('NVDA260320P00140000:US');
  if (!daniel || !contract) throw new Error('the world has changed');
  const cash = `cash:${daniel.brokeragePortfolioId}` as const;
  const deposit = { from: 'outside', to: cash, unit, amount: new Big(amount) } as const;
  // Booked straight into the ledger, so the cash is there before the first order.
  book(world, { kind: 'deposit' }, [deposit]);
  const one = { parts: [{ asset: contract.id, percentage: 100 }], units: new Big(1) };
  return { world, daniel, contract, cash, one };
}

it('takes no more than there is, when the cash behind a sold put has lost in value', () => {
  const { world, daniel, contract, cash, one } = begin('always', 'SGD', 19_000);
  placeOrder(world, daniel, { side: 'SELL', type: 'MARKET', ...one });
  world.clock.advance('5 seconds');

  // Both changes must come after the sale, which needed enough cash as cover. Now the put costs
  // nearly its whole strike, while the SGD behind it buys fewer dollars.
  dollarRates(world).SGD = 3;
  setPrice(world, 'NVDA:US', 1);
  // Reaching the expiry runs the job that settles the contract.
  world.clock.set(contract.expiry);
  expect(balance(world, `positions:${daniel.brokeragePortfolioId}`, contract.id).eq(0)).toBe(true);
  // A few cents may be left over, so this doesn't ask for exactly zero.
  expect(balance(world, cash, 'SGD').toNumber()).toBeLessThan(0.05);
  expect(() => checkWorld(world)).not.toThrow();
});

it.each([
  ['stays open', 'always'],
  ['has a holiday', 'real'],
] as const)('ends an order for a contract with it, also when the market %s', (_what, hours) => {
  const { world, daniel, contract, one } = begin(hours, 'USD', 1000);
  setPrice(world, 'NVDA:US', 100);
  world.clock.set('2026-03-20T10:00:00Z');
  if (hours === 'real') declareHoliday(world, 'US');
  const price = new Big(1);
  const order = placeOrder(world, daniel, { side: 'BUY', type: 'LIMIT', price, ...one });
  // The last instant before the end. The order must still be waiting here, or the cancellation
  // below wouldn't show that the expiry caused it.
  world.clock.set(contract.expiry - 1);
  expect(order.status).toBe('PENDING');
  world.clock.set(contract.expiry);
  expect(order).toMatchObject({ status: 'CANCELLED', hasExpired: true });
});
