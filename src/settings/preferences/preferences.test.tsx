import { generateKeyPairSync, sign } from 'node:crypto';

import { createKeys, deleteKeys, signWithOptions } from '@sbaiahmed1/react-native-biometrics';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { getAllOvraCountriesLocalized } from '@/app/init/store/countrySelectors';
import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { push } from '@/platform/push';
import { BiometricsService } from '@/services/biometrics/BiometricsService';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { getPortfolioContentData } from '@/wealth/catalogue/store/selectors';

jest.mock('@/platform/biometrics', () => ({
  biometrics: {
    getSensor: () => Promise.resolve({ available: true, secure: true, biometryType: 'TouchID' }),
  },
}));

let toast: jest.SpyInstance;
beforeEach(() => {
  toast = jest.spyOn(ZUIToast, 'show');
  BiometricsService.isPromptOngoing = false;
});
const press = async (role: 'switch' | 'radio' | 'button', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};
const toggle = (name: string) => press('switch', name);

describe('the screen lock', () => {
  const lock = () => screen.getByRole('switch', { name: 'Screen lock' });

  function giveKey() {
    const { publicKey, privateKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
    jest.mocked(createKeys).mockResolvedValue({
      publicKey: publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
    });
    jest.mocked(signWithOptions).mockImplementation(({ data }) =>
      Promise.resolve({
        success: true,
        signature: sign('sha256', Buffer.from(data), privateKey).toString('base64'),
      }),
    );
  }

  const turnOn = async () => {
    await toggle('Screen lock');
    fireEvent.changeText(screen.getByTestId('otp_input_text'), '1234');
    await settle();
  };

  test('on, the next login takes the phone’s key; off, the key is gone', async () => {
    giveKey();
    const { store } = await openScreen('mei', Routes.APP_PREFERENCES);
    expect(lock()).not.toBeChecked();
    await turnOn();
    await waitFor(() => expect(lock()).toBeChecked());

    act(() => store.dispatch(setUserUnauthenticated()));
    fireEvent.press(await screen.findByRole('button', { name: 'Use face or fingerprint' }));
    expect(await screen.findByText('Hello, Mei')).toBeOnTheScreen();

    act(() => navigation.navigate(Routes.APP_PREFERENCES));
    await settle();
    jest.mocked(deleteKeys).mockRejectedValueOnce(new Error('The phone keeps it'));
    await toggle('Screen lock');
    expect(lock()).toBeChecked();
    expect(toast).toHaveBeenCalledWith(expect.stringMatching(/couldn’t change/), expect.anything());

    jest.mocked(deleteKeys).mockClear();
    await toggle('Screen lock');
    expect(lock()).not.toBeChecked();
    expect(deleteKeys).toHaveBeenCalledTimes(1);
    expect(store.getState().deviceInfoReducer.deviceInfo.credentialId).toBeUndefined();
    expect(store.getState().userReducer.profile.loginMethod).toBe('PASSWORD');
  });

  test.each([
    ['says so when the server doesn’t take the key', 'FINISHDEVICEENROLLMENT', /couldn’t change/],
    ['is silent when the customer has closed the prompt', undefined, undefined],
  ] as const)('%s, and keeps no key', async (_name, fault, message) => {
    giveKey();
    const { backend } = await openScreen('mei', Routes.APP_PREFERENCES);
    if (fault) backend.faults.next(fault, { status: 500 });
    else
      jest
        .mocked(signWithOptions)
        .mockResolvedValueOnce({ success: false, errorCode: 'USER_CANCELED', error: '' });
    jest.mocked(deleteKeys).mockClear();
    await turnOn();
    await waitFor(() => expect(deleteKeys).toHaveBeenCalledTimes(1));
    await settle();
    expect(lock()).not.toBeChecked();
    if (message)
      expect(toast).toHaveBeenCalledWith(expect.stringMatching(message), expect.anything());
    else expect(toast).not.toHaveBeenCalled();
  });
});

test('push messages need the customer’s wish and the phone’s permission', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const hasPermission = jest.spyOn(push, 'hasPermission').mockResolvedValue(true);
  const { backend } = await openScreen('mei', Routes.APP_PREFERENCES);
  const messages = () => screen.getByRole('switch', { name: 'Push notifications' });
  expect(messages()).toBeChecked();
  await toggle('Push notifications');
  expect(messages()).not.toBeChecked();
  expect(backend.customer('mei').isPushOptedIn).toBe(false);

  hasPermission.mockResolvedValue(false);
  jest.spyOn(push, 'ask').mockResolvedValue('blocked');
  act(() => navigationRef.goBack());
  act(() => navigation.navigate(Routes.APP_PREFERENCES));
  await settle();
  await toggle('Push notifications');
  expect(backend.customer('mei').isPushOptedIn).toBe(true);
  expect(messages()).not.toBeChecked();
  await press('button', 'Open settings');
  expect(openSettings).toHaveBeenCalledTimes(1);
});

test('the app changes its language once the server has agreed', async () => {
  const { backend, store } = await openScreen('chloe', Routes.LANGUAGE_PREFERENCE);
  const countryNames = () =>
    getAllOvraCountriesLocalized(store.getState()).map(({ label }) => label);
  const catalogue = () => JSON.stringify(getPortfolioContentData(store.getState()));
  expect(countryNames()).toContain('Singapore');
  expect(catalogue()).toContain('Core Growth');
  backend.requests();
  await press('radio', 'English');
  expect(backend.requests()).toEqual([]);
  backend.faults.next('ACCOUNT_PREFERRED_LANGUAGE', { status: 400, message: 'Not today' });
  await press('radio', '繁體中文');
  expect(toast).toHaveBeenCalledWith('Not today', expect.objectContaining({ type: 'error' }));
  expect(screen.getByRole('radio', { name: 'English' })).toBeChecked();

  await press('radio', '繁體中文');
  expect(await screen.findByText('你好，Chloe')).toBeOnTheScreen();
  expect(backend.customer('chloe').language).toBe('ZH_HK');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  await waitFor(() => expect(countryNames()).toContain('新加坡'));
  await waitFor(() => expect(catalogue()).toContain('核心增長'));
  const groups = () => JSON.stringify(getGroupedPortfolios(store.getState()));
  await waitFor(() => expect(groups()).toContain('已啟動'));
  expect(groups()).not.toMatch(/Active|Inactive|Cash management/);
});
