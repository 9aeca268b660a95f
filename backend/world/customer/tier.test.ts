import Big from 'big.js';

import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';
import { send } from '@backend/world/funding/transit';
import { playPortfolio } from '@backend/world/managed/fixture';

import { type Customer, findCustomer } from './customers';
import { isPreQualified } from './tier';

const { CASH, PLOVA_HK_HKD } = PORTFOLIO_TYPES;

test.each([
  ['victor', CASH, 900_000, false],
  ['victor', CASH, 1_100_000, true],
  ['yuki', PLOVA_HK_HKD, 7_900_000, false],
  ['yuki', PLOVA_HK_HKD, 8_000_000, true],
])('whether %s qualifies by %s of %i: %s', (id, type, deposit, isEnough) => {
  const world = createWorld(defaults);
  const customer = findCustomer(world, id) as Customer;
  playPortfolio(world, customer, { id: 190_003, type, name: 'First', daysAgo: 9, deposit });
  world.jobs.runDue();
  expect(isPreQualified(world, customer)).toBe(isEnough);
});

test('what is on its way from one portfolio to another counts as well', () => {
  const world = createWorld(defaults);
  const customer = findCustomer(world, 'victor') as Customer;
  const [from, to] = [190_003, 190_004];
  for (const [id, deposit] of [[from, 1_100_000] as const, [to, 1] as const])
    playPortfolio(world, customer, { id, type: CASH, name: 'Cash', daysAgo: 9, deposit });
  world.jobs.runDue();
  const move = { kind: 'transfer', from: `portfolio:${from}`, to: `portfolio:${to}` } as const;
  const amount = { amount: new Big(1_000_000), currency: 'SGD' } as const;
  send(world, { owner: customer.id, ...move, ...amount }, [['processing', 0]]);
  expect(isPreQualified(world, customer)).toBe(true);
});
