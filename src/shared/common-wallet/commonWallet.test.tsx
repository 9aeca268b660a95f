import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { formatAmountValue } from '@/localisation/amounts';
import { openInstead, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { whileAway } from '@/testing/whileAway';
import { logIn } from '@backend/testing';

const DETAILS = { portfolioId: 100_107 };

async function pressAddFunds() {
  screen
    .getAllByRole('button', { name: 'Add funds' })
    .slice(-1)
    .forEach((button) => fireEvent.press(button));
  await settle();
}

it('starts no second transfer while one runs, also on a page opened anew', async () => {
  const { backend } = await openScreen('mei', Routes.ACTIVE_PORTFOLIO, DETAILS);
  const sent = watchBodies(backend, 'WITHDRAW_FUND', 'POST');
  backend.faults.next('WITHDRAW_FUND', { delay: 60_000 });
  const transfer = async () => {
    await pressAddFunds();
    // The first sheet is still closing when the second opens.
    fireEvent.changeText(await screen.findByLabelText(/^Amount/), '250');
    await pressAddFunds();
  };
  await transfer();
  act(() => navigationRef.dispatch(StackActions.push(Routes.ACTIVE_PORTFOLIO, DETAILS)));
  await settle();
  await transfer();
  expect(sent).toHaveLength(1);
});

it.each([
  ['10,50', 10.5],
  ['1.234,56', 1234.56],
  ['1,000 ', 1000],
])('sends "%s" as %d', async (text, amount) => {
  const { backend } = await openScreen('mei', Routes.ACTIVE_PORTFOLIO, DETAILS);
  const sent = watchBodies(backend, 'WITHDRAW_FUND', 'POST');
  await pressAddFunds();
  fireEvent.changeText(await screen.findByLabelText(/^Amount/), text);
  await pressAddFunds();
  expect(sent).toMatchObject([{ amount }]);
});

it('offers the cash for a fixed term once its rate is confirmed, and says that it came', async () => {
  const { backend } = await openScreen(
    'mei',
    Routes.ACTIVE_PORTFOLIO,
    { portfolioId: 190_002 },
    (backend) => backend.situation('term not funded', 'mei'),
  );
  await pressAddFunds();
  expect(screen.queryByText('Brokerage cash')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /Confirm rate/i }));
  fireEvent.changeText(await screen.findByLabelText(/^Amount/), '250');
  await pressAddFunds();
  await screen.findByText('Funds added');
  // By then the page offers to lock the money in.
  await whileAway(() => backend.clock.advance('1 hour'));
  expect(await screen.findByText('Funds added')).toBeOnTheScreen();
});

it('shows the new value as soon as the receipt is closed', async () => {
  const { backend } = await openScreen('mei', Routes.ACTIVE_PORTFOLIO, DETAILS);
  await pressAddFunds();
  fireEvent.changeText(await screen.findByLabelText(/^Amount/), '250');
  await pressAddFunds();
  await screen.findByText('Funds added');
  backend.clock.advance('1 minute');
  fireEvent.press(screen.getByRole('button', { name: 'Okay' }));
  await screen.findByText('Your funds have been invested');
  await settle();
  const { portfolios } = backend.possessions('mei');
  const worth = portfolios.find(({ id }) => id === DETAILS.portfolioId)?.value.toNumber() ?? 0;
  const graph = screen.getByLabelText(/^Graph of your portfolio/);
  expect(graph).toHaveAccessibleName(new RegExp(formatAmountValue(worth)));
});

it('keeps its sheet for the portfolio that was asked for last, however late another balance comes', async () => {
  const { backend } = await openScreen('mei', Routes.PORTFOLIO_CARDS, { type: 'investments' });
  const sent = watchBodies(backend, 'WITHDRAW_FUND', 'POST');
  backend.faults.next('FETCH_TOTAL_CASH_BALANCE', { delay: 3000 });
  await pressAddFunds();
  fireEvent.press(screen.getByRole('button', { name: 'Manage World' }));
  const menu = within(await screen.findByTestId('portfolio_card_menu'));
  fireEvent.press(menu.getByRole('button', { name: /Add funds/ }));
  fireEvent.changeText(await screen.findByLabelText(/^Amount/), '250');
  await act(() => new Promise((resolve) => setTimeout(resolve, 3000)));
  await pressAddFunds();
  expect(sent).toMatchObject([{ wealthPortfolioId: 100_102 }]);
});

it('leaves savings of the retirement scheme to their own bank', async () => {
  const { backend } = await openScreen('ken', Routes.MENU);
  const app = await logIn(backend, 'ken');
  await app('PORTFOLIO_URL', { type: 'SRS_GLOBALE100', name: 'Pension', riskSelected: 15 });
  backend.faults.next('FETCH_TOTAL_CASH_BALANCE', {
    body: { totalWithdrawableAmountWithBuffer: '500.00' },
  });
  await openInstead(Routes.TAB_PORTFOLIOS);
  screen.getByText('Pension');
  // That would be of a transfer by PayNow.
  expect(screen.queryByRole('button', { name: /confirm deposit/i })).toBeNull();
  await pressAddFunds();
  expect(screen.queryByText('Brokerage cash')).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ADD_FUNDS);
});
