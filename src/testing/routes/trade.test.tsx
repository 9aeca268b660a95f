import { ActRoutes } from '@/constants/routes';
import { openInstead, openScreen } from '@/testing/openScreen';

import { openEach } from './openEach';
import { australia, trade } from './rows';

test('the brokerage', async () => {
  const { backend } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  await openEach(backend, trade, openInstead);
});

test('Australia', async () => {
  const { backend } = await openScreen('olivia', ActRoutes.NOTIFICATIONS, undefined, (prepared) =>
    prepared.situation('documents to edit', 'olivia'),
  );
  await openEach(backend, australia, openInstead);
});
