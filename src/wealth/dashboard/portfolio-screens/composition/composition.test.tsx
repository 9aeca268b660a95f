import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { client } from '@/app/request/client';
import { LOGIN_METHOD, type LoginMethod } from '@/constants/auth';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { deviceKey } from '@/platform/deviceKey';
import { updateDeviceInfo } from '@/services/device/deviceInfoSlice';
import { getPortfolio } from '@/store/portfolio/selectors';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import { updateUserProfile } from '@/store/user/slice';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { toasts } from '@/ui/feedback/toastQueue';
import type { Backend } from '@backend/index';

const REIT = 100303;
const CUSTOM = 100304;
const { REITS, REITS100 } = PORTFOLIO_TYPES;

async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}

describe('the REIT preference', () => {
  async function open(loginMethod?: LoginMethod, prepare?: (backend: Backend) => void) {
    const params = { portfolioId: REIT };
    const { backend, store } = await openScreen('siti', Routes.ACTIVE_PORTFOLIO, params, prepare);
    act(() => void store.dispatch(updateUserProfile({ loginMethod })));
    const type = () => getPortfolio(store.getState(), REIT)?.type;
    const other = type() === REITS ? REITS100 : REITS;
    return {
      backend,
      store,
      isChanged: () => type() === other,
      code: () => backend.outbox().at(-1)?.code ?? '',
      requests: jest.spyOn(client, 'request'),
      toast: jest.spyOn(toasts, 'add'),
    };
  }
  const headersOf = ({ mock }: Awaited<ReturnType<typeof open>>['requests']) =>
    mock.calls.flatMap(([{ method, headers }]) => (method === 'PATCH' ? [headers] : []));
  async function chooseOther() {
    fireEvent.press(await screen.findByTestId('manage_composition_button'));
    fireEvent.press(await screen.findByRole('radio', { name: /REIT/, checked: false }));
    await press(/^switch$/i);
  }
  async function enter(code: string) {
    const field = await screen.findByTestId('otp_input_text');
    await settle();
    fireEvent.changeText(field, '');
    fireEvent.changeText(field, code);
    await settle();
  }
  const sent = async () => {
    await screen.findByTestId('otp_input_text');
    await settle();
  };
  const wrong = (code: string) => (code === '0000' ? '0001' : '0000');

  test('changes once, with the right code only', async () => {
    const { code, isChanged, requests } = await open();
    await chooseOther();
    await sent();
    await enter(wrong(code()));
    expect(screen.getByText('This code is not right. Please check it.')).toBeOnTheScreen();
    expect(isChanged()).toBe(false);

    fireEvent.changeText(screen.getByTestId('otp_input_text'), code());
    await press('Verify');
    expect(await screen.findByText('Portfolio updated successfully')).toBeOnTheScreen();
    await waitFor(() => expect(isChanged()).toBe(true));
    expect(headersOf(requests)).toHaveLength(2);
  });

  test('says that a code has expired', async () => {
    const { backend, code, isChanged } = await open(LOGIN_METHOD.PASSWORD);
    await chooseOther();
    await sent();
    backend.clock.advance('6 minutes');
    await enter(code());
    expect(screen.getByText(/^This code has expired/)).toBeOnTheScreen();
    expect(isChanged()).toBe(false);
  });

  test('after three wrong codes takes not even the right one', async () => {
    const { code, isChanged } = await open(LOGIN_METHOD.GOOGLE);
    await chooseOther();
    await sent();
    await enter(wrong(code()));
    await enter(wrong(code()));
    await enter(wrong(code()));
    await enter(code());
    expect(screen.getByText(/^Too many attempts/)).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Resend OTP' })).toBeDisabled();
    expect(isChanged()).toBe(false);
  });

  test('offers another code at once when the first could not be sent', async () => {
    // A phone that isn't enrolled can't sign, so a code is asked for.
    await open(LOGIN_METHOD.PREFERENCES, (backend) =>
      backend.faults.next('IDENTITY_GENERATE_OTP', { status: 500 }),
    );
    await chooseOther();
    await sent();
    expect(screen.getByRole('button', { name: 'Resend OTP' })).toBeEnabled();
  });

  test.each([
    [{ status: 400, message: 'Not today.' }, /^Not today/, false],
    [{ status: 401 }, /^Your session has expired/, false],
    [{ answer: 'lost' }, /before you try again|before trying again/, true],
  ] as const)('reports %j, and no success', async (fault, text, isMade) => {
    const { backend, code, isChanged, toast } = await open();
    await chooseOther();
    await sent();
    backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', ...fault });
    await enter(code());
    expect(toast.mock.calls.map(([message]) => message.text)).toEqual([
      expect.stringMatching(text),
    ]);
    expect(screen.queryByText('Portfolio updated successfully')).toBeNull();
    await waitFor(() => expect(isChanged()).toBe(isMade));
  });

  test.each([
    [{ signature: 'signed' }, 1],
    [{ isCancelled: true }, 0],
  ])('an enrolled phone sends its signature (%j)', async (signing, count) => {
    const { store, requests, backend } = await open(LOGIN_METHOD.PREFERENCES);
    act(() => void store.dispatch(updateDeviceInfo({ credentialId: 'phone' })));
    const sign = jest.spyOn(deviceKey, 'sign').mockResolvedValue(signing);
    backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', body: {} });
    await chooseOther();
    const [id, timestamp] = sign.mock.lastCall?.[0].split('@') ?? [];
    expect(id).toBe(String(backend.customer('siti').id));
    const headers = expect.objectContaining({
      'X-OTP-Mode': 'BIOMETRIC',
      'X-Credential-Id': 'phone',
      'X-Signature': 'signed',
      'x-client-timestamp': timestamp,
    });
    expect(headersOf(requests)).toEqual(Array(count).fill(headers));
  });

  test('a code does as well where an enrolled phone has lost its key', async () => {
    const { store, code, isChanged } = await open(LOGIN_METHOD.PREFERENCES);
    act(() => void store.dispatch(updateDeviceInfo({ credentialId: 'phone' })));
    jest.spyOn(deviceKey, 'sign').mockResolvedValue({ error: 'Key not found' });
    await chooseOther();
    await sent();
    await enter(code());
    await waitFor(() => expect(isChanged()).toBe(true));
  });

  test('takes a change back of which the page doesn’t know that it was made', async () => {
    const { backend, code, isChanged, requests } = await open();
    const type = () => backend.possessions('siti').portfolios.find(({ id }) => id === REIT)?.type;
    const before = type();
    backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', answer: 'lost' });
    const when = () => headersOf(requests).length > 0;
    for (const key of ['ACCOUNT_PORTFOLIO_DETAILS', 'ACCOUNT_PORTFOLIOS_INFO'] as const)
      backend.faults.next(key, { status: 500, times: 20, when });
    await chooseOther();
    await sent();
    await enter(code());
    expect([type() === before, isChanged()]).toEqual([false, false]);

    backend.clock.advance('2 minutes');
    fireEvent.press(screen.getByTestId('manage_composition_button'));
    await press(/^confirm$/i);
    await sent();
    await enter(code());
    expect(type()).toBe(before);
  });
});

describe('the composition screen', () => {
  async function open(portfolioId: number, prepare?: (backend: Backend) => void) {
    const params = { portfolioId, sourceScreen: 'Home' };
    const { store } = await openScreen('siti', Routes.COMPOSITION, params, prepare);
    act(() => store.dispatch(fetchPortfolioDetails(portfolioId)));
    await settle();
    return getPortfolio(store.getState(), portfolioId);
  }

  test('lists a custom mix and leads to its editor, also without the catalogue', async () => {
    const portfolio = await open(CUSTOM, (backend) =>
      backend.faults.next('PORTFOLIOS_CUSTOM_DATA', { status: 500 }),
    );
    const [first] = await screen.findAllByTestId('composition_row');
    if (!first) throw new Error('There is no row');
    expect(within(first).getByText(portfolio?.holdings?.[0]?.displayName ?? '')).toBeOnTheScreen();
    await press('Edit composition');
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: Routes.EDIT_PORTFOLIO,
      params: { portfolioId: CUSTOM, isEditComposition: true, sourceScreen: 'Home' },
    });
  });

  test('lists the funds of the portfolio that it was opened for last', async () => {
    const earlier = await open(CUSTOM);
    // As a notification leads to it.
    const other = { portfolioId: REIT };
    act(() => navigationRef.dispatch(StackActions.push(Routes.ACTIVE_PORTFOLIO, other)));
    await settle();
    fireEvent.press(screen.getByRole('link', { name: /composition/i }));
    await settle();
    const [first] = await screen.findAllByTestId('composition_row');
    expect(first).not.toHaveTextContent(earlier?.holdings?.[0]?.displayName ?? '', {
      exact: false,
    });
  });

  test.each([
    [REIT, /^We choose and rebalance/],
    [CUSTOM, /^Your last change is still/],
  ])('says why %d can’t be edited', async (portfolioId, reason) => {
    await open(portfolioId, (backend) => backend.situation('rebalancing under way', 'siti'));
    await press('Editing is locked');
    expect(await screen.findByText(reason)).toBeOnTheScreen();
  });
});
