import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { resetAppAction } from '@/store/actions';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-04-26', 0],
  ['2026-04-27', 1],
])('the end of a term is told a week before it (%s: %i)', async (day, count) => {
  await openScreen('chloe', Routes.DASHBOARD, undefined, (backend) => {
    // Her terms began before the time that follows.
    backend.possessions('chloe');
    backend.clock.set(`${day}T03:00Z`);
    const doNotFake = ['nextTick', 'setImmediate', 'queueMicrotask'] as const;
    jest.useFakeTimers({ now: backend.clock.now(), doNotFake: [...doNotFake] });
  });
  expect(screen.queryAllByText('美元儲備 matures on 4 May 2026')).toHaveLength(count);
});

test('an agreement that was accepted isn’t asked for by the next start', async () => {
  const { store } = await openScreen('siti', Routes.MP_HOME_TAB, undefined, (backend) =>
    backend.situation('new contract', 'siti'),
  );
  fireEvent.press(await screen.findByText('I Agree'));
  expect(await screen.findByText('Contract Accepted')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('I Agree')).toBeNull());
  act(() => void store.dispatch(resetAppAction()));
  await settle();
  expect(screen.queryByText('I Agree')).toBeNull();
});
