import { fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';

test('the cash names the buying power wherever it is opened', async () => {
  await openScreen('olivia', ActRoutes.MANAGE_FUNDS, undefined);
  fireEvent.press(screen.getByRole('button', { name: 'Cash balance' }));
  await settle();
  expectPage('Total A$29,735.70 Buying power A$29,438.72');
});
