/*
 * Checks whether a run of timers leaves the modal open and how often it calls `onUnmount`. Each
 * case renders without a timer, passes its timers in turn, then moves the fake clock on by 3000
 * milliseconds.
 */
import { act, render, screen } from '@testing-library/react-native';

import { ActThankYouModal } from './ActThankYouModal';

jest.mock('./Success', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { Success: ({ visible }: { visible: boolean }) => visible && <Text>Thanks</Text> };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// With [3000, -1] the second timer clears the pending timeout of the first, so no dismissal is
// reported.
it.each([
  { timers: [3000], isOpen: false, dismissals: 1 },
  { timers: [-1, -2], isOpen: false, dismissals: 1 },
  { timers: [3000, -1], isOpen: true, dismissals: 0 },
])('after the timers $timers it is open: $isOpen', ({ timers, isOpen, dismissals }) => {
  const onUnmount = jest.fn();
  render(<ActThankYouModal />);
  for (const timer of timers)
    screen.rerender(<ActThankYouModal timer={timer} onUnmount={onUnmount} />);
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('Thanks') !== null).toBe(isOpen);
  expect(onUnmount).toHaveBeenCalledTimes(dismissals);
});
