import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { pressThrottle } from '@/ui/hooks/useThrottleFunction';

import { ZUIToast } from './ZUIToast';

beforeEach(() => {
  jest.useFakeTimers();
  pressThrottle.time = 0;
});
afterEach(() => {
  jest.useRealTimers();
  pressThrottle.time = 1_000;
});

it('loses what is shown before its host stands', () => {
  ZUIToast.show('Too early');
  render(<ZUIToast />);
  expect(screen.queryByText('Too early')).not.toBeOnTheScreen();
});

it('runs the button of a toast once, and goes on with the next', () => {
  const retry = jest.fn();
  render(<ZUIToast />);
  act(() => {
    ZUIToast.show('Unable to save', { variant: 'variant3', ctaText: 'Retry', ctaPress: retry });
    ZUIToast.show('Saved', { variant: 'variant2' });
  });
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(retry).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByText('Unable to save')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByText('Saved')).not.toBeOnTheScreen();
});
