import { ActRoutes } from '@/constants/routes';
import { openInstead, openScreen } from '@/testing/openScreen';

import { openEach } from './openEach';
import { basket, hongKong, money } from './rows';

test('money in and out', async () => {
  const { backend } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  await openEach(backend, money, openInstead);
});

test('a recommended basket', async () => {
  const { backend } = await openScreen('nora', ActRoutes.NOTIFICATIONS);
  await openEach(backend, basket, openInstead);
});

test('Hong Kong', async () => {
  const { backend } = await openScreen('chloe', ActRoutes.NOTIFICATIONS, undefined, (prepared) =>
    prepared.situation('plan transfer created', 'chloe'),
  );
  await openEach(backend, hongKong, openInstead);
});
