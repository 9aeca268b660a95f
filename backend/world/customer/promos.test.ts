import { expectConsoleError } from '@/testing/consoleErrors';
import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';

import { type Customer, findCustomer } from './customers';
import { applyPromo, playPromo } from './promos';
import { payReward } from './rewards';

jest.mock('./rewards', () => ({
  ...jest.requireActual<object>('./rewards'),
  payReward: jest.fn(() => true),
}));

test('a reward that can’t be paid is tried again a day later, and keeps no other back', () => {
  const world = createWorld(defaults);
  const customer = findCustomer(world, 'mei') as Customer;
  jest.mocked(payReward).mockImplementationOnce(() => {
    throw new Error('no price');
  });
  expectConsoleError('no price');
  // It has two rewards.
  playPromo(world, customer, { code: 'SUMMER', daysAgo: 1 });
  world.jobs.runDue();
  expect(customer.promos?.[0]?.states).toEqual(['ACTIVE', 'CREDITED']);
  world.clock.advance('3 days');
  expect(customer.promos?.[0]?.states).toEqual(['CREDITED', 'CREDITED']);
  expect(payReward).toHaveBeenCalledTimes(3);
});

test.each([
  [0, 'CREDITED'],
  [2, 'EXPIRED'],
])('what is asked for counts until the end of the last day (%i days later: %s)', (late, state) => {
  const world = createWorld(defaults);
  const customer = findCustomer(world, 'mei') as Customer;
  jest.mocked(payReward).mockReturnValue(false);
  applyPromo(world, customer, 'WELCOME');
  world.clock.advance(`${90 + late} days`);
  jest.mocked(payReward).mockReturnValue(true);
  world.clock.advance('2 days');
  expect(customer.promos?.[0]?.states).toEqual([state]);
});
