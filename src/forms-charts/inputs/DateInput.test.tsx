import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { pressThrottle } from '@/ui/hooks/useThrottleFunction';

import { DateInput } from './DateInput';
import { DateComponentAndroid } from './DatePicker';
import { DateInput as LegacyDateInput } from './legacy/DateInput';
import { NewDateInput } from './NewDateInput';
import type { DateFieldProps } from './useDateField';

interface Picker {
  value: Date;
  onValueChange: (event: object, date: Date) => void;
  onDismiss: () => void;
}
const mockOpen = jest.fn<void, [Picker]>();
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: {
    open: (picker: Picker) => mockOpen(picker),
    dismiss: async () => true,
  },
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, left: 0, right: 0, bottom: 0 },
    }}
  >
    {children}
  </SafeAreaProvider>
);

pressThrottle.time = 0;
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wheels = () =>
  screen.UNSAFE_queryByType('DateTimePicker' as unknown as ComponentType<Picker>);
const openPicker = () => fireEvent.press(screen.getByRole('button', { name: 'Birthday, Select' }));
const press = (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  act(() => jest.runAllTimers());
};

test.each([
  ['DateInput', DateInput, 'Dismiss'],
  ['the older DateInput', LegacyDateInput, 'Dismiss'],
  ['NewDateInput', NewDateInput, undefined],
])('%s takes over what was turned to, once that is confirmed', (_name, Input, cancel) => {
  const onChange = jest.fn();
  render(<Input label="Birthday" value="15/03/1990" onChange={onChange} />, { wrapper });
  const turnTo = (date: Date) => act(() => void wheels()?.props.onValueChange({}, date));

  openPicker();
  expect(wheels()?.props.value.getDate()).toBe(15);
  if (cancel) {
    turnTo(new Date(1991, 0, 2));
    press(cancel);
    expect(onChange).not.toHaveBeenCalled();
    openPicker();
  }
  press('Confirm');
  expect(onChange).toHaveBeenLastCalledWith('15/03/1990');
  openPicker();
  turnTo(new Date(1991, 0, 2));
  press('Confirm');
  expect(onChange).toHaveBeenLastCalledWith('02/01/1991');
});

test('on Android only a date that was set is written', () => {
  const [onChange, onDismiss] = [jest.fn(), jest.fn()];
  const props = { onChange, onDismiss, value: '15/03/1990', format: 'DD/MM/YYYY' };
  const look = {
    confirmCta: 'Set',
    cancelCta: 'Cancel',
    display: 'calendar',
    Sheet: () => null,
  } as const;
  const { rerender } = render(<DateComponentAndroid {...props} {...look} visible />);
  rerender(<DateComponentAndroid {...props} {...look} visible />);
  expect(mockOpen).toHaveBeenCalledTimes(1);
  const [dialog] = mockOpen.mock.calls[0] ?? [];
  dialog?.onDismiss();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
  dialog?.onValueChange({}, new Date(1991, 0, 2));
  expect(onChange).toHaveBeenCalledWith('02/01/1991');
});

test('the picker waits for the keyboard to leave', () => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  render(<DateInput label="Birthday" onChange={() => {}} />, { wrapper });
  openPicker();
  act(() => jest.advanceTimersByTime(400));
  expect(wheels()).toBeNull();
  act(() => jest.advanceTimersByTime(100));
  expect(wheels()).not.toBeNull();
});

test('NewDateInput shows words until somebody types', () => {
  function Field({ error }: Pick<DateFieldProps, 'error'>) {
    const [value, setValue] = useState('05/03/2024');
    return <NewDateInput label="Birthday" value={value} error={error} onChange={setValue} />;
  }
  const { rerender } = render(<Field />, { wrapper });
  const field = () => screen.getByLabelText('Birthday');
  expect(field().props.value).toBe('05 Mar 2024');
  fireEvent(field(), 'focus');
  expect(field().props.value).toBe('05/03/2024');
  fireEvent(field(), 'blur');
  rerender(<Field error="Too late" />);
  expect(field().props.value).toBe('05/03/2024');
});
