import { fireEvent, screen } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

test('statements that couldn’t be loaded aren’t taken for none', async () => {
  await openScreen('mei', Routes.ACCOUNT_STATEMENTS, undefined, ({ faults }) =>
    faults.next('ACCOUNT_STATEMENTS', { status: 500 }),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(screen.getByRole('button', { name: 'Download' })).toBeOnTheScreen();
});
