import { expectConsoleError } from '@/testing/consoleErrors';
import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';

import { type Customer, findCustomer } from './customers';
import { playPromo } from './promos';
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
