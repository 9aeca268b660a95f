/*
 * Presses the buttons on a fake clock to check the throttle, the wait for an answer that is still
 * pending, the busy state and the colours of the theme. Each test starts at 10,000, and the
 * buttons are found by their accessible names, so a lost name fails a test too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { pressThrottle } from '@/ui/hooks/useThrottleFunction';
import { darkColors, lightColors } from '@/ui/theme/tokens';
import { darkTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { AnimatedRipple } from './AnimatedRipple';
import { ZelButton } from './ZelButton';
import { ZelIconButton } from './ZelIconButton';
import { ZUIButton } from './ZUIButton';

/**
 * `time` is a point on the fake clock, not a delay, and is set before the press.
 */
const pressAt = (time: number, name: string) => {
  jest.setSystemTime(time);
  fireEvent.press(screen.getByRole('button', { name }));
};

beforeEach(() => void jest.useFakeTimers({ now: 10_000 }));
// `pressThrottle` is shared by the whole module and one test sets it to 0; without this, later
// tests would run unthrottled.
afterEach(() => {
  pressThrottle.time = 1_000;
  jest.useRealTimers();
});

test('a second press within a second does nothing', () => {
  const onPress = jest.fn();
  render(<ZelButton onPress={onPress}>Buy</ZelButton>);
  // 10,999 is still 999 after the first press, while 11,000 is exactly 1,000 after it and counts.
  // The presses that were turned away don't restart the wait.
  [10_000, 10_300, 10_999].forEach((time) => pressAt(time, 'Buy'));
  expect(onPress).toHaveBeenCalledTimes(1);
  pressAt(11_000, 'Buy');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('keys that are typed fast lose no press', () => {
  const onPress = jest.fn();
  render(<AnimatedRipple role="button" aria-label="7" throttleTime={0} onPress={onPress} />);
  [10_000, 10_010, 10_020].forEach((time) => pressAt(time, '7'));
  expect(onPress).toHaveBeenCalledTimes(3);
});

test('what is being sent is not sent again, however long it takes', async () => {
  // With the throttle off, only the pending promise can hold back the press at 40,000.
  pressThrottle.time = 0;
  let answer = () => {};
  // `answer` becomes the resolver of the latest promise once the button is pressed, so it has to
  // be called after that.
  const onPress = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  render(<ZUIButton onPress={onPress}>Withdraw</ZUIButton>);
  [10_000, 40_000].forEach((time) => pressAt(time, 'Withdraw'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // Lets what waits on the promise finish before the next press.
  await act(async () => answer());
  pressAt(40_001, 'Withdraw');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a busy button keeps its name, says that it is busy and takes no press', () => {
  const onPress = jest.fn();
  render(
    <View>
      <ZUIButton showLoader onPress={onPress}>
        Sell
      </ZUIButton>
      <ZelButton showLoader onPress={onPress}>
        Buy
      </ZelButton>
      <ZelIconButton loading aria-label="Add" size="large" icon={PlusHeavy} onPress={onPress} />
    </View>,
  );
  for (const name of ['Sell', 'Buy', 'Add']) {
    expect(screen.getByRole('button', { name, busy: true, disabled: true })).toBeOnTheScreen();
    pressAt(20_000, name);
  }
  expect(onPress).not.toHaveBeenCalled();
});

// 'Day' stands outside the provider and shows the light colours that apply without one.
test('a button on a dark surface takes the colours of the dark theme', () => {
  render(
    <>
      <ZelButton onPress={jest.fn()}>Day</ZelButton>
      <ThemeProvider theme={darkTheme}>
        <ZelButton onPress={jest.fn()}>Night</ZelButton>
      </ThemeProvider>
    </>,
  );
  const fills = ['Day', 'Night'].map((name) => screen.getByRole('button', { name }));
  expect(fills[0]).toHaveStyle({ backgroundColor: lightColors.primaryPrimary });
  expect(fills[1]).toHaveStyle({ backgroundColor: darkColors.primaryPrimary });
});
