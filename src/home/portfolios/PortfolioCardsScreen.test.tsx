import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { getClientInfo } from '@/app/init/clientInfo';
import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { saveClientInfoDetails } from '@/services/device/clientInfoSlice';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { PortfolioCardsScreen } from './PortfolioCardsScreen';

async function open(id: string) {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  store.dispatch(getClientInfo((info) => store.dispatch(saveClientInfoDetails(info))));
  store.dispatch(fetchAccountPortfolios());
  renderScreen(store, PortfolioCardsScreen, {
    params: { type: 'investments' },
    destinations: [Routes.ADD_FUNDS, Routes.SETUP_TRANSFER_PLAN],
  });
  await screen.findByText('Inactive');
  return { backend, store };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function choose(portfolio: string, option: string) {
  press(`Manage ${portfolio}`);
  const menu = within(await screen.findByTestId('portfolio_card_menu'));
  fireEvent.press(menu.getByRole('button', { name: option }));
  await waitFor(() => expect(screen.queryByTestId('portfolio_card_menu')).toBeNull());
}

test('a portfolio that was never funded can be deleted', async () => {
  const { backend } = await open('siti');
  await choose('Travel', 'Delete');
  fireEvent.press(await screen.findByRole('button', { name: /^delete$/i }));
  await settle();
  expect(screen.queryAllByText('Travel').length).toBe(0);
  expect(backend.requests().filter(({ method }) => method === 'PATCH')).toHaveLength(1);
  screen.getByText('Retirement');
});

test('a portfolio stays while its first deposit is on the way', async () => {
  await open('siti');
  await choose('Pension income', 'Delete');
  await screen.findByText('We cannot delete this portfolio');
  screen.getByText('S$5,000.00');
});

test.each([
  ['mei', Routes.COMMON_HOME_TAB],
  ['chloe', Routes.TAB_HOME],
])('the house of %s leads home, whichever tab was open last', async (who, home) => {
  await openScreen(who, Routes.MENU);
  act(() => navigation.navigate(Routes.PORTFOLIO_CARDS, { type: 'investments' }));
  await settle();
  press(/^(home|主頁|首頁)$/i);
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(home);
});

test('the only portfolio stays', async () => {
  await open('nora');
  await choose('Disruptive Technology', 'Delete');
  fireEvent.press(await screen.findByRole('button', { name: /^delete$/i }));
  await settle();
  await choose(screen.getByTestId('portfolio_name').props.children, 'Delete');
  await screen.findByText('You can’t delete this portfolio');
  expect(screen.queryByRole('button', { name: /^delete$/i })).toBeNull();
});

test('the hint at the menu stands on one card of the first tab, until it is closed', async () => {
  keyValueStorage.delete(STORAGE_KEYS.PORTFOLIO_CARDS_MANAGE_MENU_SEEN);
  await open('mei');
  const hints = () => screen.queryAllByTestId('MENU_COACHMARK_CLOSE_BUTTON');
  fireEvent.press(screen.getByRole('tab', { name: 'Core' }));
  expect(hints()).toHaveLength(0);
  fireEvent.press(screen.getByRole('tab', { name: 'All' }));
  fireEvent.press(screen.getByTestId('MENU_COACHMARK_CLOSE_BUTTON'));
  expect(hints()).toHaveLength(0);
  expect(keyValueStorage.getBoolean(STORAGE_KEYS.PORTFOLIO_CARDS_MANAGE_MENU_SEEN)).toBe(true);
});

test('brokerage cash funds a portfolio, whatever becomes of the figures afterwards', async () => {
  const { backend } = await open('mei');
  backend.faults.next('ACCOUNT_PORTFOLIO_DETAILS', { status: 500, times: 2 });
  press('Add funds');
  const amount = await screen.findByLabelText('Amount (USD)');
  fireEvent.changeText(amount, '250');
  screen
    .getAllByRole('button', { name: 'Add funds' })
    .slice(-1)
    .forEach((one) => fireEvent.press(one));
  await screen.findByText('Funds added');
  screen.getByText('US$250.00');
  press('Okay');
  await screen.findByText('USD 250.00 on its way');
});

test('a transfer whose answer is lost is not called a failure, and its money shows', async () => {
  const { backend } = await open('mei');
  backend.faults.next('WITHDRAW_FUND', { answer: 'lost' });
  press('Add funds');
  fireEvent.changeText(await screen.findByLabelText('Amount (USD)'), '777');
  screen
    .getAllByRole('button', { name: 'Add funds' })
    .slice(-1)
    .forEach((one) => fireEvent.press(one));
  await screen.findByText(/^We couldn’t confirm .* your balances/);
  await screen.findByText('USD 777.00 on its way');
});

test('a brokerage balance that fails to load says so', async () => {
  const { backend } = await open('mei');
  backend.faults.next('FETCH_TOTAL_CASH_BALANCE', { status: 400, message: 'No balance today.' });
  press('Add funds');
  await screen.findByText('No balance today.');
});

test('whoever has no brokerage cash goes on to the bank', async () => {
  const { backend } = await open('mei');
  backend.faults.next('FETCH_TOTAL_CASH_BALANCE', {
    body: { totalWithdrawableAmountWithBuffer: 0 },
  });
  press('Add funds');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).not.toBe('ScreenInTest'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ portfolioId: 100_110 });
});
