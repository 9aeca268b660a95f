import { ActRoutes } from '@/constants/routes';
import { openInstead, openScreen } from '@/testing/openScreen';

import { openEach } from './openEach';
import { account } from './rows';

jest.mock('@/constants/build', () => ({
  ...jest.requireActual<object>('@/constants/build'),
  SHOW_NETWORK_CALLS: true,
}));

test('the account', async () => {
  const { backend } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  await openEach(backend, account, openInstead);
});
