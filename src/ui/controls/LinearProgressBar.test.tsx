/*
 * Runs the bar on fake timers and reads its state through the ref.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { LinearProgressBar } from './LinearProgressBar';

test('the bar tells when it is full, and stays so', () => {
  jest.useFakeTimers();
  const bar = createRef<{ progressComplete: boolean }>();
  render(<LinearProgressBar ref={bar} />);
  // One `act` for each step, because the next timeout is set only by the effect that follows a
  // render.
  const isFullAfter = (steps: number) => {
    for (let step = 0; step < steps; step += 1) act(() => jest.advanceTimersByTime(500));
    return bar.current?.progressComplete;
  };
  // The calls share one bar, so the totals are 10, 11 and 31 steps.
  expect([isFullAfter(10), isFullAfter(1), isFullAfter(20)]).toEqual([false, true, true]);
  jest.useRealTimers();
});
