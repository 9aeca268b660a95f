/*
 * Renders a small order form with two number fields and one shared keypad, and presses keys as a
 * user would. The fields are found by their accessible names, which contain the current value, so
 * finding a field also proves what it shows. Together the tests cover how focus, form value and
 * keypad text stay in step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { FormProvider } from '@/forms-charts/form/FormProvider';

import { NumberField } from './NumberField';
import { NumpadContextProvider } from './NumpadContext';
import { NumpadWrapper } from './NumpadWrapper';

interface OrderProps {
  hasPrice?: boolean;
  hasKeypad?: boolean;
}

function Order({ hasPrice = true, hasKeypad = true }: OrderProps) {
  return (
    <FormProvider initialValues={{ price: '12', quantity: '' }}>
      {() => (
        <NumpadContextProvider>
          {hasPrice && (
            <NumberField
              name="price"
              label="Price"
              tradeCurrency="USD"
              isUsingNumpad
              maxIntegerValue={500}
            />
          )}
          <NumberField name="quantity" label="Quantity" isUsingNumpad placeholder="0" />
          {hasKeypad && <NumpadWrapper />}
        </NumpadContextProvider>
      )}
    </FormProvider>
  );
}

/**
 * Each button is looked up just before its press, because a field's name changes with its value.
 */
const press = (...names: string[]) =>
  names.forEach((name) => fireEvent.press(screen.getByRole('button', { name })));

/**
 * getByRole throws when no button, or more than one, has the name.
 */
const expectFields = (...names: string[]) =>
  names.forEach((name) => expect(screen.getByRole('button', { name })).toBeOnTheScreen());

test('keys go to the field with the focus and continue its own text', () => {
  render(<Order />);
  press('5');
  expectFields('Price, US$125', 'Quantity, 0 shares');
  press('Quantity, 0 shares', '3');
  expectFields('Price, US$125', 'Quantity, 3 shares');
  press('Price, US$125', 'Delete');
  expectFields('Price, US$12', 'Quantity, 3 shares');
});

test('after a text that the field refused, the keypad goes on from the one that stands there', () => {
  render(<Order />);
  // The first 9 makes 129. The next two would make 1299, above the limit of 500, and are refused.
  // Delete then shortens 129 to 12; a keypad that had kept the refused digits would still hold a
  // longer text.
  press('9', '9', '9', 'Delete');
  expectFields('Price, US$12');
});

test('a field that inherits the focus, and a keypad that comes late, continue the text too', () => {
  const { rerender } = render(<Order hasKeypad={false} />);
  rerender(<Order />);
  press('1');
  expectFields('Price, US$121');
  press('Quantity, 0 shares', '7', 'Price, US$121');
  // Unmounting the price hands the focus to the first field left, so the 5 must follow the
  // quantity's 7.
  rerender(<Order hasPrice={false} />);
  press('5');
  expectFields('Quantity, 75 shares');
});

test('a held delete key deletes at once, when the hold is noticed, and then every 200 ms', () => {
  jest.useFakeTimers();
  render(<Order hasPrice={false} />);
  press('1', '2', '3', '4', '5', '6');
  const key = screen.getByRole('button', { name: 'Delete' });
  fireEvent(key, 'pressIn', { currentTarget: { measure: () => {} }, nativeEvent: {} });
  expectFields('Quantity, 12,345 shares');
  fireEvent(key, 'longPress');
  expectFields('Quantity, 1,234 shares');
  // Repeats at 200 and 400 ms fall within the 450, so two more digits go.
  act(() => jest.advanceTimersByTime(450));
  expectFields('Quantity, 12 shares');
  fireEvent(key, 'pressOut');
  // A repeat that outlived the release would have emptied the field by now.
  act(() => jest.advanceTimersByTime(1000));
  expectFields('Quantity, 12 shares');
  jest.useRealTimers();
});
