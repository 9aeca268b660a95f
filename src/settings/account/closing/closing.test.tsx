import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { selectAccountNudges } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { whileAway } from '@/testing/whileAway';
import { toasts } from '@/ui/feedback/toastQueue';
import { logIn } from '@backend/testing';

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

/** As far as the last question. */
async function declare() {
  await press('Continue');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'All of this is done' }));
  await press('Continue');
}

test('the request is sent once, stays through a new visit, and can be taken back', async () => {
  const { backend, store } = await openScreen('ava', Routes.CLOSE_ACCOUNT);
  const sent = watchBodies(backend, 'ACCOUNT_STATUS', 'PATCH');
  await declare();
  const confirm = screen.getByRole('button', { name: 'Close account' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await settle();
  expect(sent).toEqual([{ status: 'DELETION_REQUESTED' }]);
  await press('Back to home');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  const notices = () => selectAccountNudges(store.getState());
  expect(notices()).toHaveLength(1);

  act(() => navigation.navigate(Routes.CLOSE_ACCOUNT));
  await settle();
  await press('Cancel request');
  expect(backend.customer('ava').status).toBe('ACTIVE');
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(Routes.CLOSE_ACCOUNT);
  expect(notices()).toEqual([]);
  expect(screen.getByText(/Your account stays open/)).toBeOnTheScreen();
});

test.each([
  ['Singapore', 'arjun'],
  ['Hong Kong', 'yuki'],
  ['Australia', 'ava'],
])(
  'the home in %s tells that the account is being closed, and asks for no money',
  async (_region, id) => {
    await openScreen(id, Routes.DASHBOARD, undefined, (backend) => {
      backend.customer(id).status = 'DELETION_REQUESTED';
    });
    await screen.findByText('Your account is being closed');
    expect(screen.queryByText(/almost ready|almost there|add funds now/i)).toBeNull();
  },
);

test('who has asked already reads what is still in the way, until it is gone', async () => {
  const { backend } = await openScreen('olivia', Routes.CLOSE_ACCOUNT, undefined, (world) => {
    world.customer('olivia').status = 'DELETION_REQUESTED';
    world.situation('no holdings', 'olivia');
  });
  expect(screen.getByText(/brokerage account isn’t empty/)).toBeOnTheScreen();
  expect(screen.queryByText(/up to 5 business days/)).toBeNull();
  await whileAway(() => backend.situation('balance zero', 'olivia'));
  expect(screen.queryByText(/brokerage account isn’t empty/)).toBeNull();
});

test.each([
  ['money in portfolios', 'siti', /still money in your portfolios/],
  ['one dollar', 'ava', /brokerage account isn’t empty/],
])('an account with %s stays open, and the customer hears why', async (_, id, reason) => {
  const { backend } = await openScreen(id, Routes.CLOSE_ACCOUNT);
  const deposit = { amount: 1, currency: 'AUD', transferType: 'WIRE_TRANSFER' };
  const path = { portfolioId: backend.customer(id).brokeragePortfolioId ?? '' };
  const app = await logIn(backend, id);
  await app('CONFIRM_DEPOSIT', deposit, { path });
  backend.clock.advance('5 minutes');
  await declare();
  await press('Close account');
  // It stays for longer than its text takes to read, or until it is closed.
  expect(screen.getByText(reason)).toBeOnTheScreen();
  expect(toasts.getShown()?.record.duration).toBe('notice');
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
  // Whoever tries again has read it: the next answer doesn't wait behind it.
  const shown = toasts.getShown()?.record;
  await press('Continue');
  await press('Close account');
  await waitFor(() => expect(toasts.getShown()?.record).not.toBe(shown));
  await press('Back');
  expect(screen.getByText('Closing your account can’t be undone.')).toBeOnTheScreen();
});
