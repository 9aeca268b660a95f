import { act, fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes } from '@/constants/routes';
import { logoutUser } from '@/store/account/logout';
import { setHasSentTwice } from '@/store/ui/slice';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

afterEach(() => jest.useRealTimers());

test('what was sent twice is told until it is closed, and to nobody else', async () => {
  const { store } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  const find = () => screen.queryByText(/counts once\. To get another one, send it again\.$/);
  const tell = () => act(() => void store.dispatch(setHasSentTwice(true)));
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  tell();
  act(() => jest.advanceTimersByTime(60_000));
  expect(find()).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(find()).not.toBeOnTheScreen();

  tell();
  await act(() => store.dispatch(logoutUser()));
  await settle();
  expect(find()).not.toBeOnTheScreen();
});
