import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_RETURN_OPTIONS } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { setKidsData } from '@/goals-kids/store/kidsSlice';
import { copyText } from '@/platform/clipboard';
import {
  FeatureToggleClient,
  FeatureToggleWrapper,
} from '@/services/features/FeatureToggleWrapper';
import { useAppSelector } from '@/store/hooks';
import { addFigures } from '@/store/portfolio/normalisers';
import { getPortfolio } from '@/store/portfolio/selectors';
import { updatePortfolioDetails } from '@/store/portfolio/thunks';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { expectPage } from '@/testing/page';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { GuaranteedPortfolioCard } from './GuaranteedPortfolioCard';
import { GuaranteedPortfolioCardLegacy } from './GuaranteedPortfolioCardLegacy';
import { PortfolioCard } from './PortfolioCard';
import { usePortfolioCardActions } from './usePortfolioCardActions';

jest.mock('@/platform/clipboard');

const TRAVEL = 100_305;
const WAITS_FOR_LOCK_IN = 100_703;

/** One card under an owner of its own. */
async function show(account: string, id: number, Card = PortfolioCard) {
  const backend = createBackend();
  const { store } = await signIn(backend, account);
  const onAddFunds = jest.fn();
  function Owner() {
    const portfolio = useAppSelector((state) => getPortfolio(state, id));
    const { popups, ...actions } = usePortfolioCardActions();
    return (
      <FeatureToggleWrapper provider={FeatureToggleClient}>
        {portfolio && (
          <Card
            {...actions}
            portfolio={addFigures(portfolio)}
            onAddFunds={onAddFunds}
            onPress={jest.fn()}
            handleRecurringTransfer={jest.fn()}
          />
        )}
        {popups}
      </FeatureToggleWrapper>
    );
  }
  store.dispatch(fetchAccountPortfolios());
  renderScreen(store, Owner, {
    destinations: [Routes.ADD_CHILD_SCREEN, Routes.TAG_CHILD_SCREEN, Routes.FD_LOCKIN_CONFIRMATION],
  });
  await screen.findByTestId('card');
  await settle();
  const changes = () => backend.requests().filter(({ method }) => method === 'PATCH');
  return { backend, store, onAddFunds, changes };
}

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

async function openMenu() {
  await press(/^Manage /);
  return within(await screen.findByTestId('portfolio_card_menu'));
}

async function choose(name: string) {
  const menu = await openMenu();
  fireEvent.press(menu.getByRole('button', { name }));
  await waitFor(() => expect(screen.queryByTestId('portfolio_card_menu')).toBeNull());
}

test.each([
  [
    'invested',
    'siti',
    100_301,
    [
      'add_funds',
      'setup_recurring_transfer',
      'edit_view_portfolio',
      'edit_portfolio_name',
      'tag_child_portfolio',
    ],
  ],
  ['dormant', 'siti', 100_306, ['add_funds', 'edit_view_portfolio', 'edit_portfolio_name']],
  ['running', 'wei', 100_704, ['edit_view_portfolio', 'edit_portfolio_name']],
  [
    'funded but not locked in',
    'wei',
    WAITS_FOR_LOCK_IN,
    ['add_funds', 'edit_view_portfolio', 'edit_portfolio_name'],
  ],
])('the menu of a portfolio that is %s', async (_, account, id, entries) => {
  await show(account, id, account === 'wei' ? GuaranteedPortfolioCard : PortfolioCard);
  const rows = (await openMenu()).getAllByTestId(/_option$/);
  expect(rows.map(({ props }) => props.testID)).toEqual(
    [...entries, 'portfolio_code'].map((entry) => `${entry}_option`),
  );
});

describe('deleting', () => {
  test('is sent once and said once', async () => {
    const { changes, store } = await show('siti', TRAVEL);
    await choose('Delete');
    const button = await screen.findByRole('button', { name: /^delete$/i });
    fireEvent.press(button);
    fireEvent.press(button);
    await screen.findByText('Portfolio deleted');
    await settle();
    expect(changes()).toHaveLength(1);
    expect(getPortfolio(store.getState(), TRAVEL)).toBeUndefined();
  });

  test('says which auto-investments and payouts end with it', async () => {
    const { backend, store } = await show('mei', 100_110);
    const app = await logIn(backend, 'mei');
    const target = { toPortfolioId: 100_110, currency: 'SGD', frequency: 'Monthly', dayOrDate: 3 };
    await app('STANDING_INSTRUCTIONS', { ...target, fromPortfolioId: 100_107, amount: 50 });
    const payout = { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId: 100_110 };
    const path = { portfolioId: '100109' };
    await app('PORTFOLIO_URL', { maturityOptionInfo: payout }, { path, method: 'PATCH' });
    act(() => store.dispatch(fetchAccountPortfolios()));
    await settle();
    await choose('Delete');
    await waitFor(() =>
      expectPage(
        'At maturity, the money of Fixed for a year will stay there unless you choose otherwise.',
        'This portfolio’s auto-investments will end as well. Kyoto · S$50.00 · Monthly',
      ),
    );
  });

  test.each<[string, (app: Awaited<ReturnType<typeof logIn>>) => Promise<unknown>]>([
    [
      'sent',
      (app) =>
        app(
          'CONFIRM_DEPOSIT',
          { amount: 500, currency: 'SGD', transferType: 'PAYNOW' },
          { path: { portfolioId: '100110' } },
        ),
    ],
    [
      'sent under a plan that has changed since',
      async (app) => {
        const plan = { currency: 'SGD', totalAmount: 500 };
        const allFor = (portfolioId: number) => ({
          ...plan,
          allocation: [{ portfolioId, amount: 500 }],
        });
        const { id: planId } = (await app('TRANSFER_PLANS', allFor(100_110))).body;
        const { id: summaryId } = (await app('TRANSFER_SUMMARIES', {}, { path: { planId } })).body;
        const path = { planId, summaryId };
        await app('TRANSFER_SUMMARY', { status: 'CONFIRMED_BY_USER' }, { path });
        await app('TRANSFER_PLAN', allFor(100_102), { path });
      },
    ],
  ])('says that money brings it back that was %s', async (_how, send) => {
    const { backend, store } = await show('mei', 100_110);
    await send(await logIn(backend, 'mei'));
    act(() => store.dispatch(fetchAccountPortfolios()));
    await settle();
    await choose('Delete');
    await screen.findByText(/^If you’ve sent money yourself, this portfolio will come back/);
  });

  test('that is refused is not called deleted', async () => {
    const { backend, changes } = await show('siti', TRAVEL);
    await choose('Delete');
    backend.faults.next('PORTFOLIO_URL', { status: 400 });
    await press(/^delete$/i);
    await waitFor(() => expect(screen.queryByText('Delete portfolio?')).toBeNull());
    expect(changes()).toHaveLength(1);
    expect(screen.queryByText('Portfolio deleted')).toBeNull();
    screen.getByText('Travel');
  });

  test('whose answer is lost says where to look', async () => {
    const { backend } = await show('siti', TRAVEL);
    await choose('Delete');
    backend.faults.next('PORTFOLIO_URL', { status: 504 });
    await press(/^delete$/i);
    await screen.findByText(/your portfolios/i);
    expect(screen.queryByText('Portfolio deleted')).toBeNull();
  });
});

test('a new name must not be empty, outlasts a refusal and shows on the card', async () => {
  const { backend } = await show('siti', TRAVEL);
  await choose('Rename');
  const field = await screen.findByDisplayValue('Travel');
  fireEvent.changeText(field, '');
  screen.getByText('Required');
  expect(screen.getByRole('button', { name: /^save$/i })).toBeDisabled();

  fireEvent.changeText(field, 'Japan');
  backend.faults.next('PORTFOLIO_URL', { status: 400 });
  await press(/^save$/i);
  await settle();
  expect(screen.getByTestId('portfolio_name')).toHaveTextContent('Travel');

  await press(/^save$/i);
  await settle();
  expect(screen.getByTestId('portfolio_name')).toHaveTextContent('Japan');
});

test('a rate that has changed is refused, and the new one can be confirmed', async () => {
  const { backend, onAddFunds } = await show('wei', WAITS_FOR_LOCK_IN, GuaranteedPortfolioCard);
  const shownRate = async () => (await screen.findByTestId('today_rate_value')).props.children;
  await choose('Add funds');
  const old = await shownRate();
  backend.situation('rate changed since it was shown', 'wei');
  // What was on offer holds until its last day.
  backend.clock.advance('8 days');
  await press(/^confirm rate$/i);
  await screen.findByText(/couldn’t confirm this rate/);
  await waitFor(() => expect(screen.queryByTestId('today_rate_value')).toBeNull());

  await choose('Add funds');
  expect(await shownRate()).not.toEqual(old);
  expect(onAddFunds).not.toHaveBeenCalled();
  await press(/^confirm rate$/i);
  await waitFor(() => expect(onAddFunds).toHaveBeenCalledTimes(1));
});

test.each([
  ['newer', GuaranteedPortfolioCard],
  ['older', GuaranteedPortfolioCardLegacy],
])('the %s guaranteed card leads to the lock-in', async (_, Card) => {
  await show('wei', WAITS_FOR_LOCK_IN, Card);
  await press(/^lock in [\d.]+% p.a. now$/i);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.FD_LOCKIN_CONFIRMATION,
    params: { portfolioId: WAITS_FOR_LOCK_IN },
  });
});

test('funding from SRS is explained first', async () => {
  const { onAddFunds } = await show('siti', 100_307);
  await choose('Add funds');
  expect(onAddFunds).not.toHaveBeenCalled();
  await press(/^continue$/i);
  expect(onAddFunds).toHaveBeenCalledWith(expect.objectContaining({ id: 100_307 }));
});

test.each([
  [[], Routes.ADD_CHILD_SCREEN, undefined],
  [['Ada', 'Ben'], Routes.TAG_CHILD_SCREEN, 'Ada'],
])('with the children %j, tagging opens %s', async (names, route, selected) => {
  const { store } = await show('siti', 100_301);
  await openMenu();
  await settle();
  act(
    () =>
      void store.dispatch(
        setKidsData(names.map((name) => ({ id: name, name, dateOfBirth: null }))),
      ),
  );
  await press('Tag a child');
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(store.getState().kidsReducer.selectedKid.name).toBe(selected);
});

test('tagging offers the child that the customer has named before', async () => {
  const { store } = await show('mei', 100_101);
  await openMenu();
  await settle();
  await press('Tag a child');
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.TAG_CHILD_SCREEN);
  expect(store.getState().kidsReducer.selectedKid.name).toContain('Ella');
});

test('the percentage follows the chosen measure of return', async () => {
  const { store } = await show('siti', 100_311);
  const { twrPercent = 0 } = getPortfolio(store.getState(), 100_311) ?? {};
  const timeWeighted = `${Math.abs(Number(twrPercent.toFixed(2)))}%`;
  expect(screen.queryByText(timeWeighted)).toBeNull();
  const portfolioReturnOption = PORTFOLIO_RETURN_OPTIONS.TIME_WEIGHTED;
  act(() => store.dispatch(updatePortfolioDetails(100_311, { portfolioReturnOption }, false)));
  await screen.findByText(timeWeighted);
});

test('a child’s tag is edited with what it holds', async () => {
  await show('mei', 100_106);
  await press('Edit child tag');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    childName: expect.stringContaining('Ella'),
    preSelectReason: 'EDUCATION',
    goalDescription: undefined,
    isTagEditFlow: true,
  });
});

test('the code is called copied only when it was', async () => {
  await show('siti', TRAVEL);
  jest.mocked(copyText).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const copy = () =>
    act(async () => fireEvent.press(screen.getByRole('button', { name: /^Copy portfolio code/ })));
  await copy();
  expect(screen.queryByText('Portfolio code copied')).toBeNull();
  await copy();
  await screen.findByText('Portfolio code copied');
});
