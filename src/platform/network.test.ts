import { fetch } from 'expo/fetch';

import { STARTUP_REQUEST_TIMEOUT } from '@/constants/limits';

import { FastFetch } from './network';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const never = new Promise<never>(() => {});

test.each([
  ['that is never answered', never],
  ['whose body never ends', Promise.resolve({ ok: true, text: () => never })],
])('a request %s is given up', async (_, answer) => {
  jest.mocked(fetch).mockReturnValue(answer as never);
  const failed = jest.fn();
  FastFetch.get('http://local/init', {}).catch(failed);
  await jest.advanceTimersByTimeAsync(STARTUP_REQUEST_TIMEOUT - 1);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalled();
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});
