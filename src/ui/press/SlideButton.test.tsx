/*
 * Checks when SlideButton reports a completed slide, by simulated drags and by a screen reader's
 * action. The window width is fixed first, because the distance a drag needs is worked out from
 * it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { SlideButton, testIDs } from './SlideButton';

/**
 * A width of 360 gives a track of 360 - 48 = 312 and a travel of 312 - 72 = 240. Half the track is
 * 156, so a drag must reach 156 - 72 = 84.
 */
const window = { width: 360, height: 640, scale: 1, fontScale: 1 };
beforeAll(() => Dimensions.set({ window }));

it.each([
  [[83], State.END, 0],
  [[84], State.END, 1],
  [[500], State.END, 1],
  [[240, 20], State.END, 0],
  [[240, -30], State.END, 0],
  [[240], State.CANCELLED, 0],
])('a drag over %j that ends in state %s completes %s times', async (places, state, times) => {
  const onSlideComplete = jest.fn();
  render(<SlideButton label="Slide" onSlideComplete={onSlideComplete} />);
  await act(async () =>
    fireGestureHandler(getByGestureTestId(testIDs.SLIDER_BUTTON), [
      { state: State.BEGAN },
      ...[0, ...places].map((translationX) => ({ state: State.ACTIVE, translationX })),
      { state },
    ]),
  );
  // Only the last place counts: 240 and then 20 leaves the knob short of 84.
  expect(onSlideComplete).toHaveBeenCalledTimes(times);
});

it.each([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ showLoader: true }, 0],
])('a screen reader completes it with %j %s times', (look, times) => {
  const onSlideComplete = jest.fn();
  render(<SlideButton {...look} label="Slide" onSlideComplete={onSlideComplete} />);
  fireEvent(screen.getByRole('button', { name: 'Slide' }), 'accessibilityAction');
  expect(onSlideComplete).toHaveBeenCalledTimes(times);
});
