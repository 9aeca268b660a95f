/*
 * Checks when `Announced` speaks and with which words, by spying on the platform's announcement
 * call. Speech waits for a pause, so each test runs the timers after rendering and then compares
 * everything said so far.
 */
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, Text, View } from 'react-native';

import { Announced } from './Announced';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const announced = () => announce.mock.calls.map(([text]) => text);

// The fake timers have to be in place before a test renders, or the pause would run on the real
// clock. The spy is shared, so its calls are cleared.
beforeEach(() => {
  jest.useFakeTimers();
  announce.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Covers nested text, which must be read in one piece, and a line that vanishes: 90 reads "Total
 * 90% 10% left", 100 just "Total 100%".
 */
const total = (share: number) => (
  <View>
    <Text>
      Total <Text>{share}</Text>%
    </Text>
    {share !== 100 && <Text>{100 - share}% left</Text>}
  </View>
);

test('what appears is said once, and again when it has changed', () => {
  const { rerender } = render(<Announced>{total(90)}</Announced>);
  act(() => jest.runAllTimers());
  rerender(<Announced>{total(90)}</Announced>);
  act(() => jest.runAllTimers());
  expect(announced()).toEqual(['Total 90% 10% left']);
  rerender(<Announced>{total(100)}</Announced>);
  act(() => jest.runAllTimers());
  expect(announced()).toEqual(['Total 90% 10% left', 'Total 100%']);
});

test('of a value that is stepped through only the last is said', () => {
  const { rerender, unmount } = render(<Announced onlyChanges>{total(90)}</Announced>);
  act(() => jest.runAllTimers());
  for (const share of [91, 92, 93]) rerender(<Announced onlyChanges>{total(share)}</Announced>);
  act(() => jest.runAllTimers());
  expect(announced()).toEqual(['Total 93% 7% left']);
  // The change to 94 is still waiting when the component goes, so it must stay unsaid.
  rerender(<Announced onlyChanges>{total(94)}</Announced>);
  unmount();
  act(() => jest.runAllTimers());
  expect(announced()).toHaveLength(1);
});
