import { fireEvent, render, screen } from '@testing-library/react-native';

import { PasswordField } from './login/PasswordField';
import { PasswordInput as OlderPasswordInput } from './signup/account/PasswordInput';
import { PasswordInput } from './signup/password/PasswordInput';

const field = { label: 'Password', value: "it's--right" };

test.each([
  ['login', () => <PasswordField {...field} onToggle={() => {}} />],
  ['sign-up', () => <PasswordInput {...field} />],
  ['older sign-up', () => <OlderPasswordInput {...field} />],
])('the keyboard leaves a password as it is typed, also when it is shown: %s', (_, draw) => {
  render(draw());
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByLabelText('Password').props).toMatchObject({
    secureTextEntry: false,
    // The only one of an iPhone's that puts no “smart” marks in.
    keyboardType: 'ascii-capable',
    autoCapitalize: 'none',
    autoCorrect: false,
  });
});
