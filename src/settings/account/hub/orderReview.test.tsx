import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { logoutUser } from '@/store/account/logout';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { logIn } from '@/testing/signIn';

test('the order review is what the server has heard of, also after the next login', async () => {
  const { backend, store } = await openScreen('mei', ActRoutes.SETTINGS);
  const review = () => screen.getByRole('switch', { name: 'Order review' });
  const toggle = async () => {
    fireEvent.press(review());
    await settle();
  };
  backend.faults.next('USER_ACCOUNT_METADATA', { status: 500 });
  await toggle();
  expect(review()).toBeChecked();
  expect(screen.getByText(/couldn’t change the order review/)).toBeOnTheScreen();

  await toggle();
  expect(review()).not.toBeChecked();
  await act(() => store.dispatch(logoutUser()));
  await act(() => logIn(store, backend, 'mei'));
  await settle();
  act(() => navigation.navigate(ActRoutes.SETTINGS));
  await settle();
  expect(review()).not.toBeChecked();
});

test('switched off and on again without an answer, it is on, also after the next login', async () => {
  const { backend, store } = await openScreen('mei', ActRoutes.SETTINGS);
  const review = () => screen.getByRole('switch', { name: 'Order review' });
  const lost = { method: 'PUT', answer: 'lost' } as const;
  for (let tap = 0; tap < 2; tap++) {
    backend.faults.next('USER_ACCOUNT_METADATA', lost);
    fireEvent.press(review());
  }
  await settle();
  expect(review()).toBeChecked();
  // The server has taken this one, and only its answer is lost.
  backend.faults.next('USER_ACCOUNT_METADATA', lost);
  fireEvent.press(review());
  await settle();
  expect(review()).toBeChecked();
  await act(() => store.dispatch(logoutUser()));
  await act(() => logIn(store, backend, 'mei'));
  await settle();
  act(() => navigation.navigate(ActRoutes.SETTINGS));
  await settle();
  expect(review()).toBeChecked();
});
