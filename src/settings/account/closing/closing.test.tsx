import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { selectAccountNudges } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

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

test('an account with money in it stays open, and the customer hears why', async () => {
  const toast = jest.spyOn(ZUIToast, 'show');
  await openScreen('mei', Routes.CLOSE_ACCOUNT);
  await declare();
  await press('Close account');
  const reason = expect.stringMatching(/still money in your portfolios/);
  expect(toast).toHaveBeenCalledWith(reason, { type: 'error' });
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  await press('Back');
  expect(screen.getByText('Closing your account can’t be undone.')).toBeOnTheScreen();
});
