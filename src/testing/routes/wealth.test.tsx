import { ActRoutes } from '@/constants/routes';
import { openInstead, openScreen } from '@/testing/openScreen';

import { openEach } from './openEach';
import { cash, wealth, wealthStates } from './rows';

test('managed portfolios', async () => {
  const { backend } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  await openEach(backend, wealth, openInstead);
});

test('managed portfolios in other states', async () => {
  const { backend } = await openScreen('siti', ActRoutes.NOTIFICATIONS, undefined, (prepared) =>
    prepared.situation('deposit being invested', 'siti'),
  );
  await openEach(backend, wealthStates, openInstead);
});

test('cash', async () => {
  const { backend } = await openScreen('wei', ActRoutes.NOTIFICATIONS);
  await openEach(backend, cash, openInstead);
});
