import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { getEgiroLinkedBankAccounts } from '@/funding/recurring/store/egiroSelectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

import { bankWebsiteWebviewTestIDs } from './BankWebsiteWebviewContainer';

function setAppState(state: typeof AppState.currentState) {
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState).addEventListener.mock.calls) listener(state);
}

beforeEach(() => {
  AppState.currentState = 'active';
});
afterEach(() => jest.useRealTimers());

const route = () => navigation.getCurrentRoute();
const webPage = () => screen.getByTestId(bankWebsiteWebviewTestIDs.WEBVIEW);

async function press(name: RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

async function wait(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    act(() => jest.advanceTimersByTime(1000));
    await settle();
  }
}

/** From the form to the bank's page, with the code that a new account takes. */
async function openBank(bankCode: string, fill?: () => void) {
  const app = await openScreen('nora', Routes.LINK_BANK_ACCOUNT, { bankCode });
  fill?.();
  await press(/^next$/i);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  fireEvent.changeText(screen.getByTestId('otp_input_text'), '1234');
  await settle();
  await wait(2);
  return app;
}

/** Back from the bank's page with its approval. */
async function approveAt(bankCode: string, fill?: () => void) {
  const app = await openBank(bankCode, fill);
  const { uri } = (route() as { params: { uri: string } }).params;
  const answer = await app.backend.fetch(new Request(`${uri}&approved=true`));
  fireEvent(webPage(), 'navigationStateChange', { url: answer.headers.get('location') });
  await settle();
  expect(route()?.name).toBe(Routes.EGIRO_BANK_REDIRECTION);
  return app;
}

test('the limits that were typed are those of the linked account', async () => {
  const { store } = await approveAt('DBS', () => {
    fireEvent.changeText(screen.getByPlaceholderText('Max. 200,000'), '5000');
    for (const text of ['1', '12', '12 Mar 2090'])
      fireEvent.changeText(screen.getByPlaceholderText('Select date'), text);
    expect(screen.getByDisplayValue('5,000')).toBeTruthy();
  });
  await wait(2);
  expect(getEgiroLinkedBankAccounts(store.getState())).toMatchObject([
    {
      bankName: 'DBS Bank',
      maxAmountLimit: 5000,
      expiryMessage: 'Valid until 12 Mar 2090',
      isVerified: false,
    },
  ]);
});

test.each([
  ['OCBC', 2, { name: Routes.NEW_BANK_LIST, params: { mandateStatus: 'ACTIVE' } }],
  ['SCB', 12, { name: Routes.NEW_BANK_LIST, params: { mandateStatus: 'PENDING' } }],
  ['HSBC', 2, { name: Routes.MANDATE_ERROR_SCREEN }],
])('%s has decided after %i s', async (bankCode, seconds, end) => {
  await approveAt(bankCode);
  await wait(seconds);
  expect(route()).toMatchObject(end);
});

test('the wait ends when the bank’s decision can’t be learned', async () => {
  const { backend } = await approveAt('DBS');
  backend.faults.next('MANDATE_STATUS', { status: 500, times: 9 });
  await wait(7);
  expect(screen.getByText('Unable to link bank account')).toBeTruthy();
  expect(screen.queryByText('Use QR code instead')).toBeNull();
});

test('an account that is linked isn’t called a failure when the lists don’t load', async () => {
  const { backend } = await approveAt('DBS');
  backend.faults.next('MANDATE_BANKS', { status: 500, times: 9 });
  await wait(7);
  expect(route()).toMatchObject({
    name: Routes.NEW_BANK_LIST,
    params: { mandateStatus: 'ACTIVE' },
  });
});

test('a refused link leaves the brokerage its QR code', async () => {
  const product = ProductEnum.ACTIVE_TRADING;
  await openScreen('mei', Routes.MANDATE_ERROR_SCREEN, { product });
  await press(/^use qr code instead$/i);
  await settle();
  expect(route()).toMatchObject({ name: Routes.ADD_FUNDS_METHOD, params: { product } });
});

test('nothing is asked while the app is in the background', async () => {
  await approveAt('DBS');
  act(() => setAppState('background'));
  await wait(3);
  expect(route()?.name).toBe(Routes.EGIRO_BANK_REDIRECTION);
  act(() => setAppState('active'));
  await settle();
  expect(route()?.name).toBe(Routes.NEW_BANK_LIST);
});

test('a page that fails can be loaded again', async () => {
  await openBank('MAYBANK');
  await press(/^okay$/i);
  fireEvent(webPage(), 'httpError', { nativeEvent: { statusCode: 503 } });
  await press(/^try again$/i);
  expect(webPage()).toBeTruthy();
});

test('a refused mandate leaves the form as it is', async () => {
  await openBank('CITI');
  expect(screen.getByText('This bank doesn’t offer eGIRO.')).toBeTruthy();
  expect(route()?.name).toBe(Routes.LINK_BANK_ACCOUNT);
});
