/*
 * Checks that the controls report changes through their callbacks and leave the value to whoever
 * renders them. Elements are found by role, name and checked state, so the tests cover what a
 * screen reader is told as well as the callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { BaseSlider } from './BaseSlider';
import { CheckboxWithLabel } from './CheckboxWithLabel';
import { ZUIRadioButton, ZUIRadioButtonGroup } from './ZUIRadioButton';
import { ZUIToggleSwitch } from './ZUIToggleSwitch';

test('check box and switch report the new value and leave their state to the caller', () => {
  // One mock for both controls, so its calls also show the order of the presses: `false` from the
  // ticked box, then `true` from the switch that is off.
  const onChange = jest.fn();
  render(
    <>
      <CheckboxWithLabel label="I agree" value onChange={onChange} />
      <ZUIToggleSwitch aria-label="Price alerts" isOn={false} onToggle={onChange} />
    </>,
  );
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree', checked: true }));
  fireEvent.press(screen.getByRole('switch', { name: 'Price alerts', checked: false }));
  expect(onChange.mock.calls).toEqual([[false], [true]]);
  expect(screen.getByRole('checkbox', { name: 'I agree', checked: true })).toBeOnTheScreen();
});

test('a radio button in a group is chosen by the group', () => {
  const onValueChange = jest.fn();
  render(
    <ZUIRadioButtonGroup aria-label="Region" value="sg" onValueChange={onValueChange}>
      <ZUIRadioButton value="sg" aria-label="Singapore" />
      <ZUIRadioButton value="hk" aria-label="Hong Kong" />
    </ZUIRadioButtonGroup>,
  );
  expect(screen.getByRole('radio', { name: 'Singapore', checked: true })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: 'Hong Kong', checked: false }));
  expect(onValueChange).toHaveBeenCalledWith('hk');
});

// The values are compared exactly, and in floating point 0.1 + 0.2 is 0.30000000000000004, so the
// slider has to round its steps to pass.
test('a slider steps on its grid and stops at its ends', () => {
  const onValueChange = jest.fn();
  render(
    <BaseSlider
      aria-label="Rate"
      min={0.1}
      max={0.4}
      stepSize={0.1}
      value={0.2}
      onValueChange={onValueChange}
    />,
  );
  const step = (actionName: string) =>
    fireEvent(screen.getByLabelText('Rate'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  // Four actions, three calls: 0.2 goes to 0.3 and 0.4, the third increment is stopped at `max`
  // and reports nothing, and the decrement returns to 0.3. The `value` prop stays 0.2 throughout,
  // so the slider has to remember its own steps.
  ['increment', 'increment', 'increment', 'decrement'].forEach(step);
  expect(onValueChange.mock.calls).toEqual([[0.3], [0.4], [0.3]]);
});
