import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { handleDeepLink } from '@/app/links/linkSources';
import { navigationRef } from '@/app/navigation/navigation';
import { getInviteCode } from '@/auth/signup/submission/useSignUpContext';
import { type Country, COUNTRIES } from '@/constants/countries';
import { clientHeaderKeys } from '@/constants/headers';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { updateUserLocalePreferences } from '@/localisation/store/slice';
import { saveClientInfoDetails } from '@/services/device/clientInfoSlice';
import { deviceInfo } from '@/services/device/deviceInfo';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { renderApp } from '@/testing/renderApp';
import { settle } from '@/testing/settle';
import { appOf } from '@backend/testing';

const PASSWORD = 'Abcdef1!';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => {
  jest.useRealTimers();
  keyValueStorage.delete(STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_CODE);
});

async function getStarted(region: Country = COUNTRIES.SG) {
  const app = renderApp();
  await screen.findByRole('button', { name: /^log in$/i });
  act(() => void app.store.dispatch(updateUserLocalePreferences({ countryCode: region })));
  fireEvent.press(await screen.findByRole('button', { name: /^get started$/i }));
  const sent: unknown[] = [];
  const when = (body: unknown) => sent.push(body) < 0;
  app.backend.faults.next('SIGNUP', { when });
  return { ...app, sent };
}
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const expectStep = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
const enterCode = (code = '') => fireEvent.changeText(screen.getByTestId('otp_input_text'), code);

async function fillIn(email = 'ann@mail.example') {
  await type('Email address', email);
  await type('Password', PASSWORD);
}

async function signUpWithWelcome() {
  await fillIn();
  press('Apply here');
  await type('Referral or promo code (optional)', 'WELCOME');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
  press('Confirm');
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
}

test('Singapore: an address is proved by its code, which logs its owner in', async () => {
  const { backend, store, sent } = await getStarted();
  await fillIn(' ann@mail.example ');
  press('Sign up');
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(sent).toEqual([
    expect.objectContaining({
      email: 'ann@mail.example',
      password: PASSWORD,
      subscribeToMarketingCommunications: true,
      preferredLanguage: 'EN',
      channel: null,
    }),
  ]);
  expect(sent[0]).not.toHaveProperty('promoCode');

  enterCode('0000');
  expect(await screen.findByText('This code is not right. Please check it.')).toBeOnTheScreen();
  enterCode(backend.outbox().at(-1)?.code);
  expect(await screen.findByText('Step 1 of 5')).toBeOnTheScreen();
  const { profile } = store.getState().userReducer;
  expect(profile).toMatchObject({ isLoggedIn: true, email: 'ann@mail.example' });
});

test('an account and its promotion belong to the region of their own tab, whatever another one has asked for', async () => {
  const { backend, sent } = await getStarted();
  const headers = { [clientHeaderKeys.ID]: deviceInfo.getUniqueId() };
  await appOf(backend)('INIT', undefined, { query: { locale: 'en-au' }, headers });
  // There is none of it in Australia.
  await signUpWithWelcome();
  expect(sent).toMatchObject([{ promoCode: 'WELCOME' }]);
  enterCode(backend.outbox().at(-1)?.code);
  expect(await screen.findByText('Step 1 of 5')).toBeOnTheScreen();
});

test('whose code counted, though the answer was lost, is led to the login', async () => {
  const { backend } = await getStarted();
  await fillIn();
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  const code = backend.outbox().at(-1)?.code;
  backend.faults.next('VALIDATE_EMAIL', { answer: 'lost' });
  enterCode(code);
  await screen.findByText('Something went wrong. Please try again.');
  enterCode('');
  enterCode(code);
  await expectStep(Routes.LOGIN);
  expect(screen.getByText('Your email address is verified. Please log in.')).toBeOnTheScreen();
});

test('after a wrong code the next digits begin another one', async () => {
  const { backend } = await getStarted();
  await fillIn();
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  enterCode('0000');
  await screen.findByText('This code is not right. Please check it.');
  for (const digit of backend.outbox().at(-1)?.code ?? '') {
    const { value } = screen.getByTestId('otp_input_text').props;
    enterCode(`${value}${digit}`);
  }
  expect(await screen.findByText('Step 1 of 5')).toBeOnTheScreen();
});

test('another address gets no code, and is told so, while too many were wrong', async () => {
  const { backend } = await getStarted();
  await fillIn();
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  for (const code of ['0000', '0001', '0002']) {
    enterCode(code);
    await settle();
  }
  press('Change email');
  await type('Email address', 'bea@mail.example');
  press('Update');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(await screen.findByText('bea@mail.example')).toBeOnTheScreen();
  press('Change email');
  await expectStep(OnboardingRoutes.EDIT_EMAIL);
  press('Back');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(screen.getByText('Change email')).toBeOnTheScreen();
  expect(screen.getByText(/^Too many attempts/)).toBeOnTheScreen();
  expect(screen.queryByText(/code sent to/)).toBeNull();
  expect(backend.outbox()).toHaveLength(1);

  backend.clock.advance('1 minute');
  const resend = () => screen.getByRole('button', { name: 'Resend code' });
  await waitFor(() => expect(resend()).toBeEnabled(), { interval: 1000, timeout: 90_000 });
  fireEvent.press(resend());
  expect(await screen.findByText(/code sent to/)).toBeOnTheScreen();
  enterCode(backend.outbox().at(-1)?.code);
  expect(await screen.findByText('Step 1 of 5')).toBeOnTheScreen();
});

test('Hong Kong: a promotion travels once it is confirmed', async () => {
  const { sent } = await getStarted(COUNTRIES.HK);
  await type('Preferred name', ' Kim ');
  await fillIn();
  await type('Invitation or promo code (optional)', 'FREE');
  await screen.findByText('We don’t know this code. Please check it.');
  expect(screen.getByRole('button', { name: 'Sign up' })).toBeDisabled();
  await type('Invitation or promo code (optional)', 'WELCOME');
  await screen.findByText(/You get HKD 120/);
  // Keyboards add a blank behind a word.
  await type('Invitation or promo code (optional)', 'WELCOME ');
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(sent).toMatchObject([
    { firstName: 'Kim', promoCode: 'WELCOME', hkPortfolioSelectorNewFlow: true },
  ]);
});

test('an invitation counts once, also when the first check of it got no answer', async () => {
  keyValueStorage.setString(STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_CODE, 'WELCOME');
  const { backend, sent } = await getStarted();
  backend.faults.next('PROMO_VALIDATE', { answer: 'none' });
  await fillIn();
  expect(await screen.findByText(/WELCOME/)).toBeOnTheScreen();
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(sent).toMatchObject([{ promoCode: 'WELCOME' }]);
  // Until then its owner may sign up with another address.
  expect(getInviteCode()).toBe('WELCOME');
  enterCode(backend.outbox().at(-1)?.code);
  await screen.findByText('Step 1 of 5');
  expect(getInviteCode()).toBeUndefined();
});

test.each([
  ['an invitation', 'invite?ovra_invite_code=WELCOME', COUNTRIES.SG],
  ['an invitation', 'invite?ovra_invite_code=WELCOME&from=hk', COUNTRIES.HK],
  ['a promotion', 'promo/WELCOME', COUNTRIES.SG],
])('%s counts that is opened while the sign-up is (%s)', async (_name, path, region) => {
  const { sent } = await getStarted(region);
  await fillIn();
  if (region === COUNTRIES.HK) await type('Preferred name', 'Kim');
  act(() => handleDeepLink(`https://www.ovra.example/${path}`));
  await screen.findByText(/WELCOME|You get SGD 20/);
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(sent).toMatchObject([{ promoCode: 'WELCOME' }]);
});

test('a promotion counts that was opened before the sign-up', async () => {
  DeepLinkService.setDeepLinkData({ url: '/promo/PARTNER', isAuthPath: true });
  const { sent } = await getStarted();
  await fillIn();
  await screen.findByText(/PARTNER/);
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(sent).toMatchObject([{ promoCode: 'PARTNER' }]);
});

test.each(['before', 'during'])(
  'whoever signs up with an invitation can redeem a promotion afterwards, opened %s the sign-up',
  async (time) => {
    keyValueStorage.setString(STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_CODE, 'WELCOME');
    const link = {
      url: `/promo/PARTNER?utm_source=${time}`,
      isAuthPath: true,
      domain: 'https://www.ovra.example',
    };
    const open = () => DeepLinkService.setDeepLinkData(link);
    if (time === 'before') open();
    const { backend, sent } = await getStarted();
    await fillIn();
    if (time === 'during') act(open);
    await screen.findByText(/WELCOME/);
    press('Sign up');
    await expectStep(OnboardingRoutes.VERIFY_EMAIL);
    expect(sent).toMatchObject([{ promoCode: 'WELCOME' }]);
    enterCode(backend.outbox().at(-1)?.code);
    await screen.findByText('Step 1 of 5');
    act(() => navigationRef.reset({ index: 0, routes: [{ name: Routes.DASHBOARD }] }));
    await expectStep(Routes.REDEEM);
    expect(await screen.findByDisplayValue('PARTNER')).toBeOnTheScreen();
  },
);

test('a code that was just entered counts, however soon its owner signs up', async () => {
  const { sent } = await getStarted();
  await signUpWithWelcome();
  expect(sent).toMatchObject([{ promoCode: 'WELCOME' }]);
});

test.each([
  ['a taken address', {}, 'mei@demo.example', /already/],
  ['no connection', { answer: 'none' }, undefined, /Something went wrong/],
  ['an empty answer', { body: null }, undefined, /Something went wrong/],
] as const)(
  '%s is told at the address, and the next try works',
  async (_name, fault, email, text) => {
    const { backend } = await getStarted();
    if (Object.keys(fault).length > 0) backend.faults.next('SIGNUP', fault);
    await fillIn(email);
    press('Sign up');
    expect(await screen.findByText(text)).toBeOnTheScreen();
    await fillIn('lee@mail.example');
    press('Sign up');
    await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  },
);

test('where the customer has to solve a captcha, nothing is sent before', async () => {
  const { store, sent } = await getStarted();
  act(() => void store.dispatch(saveClientInfoDetails({ featureFlags: { manualCaptcha: true } })));
  await fillIn();
  press('Sign up');
  fireEvent.press(await screen.findByRole('button', { name: 'Dismiss' }));
  press('Sign up');
  const widget = await screen.findByTestId('captcha_widget');
  expect(sent).toEqual([]);
  fireEvent(widget, 'message', { nativeEvent: { data: 'solved' } });
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  expect(sent).toHaveLength(1);
});

test('another code has to be waited for, however it was asked for', async () => {
  const { backend } = await getStarted();
  await fillIn();
  press('Sign up');
  await expectStep(OnboardingRoutes.VERIFY_EMAIL);
  const resend = () => screen.getByRole('button', { name: 'Resend code' });
  expect(resend()).toBeDisabled();
  expect(screen.getByText(/^00:(30|2\d)$/)).toBeOnTheScreen();
  await waitFor(() => expect(resend()).toBeEnabled(), { interval: 1000 });
  // The server's clock stands still, so it is too early there.
  fireEvent.press(resend());
  expect(await screen.findByText(/^Please wait 30 seconds/)).toBeOnTheScreen();
  expect(resend()).toBeDisabled();
  expect(backend.outbox()).toHaveLength(1);

  backend.clock.advance('1 minute');
  await waitFor(() => expect(resend()).toBeEnabled(), { interval: 1000 });
  fireEvent.press(resend());
  await waitFor(() => expect(backend.outbox()).toHaveLength(2));
});

test.each([
  ['Singapore', OnboardingRoutes.SIGN_UP],
  ['Hong Kong', OnboardingRoutes.PRODUCT_WALKTHROUGH],
  ['Australia', OnboardingRoutes.CREATE_ACCOUNT],
])('whoever comes without a step chooses the region first: %s', async (region, step) => {
  renderApp();
  await screen.findByRole('button', { name: /^log in$/i });
  act(() => navigationRef.navigate(OnboardingRoutes.ONBOARDING_CONTAINER));
  fireEvent.press(await screen.findByTestId('locale_selector_cta'));
  fireEvent.press(await screen.findByTestId(region));
  press('Save and continue');
  await screen.findByText(`Not in ${region}? Change your region`);
  press('Get started');
  await expectStep(step);
});
