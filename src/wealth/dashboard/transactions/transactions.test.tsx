import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { choicePopupTestIDs } from '@/ui/testIds';

const [CORE, INCOME] = [100301, 100302];

const buttons = (name: RegExp) => screen.queryAllByRole('button', { name });
const press = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const route = () => navigation.getCurrentRoute();
const openList = (situation: string) =>
  openScreen('siti', Routes.TRANSACTIONS, { id: String(CORE) }, (backend) =>
    backend.situation(situation, 'siti'),
  );
const pressRowWith = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await settle();
};

async function askToCancel(situation = 'withdrawal received') {
  const opened = await openList(situation);
  await pressRowWith('Requested');
  await press(/cancel request/i);
  return opened;
}
const confirm = () => fireEvent.press(screen.getByTestId(choicePopupTestIDs.PRIMARY_CTA));

it('cancels a withdrawal once, however often it is confirmed', async () => {
  const { backend } = await askToCancel();
  const sent = watchBodies(backend, 'CANCEL', 'PATCH');
  confirm();
  confirm();
  await settle();
  expect(sent).toEqual([{ hidden: true }]);
  expect(route()?.name).toBe(Routes.TRANSACTIONS);
  expect(screen.queryByText('Requested')).toBeNull();
});

it('tells why it is too late, and offers it no more', async () => {
  const { backend } = await askToCancel('withdrawal about to freeze');
  backend.clock.advance('1 minute');
  confirm();
  await settle();
  expect(screen.getByTestId('timeline_cancel_text')).not.toHaveTextContent(/Do you want/);
  await press(/okay/i);
  expect(route()?.name).toBe(Routes.TRANSFER_TIMELINE);
  expect(buttons(/cancel request/i)).toEqual([]);
});

it.each([409, 422])('tells why it can’t be cancelled, also with status %s', async (status) => {
  const { backend } = await askToCancel();
  const message = 'It is on its way already.';
  backend.faults.next('CANCEL', { method: 'PATCH', status, code: 60_000, message });
  confirm();
  await settle();
  expect(screen.getByTestId('timeline_cancel_text')).toHaveTextContent(message);
});

it('shows what became of a cancellation whose answer was lost', async () => {
  const { backend } = await askToCancel();
  backend.faults.next('CANCEL', { method: 'PATCH', answer: 'lost' });
  confirm();
  await settle();
  expect(route()?.name).toBe(Routes.TRANSACTIONS);
  expect(screen.queryByText('Requested')).toBeNull();
});

it('opens the portfolio that a dividend came from', async () => {
  await openList('dividends moved in');
  await pressRowWith('Dividend received');
  expect(route()).toMatchObject({ name: Routes.ACTIVE_PORTFOLIO, params: { portfolioId: INCOME } });
});

it('leaves for the dashboard when the portfolio is somebody else’s', async () => {
  await openScreen('siti', Routes.TRANSACTIONS, { id: '100101' });
  expect(route()?.name).not.toBe(Routes.TRANSACTIONS);
});

it('offers another try after a failed load, and leads back to the portfolio', async () => {
  await openScreen('siti', Routes.TRANSACTIONS, { id: CORE }, ({ faults }) =>
    faults.next('ACCOUNT_PORTFOLIO_DETAILS', { status: 500 }),
  );
  expect(screen.queryByText('No transactions yet')).toBeNull();
  await press(/retry/i);
  expect(screen.getAllByText('Deposit')[0]).toBeOnTheScreen();
  await press(/back/i);
  expect(route()).toMatchObject({ name: Routes.ACTIVE_PORTFOLIO, params: { portfolioId: CORE } });
});

it('draws only the first of 2,000 rows', async () => {
  const { store } = await openScreen('siti', Routes.TRANSACTIONS, { id: CORE });
  const rows = Array.from({ length: 2000 }, (_, index) => ({
    type: 'BUY',
    transaction_id: String(index),
    amount: 0,
  }));
  const data = {
    ...getPortfolio(store.getState(), CORE),
    groupedTransactions: [{ '2026-01-05': rows }],
  } as Portfolio;
  act(() => void store.dispatch(setPortfolioDetails({ data, portfolioId: CORE })));
  await settle();
  expect(screen.getAllByText(/\$0\.00$/).length).toBeLessThan(100);
});
