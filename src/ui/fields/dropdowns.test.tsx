import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Dropdown } from './Dropdown';
import { ZUIFileUploadButton } from './ZUIFileUploadButton';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
    ),
  });

const toOptions = (labels: string[]) =>
  labels.map((label) => ({ label, value: label.slice(0, 1) }));
const fruits = toOptions(['Apple', 'Grape', 'Kiwi']);
const press = (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));
const names = () =>
  screen.getAllByRole('radio').map((option) => option.props.accessibilityLabel as string);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a list that arrives late is there when the sheet opens, and is searched', () => {
  const field = (menuItems: typeof fruits) => (
    <Dropdown type="searchable" label="Fruit" menuItems={menuItems} />
  );
  const { rerender } = show(field([]));
  press('button', 'Fruit');
  expect(screen.getByText('No results found')).toBeOnTheScreen();
  rerender(field(fruits));
  expect(names()).toEqual(['Apple', 'Grape', 'Kiwi']);
  fireEvent.changeText(screen.getByLabelText('Search'), 'aP');
  expect(names()).toEqual(['Apple', 'Grape']);
});

test.each(['single', 'bottom-sheet'] as const)('%s tells a choice from a visit', (type) => {
  const calls: unknown[] = [];
  const log = (name: string) => (value?: string) => calls.push(value ? [name, value] : name);
  show(
    <Dropdown
      type={type}
      label="Fruit"
      menuItems={fruits}
      value="0"
      onChange={log('change')}
      onSelect={log('select')}
      onBlur={log('blur')}
    />,
  );
  press('button', 'Fruit');
  press('radio', 'Kiwi');
  expect(calls).toEqual([
    ['change', 'K'],
    ['select', 'K'],
  ]);
  act(() => jest.advanceTimersByTime(1000));
  press('button', 'Fruit');
  fireEvent(screen.getByRole('radio', { name: 'Kiwi' }), 'requestClose');
  expect(calls.slice(2)).toEqual(['blur']);
});

test('several answers are added and taken away', () => {
  const onChange = jest.fn();
  show(
    <Dropdown type="multi" label="Fruit" menuItems={fruits} value={['K']} onChange={onChange} />,
  );
  press('button', 'Fruit, Kiwi');
  press('checkbox', 'Apple');
  press('checkbox', 'Kiwi');
  expect(onChange.mock.calls).toEqual([[['K', 'A']], [[]]]);
});

test.each([
  { status: 'browse', buttons: ['Passport'] },
  { status: 'browse', disabled: true, buttons: [] },
  { status: 'uploading', progress: 0.3, buttons: ['Stop upload'] },
  { status: 'uploaded', showDeleteBtn: true, buttons: ['a.pdf1 MB', 'Delete file'] },
  { status: 'uploaded', buttons: ['a.pdf1 MB'] },
] as const)('a document: $status $disabled', ({ buttons, ...props }) => {
  const pressed = jest.fn();
  show(
    <ZUIFileUploadButton
      {...props}
      browseText="Passport"
      fileNameText="a.pdf"
      flieSizeText="1 MB"
      onBtnPress={pressed}
      onUploadCancel={pressed}
      onDelete={pressed}
    />,
  );
  for (const button of screen.queryAllByRole('button')) fireEvent.press(button);
  expect(pressed).toHaveBeenCalledTimes(buttons.length);
  if ('progress' in props)
    expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 30 });
});
