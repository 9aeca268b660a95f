import { UserFlags } from '@/constants/flags';
import { selectUserFlag } from '@/store/user/selectors';
import { setUserFlag } from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { selectUnreadNotification } from './selectors';
import { fetchUnreadNotification } from './thunks';

const settled = () => new Promise((resolve) => setTimeout(resolve, 100));

test('what a demo customer was told long ago is no news', async () => {
  const { store } = await signIn(createBackend(), 'grace');
  store.dispatch(fetchUnreadNotification());
  await settled();
  expect(selectUnreadNotification(store.getState())).toBeNull();
  expect(selectUserFlag(store.getState(), UserFlags.HAS_UNREAD_NOTIFICATIONS)).toBe(false);
});

test('the newest notification is unread until the customer has looked at the list', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  const look = async (lastSeenAt: string | null) => {
    const flag = UserFlags.NOTIFICATION_LAST_SEEN_AT;
    store.dispatch(setUserFlag({ flag, value: lastSeenAt }));
    store.dispatch(fetchUnreadNotification());
    await settled();
    const newest = selectUnreadNotification(store.getState());
    return {
      time: newest?.dateTimeUTC,
      isMarked: selectUserFlag(store.getState(), UserFlags.HAS_UNREAD_NOTIFICATIONS),
    };
  };
  const { time, isMarked } = await look(null);
  expect([time, isMarked]).toEqual([expect.any(String), true]);
  const before = new Date(Date.parse(time ?? '') - 1000).toISOString();
  expect(await look(before)).toEqual({ time, isMarked: true });
  expect(await look(time ?? null)).toEqual({ time: undefined, isMarked: false });
});
