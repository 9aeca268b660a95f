import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { watchNetworkState } from '@/platform/networkState';
import { renderApp } from '@/testing/renderApp';
import { settle } from '@/testing/settle';

jest.mock('@/platform/networkState', () => ({ watchNetworkState: jest.fn() }));

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
async function change(...states: boolean[]) {
  const [tell] = jest.mocked(watchNetworkState).mock.calls[0] ?? [];
  await act(async () => states.forEach((isConnected) => tell?.(isConnected)));
}

test('without a connection the start leads on below one notice, which ends with "try again"', async () => {
  await change(false);
  renderApp();
  await settle();
  expect(stack()).toEqual([Routes.APP_INTRO, Routes.NO_INTERNET_CONNECTION]);
  await change(true, false, true, false);
  fireEvent.press(screen.getByRole('button', { name: /try again/i }));
  expect(stack()).toEqual([Routes.APP_INTRO, Routes.NO_INTERNET_CONNECTION]);

  await change(true);
  fireEvent.press(screen.getByRole('button', { name: /try again/i }));
  expect(stack()).toEqual([Routes.APP_INTRO]);
});
