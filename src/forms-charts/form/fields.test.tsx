import { fireEvent, render, screen } from '@testing-library/react-native';
import { object, string } from 'yup';

import { FastField, type FieldConfig } from './FastField';
import { FormField } from './FormField';
import { FormProvider } from './FormProvider';

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

const Form = ({ email = '', ...field }: Partial<FieldConfig> & { email?: string }) => (
  <FormProvider
    enableReinitialize
    validateOnMount
    initialValues={{ email }}
    validations={object({ email: string().email('Wrong') })}
  >
    {() => <FastField name="email" component="textZUI" label="Email" {...field} />}
  </FormProvider>
);

test('a field is drawn again for a new value, and for what its record names', () => {
  const { rerender } = render(<Form />);
  rerender(<Form label="Mail" />);
  expect(screen.queryByLabelText('Mail')).not.toBeOnTheScreen();
  type('Email', 'a');
  expect(screen.getByLabelText('Mail')).toBeOnTheScreen();
  rerender(<Form label="Email" memoDependancies={['Email']} />);
  expect(screen.getByLabelText('Email')).toBeOnTheScreen();
});

test('a form keeps what was typed until it starts from other values', () => {
  const { rerender } = render(<Form />);
  type('Email', 'mei@ovra');
  rerender(<Form />);
  expect(screen.getByLabelText('Email').props.value).toBe('mei@ovra');
  rerender(<Form email="mei@ovra.example" />);
  expect(screen.getByLabelText('Email').props.value).toBe('mei@ovra.example');
});

const always = [{ key: 'email', op: 'NOT_NULL' }] as const;
test.each<[Partial<FieldConfig>, boolean]>([
  [{}, false],
  [{ considerTouchedForError: false }, true],
  [{ considerTouchedForError: false, disabled: always }, false],
  [{ showErrorWhenDisabled: true, disabled: always }, true],
])('with %j an untouched field shows its error: %s', (field, isShown) => {
  render(<Form email="x" {...field} />);
  expect(screen.queryAllByText('Wrong')).toHaveLength(isShown ? 1 : 0);
});

test('a field takes a change only when its test does', () => {
  const onChangeValue = jest.fn();
  render(
    <FormProvider
      validateOnChange
      initialValues={{ amount: '1', agreed: false }}
      validations={object({ amount: string().max(1, 'Too much') })}
    >
      {() => (
        <>
          <FormField
            name="amount"
            component="textZUI"
            label="Amount"
            enableTouchedOnChange
            validateOnChange={(value) => /^\d*$/.test(String(value))}
            onChangeValue={onChangeValue}
          />
          <FormField
            name="agreed"
            component="checkbox"
            label="I agree"
            validateOnChange={() => false}
          />
        </>
      )}
    </FormProvider>,
  );
  type('Amount', '1x');
  expect(screen.getByLabelText('Amount').props.value).toBe('1');
  type('Amount', '12');
  expect(screen.getByText('Too much')).toBeOnTheScreen();
  expect(onChangeValue.mock.calls).toEqual([['12']]);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).toBeChecked();
});
