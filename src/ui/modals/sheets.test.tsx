/*
 * Renders the sheets inside a safe area and drives them by fake timers, so that each moment of
 * opening and closing can be looked at. The tests cover who answers the back key, how two sheets
 * take turns, where a toast is drawn and what happens when another screen covers the sheet's own.
 * After a change of props, the checks made before `pass` see the closing sheet, those after it the
 * settled state.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ZUIToast } from '@/ui/feedback/ZUIToast';

import { ZelBottomSheet } from './ZelBottomSheet';
import { ZUIBottomSheetModal } from './ZUIBottomSheetModal';

/**
 * The provider draws its children only once it knows its metrics, and no native side measures them
 * in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Timers set state, so they have to run inside `act` for the next check to see the result.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// onHardwareBackPress goes before onDismiss, but only onDismiss brings a Close button. With
// neither, the back key does nothing.
it.each([
  { handlers: ['onDismiss'], called: 'onDismiss', closeButtons: 1 },
  {
    handlers: ['onDismiss', 'onHardwareBackPress'],
    called: 'onHardwareBackPress',
    closeButtons: 1,
  },
  { handlers: [], called: undefined, closeButtons: 0 },
])('the back key of a sheet with $handlers calls $called', ({ handlers, called, closeButtons }) => {
  const calls: string[] = [];
  // Each handler logs its own name, so `calls` shows which one ran and that it ran once.
  const props = Object.fromEntries(handlers.map((name) => [name, () => calls.push(name)]));
  render(
    <ZelBottomSheet isVisible title="Terms" {...props}>
      <Text>Content</Text>
    </ZelBottomSheet>,
    { wrapper },
  );
  // The event climbs from the text to the nearest ancestor with an onRequestClose, as the system's
  // back key would reach the modal.
  fireEvent(screen.getByText('Content'), 'requestClose');
  expect(calls).toEqual(called ? [called] : []);
  expect(screen.queryAllByRole('button', { name: 'Close' })).toHaveLength(closeButtons);
});

it('lets one sheet leave before the next one comes', () => {
  // The sheet that opens stands first in the tree, so within each phase its effects run before
  // those of the one that leaves. This is the harder order for making it wait.
  const sheets = (open: 'first' | 'second') => (
    <>
      <ZUIBottomSheetModal isVisible={open === 'second'}>
        <Text>Second</Text>
      </ZUIBottomSheetModal>
      <ZUIBottomSheetModal isVisible={open === 'first'}>
        <Text>First</Text>
      </ZUIBottomSheetModal>
    </>
  );
  const { rerender } = render(sheets('first'), { wrapper });
  rerender(sheets('second'));
  expect(screen.getByText('First')).toBeOnTheScreen();
  expect(screen.queryByText('Second')).not.toBeOnTheScreen();
  pass(300);
  expect(screen.queryByText('First')).not.toBeOnTheScreen();
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

it('shows a toast above the sheet that is open, and on the page once it has gone', () => {
  const app = (isVisible: boolean) => (
    <>
      <ZUIToast />
      <ZUIBottomSheetModal isVisible={isVisible} testID="sheet" />
    </>
  );
  const { rerender } = render(app(true), { wrapper });
  // Walks from the toast up to the root. It has to be read anew for each check, as the toast
  // changes its place.
  const parents = () => {
    const names = [];
    for (let node = screen.getByText('Copied').parent; node; node = node.parent)
      names.push(node.type);
    return names;
  };
  act(() => ZUIToast.show('Copied'));
  expect(parents()).toContain('Modal');
  rerender(app(false));
  // No time has passed since the sheet was told to close, so the toast must move at once and not
  // after the closing animation.
  expect(parents()).not.toContain('Modal');
  pass(3300);
  expect(screen.queryByText('Copied')).not.toBeOnTheScreen();
});

it('doesn’t stay over a screen that opens above its own', () => {
  const Stack = createNativeStackNavigator<{ Below: undefined; Above: undefined }>();
  // Filled while Below renders, so that the test can navigate from outside, without a press in the
  // sheet.
  let go: (screen: string) => void = () => undefined;
  function Below() {
    go = useNavigation<{ navigate: typeof go }>().navigate;
    return (
      <ZUIBottomSheetModal isVisible>
        <Text>Terms</Text>
      </ZUIBottomSheetModal>
    );
  }
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Below" component={Below} />
        <Stack.Screen name="Above">{() => <Text>Opened by a link</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  expect(screen.getByText('Terms')).toBeOnTheScreen();
  act(() => go('Above'));
  // `isVisible` stays true throughout; the sheet has to go because its screen is covered.
  pass(300);
  expect(screen.getByText('Opened by a link')).toBeOnTheScreen();
  expect(screen.queryByText('Terms')).not.toBeOnTheScreen();
});
