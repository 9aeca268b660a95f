/*
 * Drives the menu and the link box through rendered screens and a test backend, then looks at the
 * clipboard call, the store and the current route. `press` finds a control by its role and name
 * and lets the app settle, so that each step starts from the result of the one before.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { PRODUCTION } from '@/app/request/urls/environments';
import { SITE_URL } from '@/constants/links';
import { DEV_ROUTES, Routes } from '@/constants/routes';
import { copyText } from '@/platform/clipboard';
import { createATPortfolio } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

// The other build constants stay real.
jest.mock('@/constants/build', () => ({
  ...jest.requireActual<object>('@/constants/build'),
  SHOW_NETWORK_CALLS: true,
}));
// Answers true, as for a copy that succeeded, and records the text.
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(() => Promise.resolve(true)) }));

const press = async (role: 'button' | 'checkbox' | 'radio', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};

test('the menu copies a link to the screen, refuses brokerage accounts and changes the environment', async () => {
  const { backend, store } = await openScreen('wei', DEV_ROUTES.UAT_LOGIN, {});
  await press('button', 'Dev Menu');
  await press('button', 'Copy a link to this screen');
  expect(copyText).toHaveBeenCalledWith(
    expect.stringContaining('/goto%2FUATLogin%3FisLoginRequired%3Dtrue&apn='),
  );

  // Makes a new attempt with each call. It resolves to 'done' on success and to the message on
  // refusal, so both outcomes can be compared as plain values.
  const create = () =>
    new Promise((resolve) => {
      // The message comes as the second argument, and the cast fits this handler to a parameter
      // typed without any.
      const refused = (_: unknown, message?: string) => resolve(message);
      store.dispatch(createATPortfolio(() => resolve('done'), false, refused as () => void));
    });
  // The same switch is pressed twice: on, its interceptor throws the 403 before the request is
  // sent; off, the interceptor is ejected and the account can be made.
  await press('checkbox', 'Refuse to open brokerage accounts');
  expect(await create()).toMatch(/switched off/);
  await press('checkbox', 'Refuse to open brokerage accounts');
  expect(await act(create)).toBe('done');
  backend.requests();

  // The window opens on top of the menu, which is still open from the steps above.
  await press('button', 'Change environment');
  await press('radio', 'Prod');
  await press('button', 'Update');
  expect(store.getState().urlReducer.uats.hk.API).toBe(PRODUCTION);
});

test('a link from the box opens as if it had come from outside', async () => {
  await openScreen('mei', DEV_ROUTES.RESOURCES);
  // A full web address, not a route name, so the test covers the translation of links into screens
  // too.
  const link = `${SITE_URL}/dashboard/knowledge`;
  fireEvent.changeText(screen.getByTestId('dev_deeplink_input'), link);
  fireEvent.press(screen.getByTestId('dev_deeplink_submit'));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe(Routes.KNOWLEDGE);
  // The box empties itself after a link was sent.
  expect(screen.getByTestId('dev_deeplink_input').props.value).toBe('');
});
