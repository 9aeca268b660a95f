import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';

import { ZUIFormTextInput } from './ZUIFormTextInput';

it.each([
  { props: { error: 'Only digits' }, message: 'Only digits', isEditable: true },
  { props: { error: true, infoMessage: 'Hidden' }, message: undefined, isEditable: true },
  { props: { error: 'Only digits', disabled: true }, message: 'Only digits', isEditable: false },
])('$props', ({ props, message, isEditable }) => {
  render(<ZUIFormTextInput label="Account number" {...props} />);
  expect(screen.getByLabelText('Account number').props.editable).toBe(isEditable);
  const line = screen.queryByTestId('error_text');
  if (message) expect(line).toHaveTextContent(message);
  else expect(line).not.toBeOnTheScreen();
});

it('takes the focus when its screen has come to rest', () => {
  jest.useFakeTimers();
  const listeners: ((event: { data: { closing: boolean } }) => void)[] = [];
  const navigation = {
    addListener: (_: string, listener: (typeof listeners)[number]) => {
      listeners.push(listener);
      return () => {};
    },
  };
  const ref = createRef<TextInput>();
  render(<ZUIFormTextInput ref={ref} autoFocus navigation={navigation} />);
  const focus = jest.spyOn(ref.current as TextInput, 'focus');
  const end = (closing: boolean) => {
    act(() => {
      for (const listener of listeners) listener({ data: { closing } });
      jest.runAllTimers();
    });
  };
  end(true);
  expect(focus).not.toHaveBeenCalled();
  end(false);
  expect(focus).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
