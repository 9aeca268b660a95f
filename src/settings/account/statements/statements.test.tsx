import { fireEvent, screen } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { viewPdf } from '@/services/documents';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

jest.mock('@/services/documents');

test('statements that couldn’t be loaded aren’t taken for none', async () => {
  await openScreen('mei', Routes.ACCOUNT_STATEMENTS, undefined, ({ faults }) =>
    faults.next('ACCOUNT_STATEMENTS', { status: 500 }),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  // The month before the one that has begun
  expect(screen.getByText('February')).toBeOnTheScreen();
  const view = jest
    .mocked(viewPdf)
    .mockImplementation(async (_url, _name, _title, _text, done) => done());
  fireEvent.press(screen.getByRole('button', { name: 'Download' }));
  await settle();
  const [url, name] = view.mock.lastCall ?? [];
  expect([url?.split('/').at(-1), name]).toEqual([
    'account-statement-2026-2.pdf',
    'Feb 2026 Account statement.pdf',
  ]);
});
