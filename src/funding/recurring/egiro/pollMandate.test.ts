import type { MandateStatus } from '@/funding/recurring/store/egiroStatuses';

import { pollMandate } from './pollMandate';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each reply takes 100 ms. */
function poll(replies: (MandateStatus | 'fails')[], maxAttempts?: number) {
  const run = { asked: 0, ends: [] as string[] };
  const end = (name: string) => () => run.ends.push(name);
  const options = {
    mandateId: '1',
    maxAttempts,
    onSuccess: end('linked'),
    onInactiveMandate: end('refused'),
    onFailure: end('failed'),
    onPollingAttemptsExceeded: end('gave up'),
  };
  const stop = pollMandate(options, (answered, failed) => {
    const status = replies[run.asked++] ?? 'PENDING';
    setTimeout(() => (status === 'fails' ? failed() : answered({ status })), 100);
  });
  return { run, stop };
}

test.each<[Parameters<typeof poll>[0], number | undefined, string]>([
  [['PENDING', 'PENDING', 'PENDING', 'ACTIVE'], undefined, 'linked'],
  [['INACTIVE'], 2, 'refused'],
  [['PENDING', 'PENDING'], 2, 'gave up'],
  [['fails', 'PENDING', 'ACTIVE'], 2, 'linked'],
  [['fails', 'PENDING', 'fails'], 0, 'failed'],
])('%j with a limit of %s ends as "%s"', (replies, maxAttempts, end) => {
  const { run } = poll(replies, maxAttempts);
  jest.advanceTimersByTime(60_000);
  expect(run).toEqual({ asked: replies.length, ends: [end] });
});

test.each(['PENDING', 'ACTIVE', 'fails'] as const)('"%s" after the stop is dropped', (reply) => {
  const { run, stop } = poll([reply]);
  stop();
  jest.advanceTimersByTime(60_000);
  expect(run).toEqual({ asked: 1, ends: [] });
});
