import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { ActRoutes, Routes } from '@/constants/routes';
import { updateBankDetail } from '@/store/account/bankThunks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { getUserBankDetails } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

const PORTFOLIOS = { mei: 100_104, siti: 100_303, chloe: 100_206 };

/** With its dividends reinvested. */
async function open(account: keyof typeof PORTFOLIOS, ...situations: string[]) {
  const portfolioId = PORTFOLIOS[account];
  const { backend, store } = await openScreen(
    account,
    Routes.ACTIVE_PORTFOLIO,
    { portfolioId },
    (one) =>
      ['dividends reinvested', ...situations].forEach((name) => one.situation(name, account)),
  );
  const enterCode = async () => {
    const field = await screen.findByTestId('otp_input_text');
    await settle();
    fireEvent.changeText(field, backend.outbox().at(-1)?.code ?? '');
    await settle();
  };
  const portfolio = () => getPortfolio(store.getState(), portfolioId);
  return { backend, store, enterCode, portfolio, portfolioId };
}

async function press(name: string | RegExp, role: 'button' | 'radio' | 'link' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function switchTo(option: RegExp) {
  await press(option, 'radio');
  await press(/^switch$/i);
}
const at = (route: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));
async function goBack() {
  act(() => navigationRef.goBack());
  await settle();
}

test('the switch goes with its code, once, and back again', async () => {
  const { backend, enterCode, portfolio } = await open('mei');
  const sent = watchBodies(backend, 'PORTFOLIO_URL', 'PATCH');
  await switchTo(/^Pay out/);
  expect(sent).toEqual([]);
  await enterCode();
  await screen.findByRole('button', { name: /^view account$/i });
  expect(sent).toEqual([{ dividendOption: 'PAYOUT', otp: expect.any(String), otpMode: 'SMS' }]);

  // Reinvesting needs no bank.
  backend.situation('no bank', 'mei');
  backend.clock.advance('2 minutes');
  await switchTo(/^Reinvest/);
  await enterCode();
  await waitFor(() => expect(portfolio()?.dividendOption).toBe('REINVEST'));
});

test('who has sent a code stays until it is known whether it was right', async () => {
  const { backend } = await open('mei');
  await switchTo(/^Pay out/);
  const field = await screen.findByTestId('otp_input_text');
  await settle();
  const answer = backend.faults.hold('PORTFOLIO_URL', { method: 'PATCH' });
  fireEvent.changeText(field, backend.outbox().at(-1)?.code === '0000' ? '1111' : '0000');
  await settle();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  answer();
  await settle();
  expect(screen.getByText(/code is not right/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
});

test('the lowest tier is refused, and can read why', async () => {
  await open('siti', 'tier Blue');
  await press(/^Pay out/, 'radio');
  screen.getByText(/^Switching to payout takes the Black tier/);
  await press(/Learn more$/, 'link');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: Routes.WEBVIEW,
    params: { isBlogUrl: false, header: { title: 'Pricing' } },
  });
});

test.each([
  [undefined, 'payout_denied_popup'],
  [{ learnMoreLink: '' }, 'payout_confirmation_popup'],
])('the eligibility %j opens %s', async (eligibilityForCashPayout, popup) => {
  const { store, portfolio, portfolioId } = await open('mei');
  const held = portfolio();
  if (!held) throw new Error('The portfolio is missing.');
  const data = { ...held, eligibilityForCashPayout };
  act(() => void store.dispatch(setPortfolioDetails({ portfolioId, data })));
  await press(/^Pay out/, 'radio');
  expect(screen.getByTestId(popup)).toBeOnTheScreen();
});

test.each(['mei', 'chloe'] as const)('%s has to add a first account', async (account) => {
  const { portfolioId } = await open(account, 'no bank');
  await switchTo(/^Pay out/);
  await at(ActRoutes.ADD_BANK);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    isSelectionMode: true,
    portfolioId,
    isReplaceRequired: true,
  });
});

describe('in Singapore', () => {
  test('an account for SRS money gets no other dividends', async () => {
    const { store } = await open('siti', 'tier Gold');
    const cash = getUserBankDetails(store.getState())?.find((bank) => bank.fundSource === 'CASH');
    act(() => store.dispatch(updateBankDetail({ deleted: true }, cash?.id ?? 0)));
    await settle();
    expect(getUserBankDetails(store.getState())).toMatchObject([{ fundSource: 'SRS' }]);
    await switchTo(/^Pay out/);
    await at(ActRoutes.ADD_BANK);
  });

  test('the account for an SRS portfolio’s dividends is chosen among those of the scheme', async () => {
    const { store, portfolio, portfolioId } = await open('siti', 'tier Gold');
    const banks = getUserBankDetails(store.getState()) ?? [];
    const scheme = banks.find(({ fundSource }) => fundSource === 'SRS');
    act(() => store.dispatch(updateBankDetail({ payoutDefault: true }, scheme?.id ?? 0)));
    await settle();
    const held = portfolio();
    if (!held) throw new Error('The portfolio is missing.');
    const data = { ...held, fundSource: 'SRS', dividendOption: 'PAYOUT' } as const;
    act(() => void store.dispatch(setPortfolioDetails({ portfolioId, data })));
    await press(/^view account$/i);
    const name = new RegExp(`, ${scheme?.accountNumber}$`);
    expect(await screen.findByRole('radio', { name })).toBeOnTheScreen();
  });

  test('the switch goes on only for who comes straight back with a payout bank', async () => {
    const { store, enterCode, portfolio } = await open('mei', 'no payout bank');
    const [first] = getUserBankDetails(store.getState()) ?? [];
    await switchTo(/^Pay out/);
    await at(ActRoutes.BANK_DETAILS);
    await goBack();
    expect(screen.queryByTestId('otp_input_text')).toBeNull();

    await switchTo(/^Pay out/);
    await at(ActRoutes.BANK_DETAILS);
    act(() => store.dispatch(updateBankDetail({ payoutDefault: true }, first?.id ?? 0)));
    await settle();
    await goBack();
    await enterCode();
    await waitFor(() => expect(portfolio()?.dividendOption).toBe('PAYOUT'));
  });

  test('a switch that was given up stays so when a payout bank comes later', async () => {
    const { store } = await open('mei', 'no payout bank');
    const [first] = getUserBankDetails(store.getState()) ?? [];
    await switchTo(/^Pay out/);
    await at(ActRoutes.BANK_DETAILS);
    await goBack();
    act(() => navigation.navigate(ActRoutes.BANK_DETAILS));
    act(() => store.dispatch(updateBankDetail({ payoutDefault: true }, first?.id ?? 0)));
    await settle();
    await goBack();
    expect(screen.queryByTestId('otp_input_text')).toBeNull();
  });
});

test('an account for dividends isn’t taken for a term whose account was being chosen', async () => {
  const termPaidTo = jest.fn();
  const { backend } = await openScreen('mei', ActRoutes.BANK_DETAILS, {
    isSelectionMode: true,
    isMaturityInstruction: true,
    onBankChosen: toRouteCallback(termPaidTo),
  });
  const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
  // As a notification leads to it.
  const payingOut = { portfolioId: PORTFOLIOS.mei };
  act(() => navigationRef.dispatch(StackActions.push(Routes.ACTIVE_PORTFOLIO, payingOut)));
  await settle();
  await press(/^view account$/i);
  await press(/^use this account$/i);
  expect(sent).toMatchObject([{ payoutDefault: true }]);
  expect(termPaidTo).not.toHaveBeenCalled();
});

test('in Hong Kong the bank is chosen in a sheet, which verifies only for a switch', async () => {
  const { backend, enterCode } = await open('chloe', 'bank Other', 'no payout bank');
  const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
  await switchTo(/^Pay out/);
  await press(/^Harbour Savings Bank/, 'radio');
  await press(/^confirm$/i);
  await enterCode();

  await press(/^view account$/i);
  await press(/^HSBC/, 'radio');
  await press(/^confirm$/i);
  await waitFor(() => expect(screen.queryByRole('radio', { name: /^HSBC/ })).toBeNull());
  expect(screen.queryByTestId('otp_input_text')).toBeNull();
  expect(sent).toMatchObject([
    { accountName: 'Chloe Chan', bankAccountName: 'Harbour Savings Bank', payoutDefault: true },
    { bankName: 'HSBC', bankAccountName: null, payoutDefault: true },
  ]);
});
