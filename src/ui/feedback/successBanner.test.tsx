import { selectNotificationBanner } from '@/localisation/store/selectors';
import { makeStore } from '@/store/makeStore';

import { showSuccessNotificationBanner } from './successBanner';

test('a second banner takes the place of the first, for its own time', () => {
  jest.useFakeTimers();
  const store = makeStore();
  const banner = () => selectNotificationBanner(store.getState());
  showSuccessNotificationBanner('Saved', '');
  jest.advanceTimersByTime(1000);
  showSuccessNotificationBanner('Sent', '');
  jest.advanceTimersByTime(2999);
  expect(banner()).toMatchObject({ open: true, title: 'Sent' });
  jest.advanceTimersByTime(1);
  expect(banner()).toMatchObject({ open: false, title: '' });
  jest.useRealTimers();
});
