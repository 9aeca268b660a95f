/*
 * Tests the login screen against the app's store, with typed names and with route parameters. Each
 * test opens the screen for "mei" and then checks whose profile is loaded, which addresses were
 * counted or what the field holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { getUatAccounts } from '@/app/request/urls/selectors';
import { DEV_ROUTES } from '@/constants/routes';
import { setTestValues } from '@/devtools/setTestValues';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { getProfile } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';

/**
 * Takes the name without its domain, which the screen adds. The text has to come first, because
 * the button is disabled while the field is empty.
 */
const logIn = (name: string) => {
  fireEvent.changeText(screen.getByLabelText('Email'), name);
  fireEvent.press(screen.getByRole('button', { name: 'Log in' }));
};

test('an address that nobody has is refused and listed, then another one is in', async () => {
  const { store } = await openScreen('mei', DEV_ROUTES.UAT_LOGIN, {}, setTestValues);
  expect(screen.getByRole('button', { name: 'Log in' })).toBeDisabled();
  // Keeps a real alert from opening. Its call is also the sign that the refused login is over.
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  logIn('nobody');
  await waitFor(() => expect(alert).toHaveBeenCalledWith('Something went wrong!'));

  // Mei is logged out, and her screens are gone.
  act(() => navigation.navigate(DEV_ROUTES.UAT_LOGIN));
  // The refused address in the list shows that the screen is back and the failed attempt was
  // counted.
  await screen.findByText('nobody@demo.example');
  logIn('wei');
  await waitFor(() => expect(getIsUserAuthenticated(store.getState())).toBe(true));
  expect(getProfile(store.getState()).email).toBe('wei@demo.example');
  // One attempt each, the failed one included. `toEqual` also rules out further addresses in this
  // list.
  expect(getUatAccounts(store.getState()).sg).toEqual({
    'nobody@demo.example': 1,
    'wei@demo.example': 1,
  });
});

test('an address among the parameters fills the field', async () => {
  await openScreen('mei', DEV_ROUTES.UAT_LOGIN, { email: 'siti@demo.example' }, setTestValues);
  // The domain is cut off, because the screen shows it beside the field.
  expect(screen.getByLabelText('Email').props.value).toBe('siti');
});

test('parameters can log in at once', async () => {
  const params = { email: 'siti@demo.example', login: true };
  const { store } = await openScreen('mei', DEV_ROUTES.UAT_LOGIN, params, setTestValues);
  // Nothing is pressed here, so the new profile can only come from the parameters.
  await waitFor(() => expect(getProfile(store.getState()).email).toBe('siti@demo.example'));
});
