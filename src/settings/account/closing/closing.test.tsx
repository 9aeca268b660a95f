import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { selectAccountNudges } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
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
});

test.each([
  ['portfolios', 'mei', /still money in your portfolios/],
  ['one dollar', 'ava', /brokerage account isn’t empty/],
])('an account with %s stays open, and the customer hears why', async (_, id, reason) => {
  const toast = jest.spyOn(ZUIToast, 'show');
  const { backend } = await openScreen(id, Routes.CLOSE_ACCOUNT);
  const deposit = { amount: 1, currency: 'AUD', transferType: 'WIRE_TRANSFER' };
  const path = { portfolioId: backend.customer(id).brokeragePortfolioId ?? '' };
  const app = await logIn(backend, id);
  await app('CONFIRM_DEPOSIT', deposit, { path });
  backend.clock.advance('5 minutes');
  await declare();
  await press('Close account');
  expect(toast).toHaveBeenCalledWith(expect.stringMatching(reason), { type: 'error' });
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  await press('Back');
  expect(screen.getByText('Closing your account can’t be undone.')).toBeOnTheScreen();
});
