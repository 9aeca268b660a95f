import { act, screen } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';

import { OTPTimer } from './OTPTimer';

function start() {
  jest.useFakeTimers();
  const onTimerFinish = jest.fn();
  renderScreen(makeStore(), () => (
    <OTPTimer showTimer initialTimer={60} onTimerFinish={onTimerFinish} />
  ));
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  /** The phone holds all timers while the customer looks for the code in another app. */
  const beAway = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);
  return { onTimerFinish, pass, beAway };
}
afterEach(() => jest.useRealTimers());

test('the wait for another code goes on while the customer is in another app', () => {
  const { onTimerFinish, pass, beAway } = start();
  expect(screen.getByText('01:00')).toBeOnTheScreen();
  pass(2);
  beAway(50);
  pass(1);
  expect(screen.getByText('00:07')).toBeOnTheScreen();
  pass(7);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(onTimerFinish).not.toHaveBeenCalled();
  pass(1);
  expect(onTimerFinish).toHaveBeenCalledTimes(1);
});

test('whoever comes back after its end may ask for another at once', () => {
  const { onTimerFinish, pass, beAway } = start();
  beAway(300);
  pass(1);
  expect(onTimerFinish).toHaveBeenCalledTimes(1);
});
