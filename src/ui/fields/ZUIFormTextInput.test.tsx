import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { ZUIFormTextInput } from './ZUIFormTextInput';

it.each([
  { props: { error: 'Only digits' }, message: 'Only digits', isEditable: true },
  { props: { error: '', infoMessage: 'As printed' }, message: 'As printed', isEditable: true },
  {
    props: { error: 'Only digits', infoMessage: 'As printed' },
    message: 'Only digits',
    isEditable: true,
  },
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

it.each([
  ['a name', {}, ['Mei', 'Mei ', 'Mei O’Brien '], ['Mei', 'Mei', "Mei O'Brien"]],
  ['a password that is shown', { secureTextEntry: false }, ['a ', 'a ’ '], ['a ', 'a ’ ']],
  ['a short number', { inputMode: 'numeric', maxLength: 6 } as const, ['062-000 '], ['062000']],
])('of %s it hands on what is meant, and leaves it as it is typed', (_, props, typed, answers) => {
  const onChange = jest.fn();
  function Field() {
    const [value, setValue] = useState('');
    onChange.mockImplementation(setValue);
    return <ZUIFormTextInput {...props} label="Text" value={value} onChange={onChange} />;
  }
  render(<Field />);
  const field = screen.getByLabelText('Text');
  for (const text of typed) {
    fireEvent.changeText(field, text);
    expect(field.props.value).toBe(text);
  }
  expect(onChange.mock.calls.flat()).toEqual(answers);
  fireEvent(field, 'blur');
  expect(field.props.value).toBe(answers.at(-1));
});

it('takes no further digit than a number has', () => {
  const onChange = jest.fn();
  render(
    <ZUIFormTextInput
      label="BSB"
      inputMode="numeric"
      maxLength={6}
      value="062000"
      onChange={onChange}
    />,
  );
  const field = screen.getByLabelText('BSB');
  // The phone would cut a pasted one before its blanks are gone.
  expect(field.props.maxLength).toBeUndefined();
  fireEvent.changeText(field, '0620001');
  expect(onChange).not.toHaveBeenCalled();
  expect(field.props.value).toBe('062000');
});
