import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { object, string } from 'yup';

import { TRANSLATIONS } from '@/localisation/tables/en-sg/index';
import { useAppDispatch } from '@/store/hooks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { signIn } from '@/testing/signIn';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { createBackend } from '@backend/index';

import { FastField, type FieldConfig } from './FastField';
import { FormProvider } from './FormProvider';
import { mergeSchemas, postalCodeValidation, requiredValidation } from './validators';

const { errors } = TRANSLATIONS;

type FormProps = Omit<ComponentProps<typeof FormProvider<Record<string, unknown>>>, 'children'>;

const Form = ({ fields, ...form }: FormProps & { fields: readonly FieldConfig[] }) => (
  <FormProvider {...form}>
    {({ handleSubmit, isValid }) => (
      <>
        {fields.map((field) => (
          <FastField key={field.name} {...field} />
        ))}
        <ZUIButton throttleTime={0} disabled={!isValid} onPress={handleSubmit}>
          Submit
        </ZUIButton>
      </>
    )}
  </FormProvider>
);

const submitButton = () => screen.getByRole('button', { name: 'Submit' });
const submit = () => fireEvent.press(submitButton());
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const leave = (label: string) => fireEvent(screen.getByLabelText(label), 'blur');
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

test('employment: answers show, open and fill the fields that follow from them', () => {
  const employed = [{ key: 'status', op: 'IN', values: ['Employed'] }] as const;
  const statuses = ['Employed', 'Retired'].map((value) => ({ label: value, value }));
  const onSubmit = jest.fn();
  render(
    <Form
      fields={[
        { name: 'status', component: 'radio', options: statuses },
        { name: 'employer', component: 'textZUI', label: 'Employer', visible: employed },
        {
          name: 'income',
          component: 'textZUI',
          label: 'Income',
          disabled: [
            { key: 'status', op: 'NULL' },
            { key: 'employer', op: 'NULL', when: employed },
          ],
          defaults: [{ value: '1000', when: employed }],
        },
      ]}
      initialValues={{ status: '', employer: '', income: '' }}
      validations={object({
        employer: string().when('status', ([status], rule) =>
          status === 'Employed' ? rule.required('Who?') : rule,
        ),
      })}
      validateOnMount
      validateOnChange
      onFormValueChange={({ fieldName, value, form }) => {
        if (fieldName === 'status' && value === 'Retired') form.setValues({ employer: '' });
      }}
      onSubmit={onSubmit}
    />,
  );
  const income = () => screen.getByLabelText('Income').props;
  expect(screen.queryByLabelText('Employer')).not.toBeOnTheScreen();
  expect(income()).toMatchObject({ editable: false, value: '' });

  choose('Employed');
  expect(income()).toMatchObject({ editable: false, value: '1000' });
  type('Employer', 'Ovra');
  expect(income().editable).toBe(true);
  // The default doesn't fight with whoever empties the field.
  type('Income', '');
  expect(income().value).toBe('');
  type('Employer', '');
  leave('Employer');
  expect(screen.getByText('Who?')).toBeOnTheScreen();
  expect(submitButton()).toBeDisabled();

  // The field is gone, and so is what was wrong with it.
  choose('Retired');
  expect(screen.queryByLabelText('Employer')).not.toBeOnTheScreen();
  submit();
  expect(onSubmit).toHaveBeenCalledWith(
    { status: 'Retired', employer: '', income: '' },
    expect.anything(),
  );
});

test('address: a rule follows the country beside its field', () => {
  const name = 'residency.0.zip';
  render(
    <Form
      fields={[
        { name: 'country', component: 'text', label: 'Country' },
        { name, component: 'textZel', label: 'Postal code' },
      ]}
      initialValues={{ country: 'Malaysia', [name]: null }}
      validations={object({
        [name]: mergeSchemas(
          requiredValidation('string', errors.required_text),
          postalCodeValidation(errors),
        ),
      })}
      validateOnMount
      validateWholeFormOnChange
    />,
  );
  // Nobody is told off before having typed anything.
  expect(submitButton()).toBeDisabled();
  expect(screen.queryByText(errors.required_text)).not.toBeOnTheScreen();
  leave('Postal code');
  expect(screen.getByText(errors.required_text)).toBeOnTheScreen();

  type('Postal code', '50450');
  expect(submitButton()).toBeEnabled();
  type('Country', 'Singapore');
  expect(screen.getByText(errors.zip_length_too_short_text)).toBeOnTheScreen();
  type('Postal code', '048616');
  expect(submitButton()).toBeEnabled();
});

test('identity: what the server says stands under its field until that changes', async () => {
  const { store } = await signIn(createBackend(), 'arjun');
  const onSaved = jest.fn();
  function IdentityForm() {
    const dispatch = useAppDispatch();
    return (
      <Form
        fields={[
          { name: 'identityNumber', component: 'textZUI', label: 'NRIC' },
          { name: 'nationality', component: 'textZUI', label: 'Nationality' },
        ]}
        initialValues={{ identityNumber: '', nationality: '' }}
        validateWholeFormOnChange
        onSubmit={(userDetails, form) => {
          const step = { currentStep: 'getStarted', userDetails } as const;
          dispatch(
            patchUpdateKycDetails(step, onSaved, (_, identityNumber) => {
              form.setErrors({ identityNumber });
              form.setTouched({ identityNumber: true });
            }),
          );
        }}
      />
    );
  }
  render(<IdentityForm />, { wrapper: (props) => <Provider {...props} store={store} /> });
  type('NRIC', 'S0000000X');
  submit();
  const message = await screen.findByTestId('error_text');
  expect(message).toHaveTextContent(/\w/);
  expect(submitButton()).toBeDisabled();
  type('Nationality', 'Singapore');
  expect(message).toBeOnTheScreen();
  expect(submitButton()).toBeEnabled();
  type('NRIC', 'S1234567D');
  expect(message).not.toBeOnTheScreen();
  submit();
  await waitFor(() => expect(onSaved).toHaveBeenCalledTimes(1));
});
