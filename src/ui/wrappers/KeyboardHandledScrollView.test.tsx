import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type RefObject } from 'react';
import {
  DeviceEventEmitter,
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  TextInput,
} from 'react-native';

import { KeyboardHandledScrollView } from './KeyboardHandledScrollView';

// Loaded when it is first used, it would miss a keyboard that opens before.
Keyboard.isVisible();

// A form from 100 to 800 on the screen, under a keyboard that begins at 500: 400 stay in sight.
const showKeyboard = () => {
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  act(() => jest.advanceTimersByTime(100));
};
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

const form = () => screen.getByTestId('form');
const paddingBottom = () => StyleSheet.flatten(form().props.contentContainerStyle).paddingBottom;

function openForm() {
  const ref = createRef<ScrollView>();
  render(
    <KeyboardHandledScrollView ref={ref} testID="form" contentContainerStyle={{ padding: 16 }} />,
  );
  const view = jest.mocked(ref.current as ScrollView);
  const measure = (answer: (...frame: number[]) => void) => answer(0, 0, 390, 700, 0, 100);
  view.getNativeScrollRef.mockReturnValue({ measure } as never);
  (form().props.innerViewRef as RefObject<object>).current = {};
  return view.scrollTo.mockClear();
}

function focus(top: number, height = 48) {
  const measureLayout = (_: unknown, answer: (...frame: number[]) => void) =>
    answer(0, top, 390, height);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never);
  fireEvent(form(), 'focus');
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => {
  hideKeyboard();
  jest.useRealTimers();
});

test.each([
  ['under the keyboard comes up', 600, 48, 0, [[{ y: 304 }]]],
  ['in sight stays', 100, 48, 0, []],
  ['that was scrolled into sight stays', 600, 48, 450, []],
  ['taller than the room shows its beginning', 600, 500, 0, [[{ y: 600 }]]],
])('a field %s', (_, top, height, y, scrolls) => {
  const scrollTo = openForm();
  fireEvent.scroll(form(), { nativeEvent: { contentOffset: { y } } });
  focus(top, height);
  showKeyboard();
  expect(scrollTo.mock.calls).toEqual(scrolls);
});

test('the next field comes up while the keyboard stays open', () => {
  const scrollTo = openForm();
  focus(100);
  showKeyboard();
  focus(400);
  expect(scrollTo.mock.calls).toEqual([[{ y: 104 }]]);
});

test('the form is longer by what the keyboard covers, while it does', () => {
  openForm();
  focus(100);
  showKeyboard();
  expect(paddingBottom()).toBe(316);
  hideKeyboard();
  expect(paddingBottom()).toBeUndefined();
});

test('a keyboard that is open already counts too', () => {
  showKeyboard();
  openForm();
  fireEvent(form(), 'layout', {});
  expect(paddingBottom()).toBe(316);
});

test('iOS makes the room itself, so none is added', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  openForm();
  showKeyboard();
  fireEvent(form(), 'layout', {});
  expect(form().props.automaticallyAdjustKeyboardInsets).toBe(true);
  expect(paddingBottom()).toBeUndefined();
});
