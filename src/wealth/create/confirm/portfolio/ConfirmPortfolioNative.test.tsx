/*
 * Drives the confirmation page through the app's navigation and store against a test backend, and
 * checks where the customer ends up and what was posted. `open` brings up the page for an account
 * and starts recording the request bodies, `press` taps a control and lets the app settle, and
 * `route` then tells which page is showing. Faults and situations set on the backend stand for
 * refusals, lost answers and missing bank accounts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { defaultPortfolioData, PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { ActRoutes, Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import type { ConfirmPortfolioParams } from '@/wealth/create/confirm/params';
import type { Backend } from '@backend/index';

/**
 * `account` and `prepare` steer the test set-up; whatever else is given goes to the page as route
 * params.
 */
interface Options extends Partial<ConfirmPortfolioParams> {
  account?: string;
  prepare?: (backend: Backend) => void;
}

/**
 * The extra params are spread last, so a case may replace even `portfolio` or `sourceScreen`.
 * Recording starts after the page has opened, so `sent` holds what the test's own actions post.
 */
async function open(type: string, { account = 'mei', prepare, ...params }: Options = {}) {
  const portfolio = { ...defaultPortfolioData, type };
  const { backend, store } = await openScreen(
    account,
    Routes.CONFIRM_PORTFOLIO_NATIVE,
    { portfolio, sourceScreen: Routes.TAB_HOME, ...params },
    prepare,
  );
  return { backend, store, sent: watchBodies(backend, 'PORTFOLIO_URL', 'POST') };
}

/**
 * `findByRole` waits for a control that isn't there yet, such as a button in a popup. Settling
 * afterwards lets the checks that follow see the result of the tap.
 */
async function press(name: RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
/**
 * A function, since the current route has to be read anew after every step.
 */
const route = () => navigationRef.getCurrentRoute();
/**
 * The params that the funding pages have in common. They are compared with `toMatchObject`, so a
 * route may carry more than these.
 */
const funding = { previousScreen: 'ConfirmPortfolioNative', sourceScreen: Routes.TAB_HOME };
const kid = { isKidsFlow: true, childName: 'Lea' };

// Columns are the type, the expected route, the options and the expected params. The fourth row
// has both a child and a portfolio to withdraw from, and shows that the child's success page comes
// first. The last two rows differ in the account alone: one is led to set up a transfer plan, the
// other to edit one.
test.each<[string, string, Options, object]>([
  [T.SRS_GLOBALE100, Routes.SRS_ADD_FUNDS, {}, { ...funding, portfolioType: T.SRS_GLOBALE100 }],
  [
    T.CORE_GROWTH,
    Routes.INTERNAL_TRANSFER,
    { withdrawingPortfolioId: 7 },
    {
      portfolioId: 7,
      isTradeTransfer: false,
      crossTransferPortfolio: { id: expect.any(String), type: T.CORE_GROWTH, name: 'Core Growth' },
    },
  ],
  [
    T.CORE_GROWTH_HK,
    Routes.INTERNAL_TRANSFER,
    { withdrawingPortfolioId: 7, account: 'yuki' },
    { portfolioId: 7, crossTransferPortfolio: { type: T.CORE_GROWTH_HK } },
  ],
  [
    T.CORE_GROWTH,
    Routes.KIDS_PORTFOLIO_SUCCESS,
    { ...kid, withdrawingPortfolioId: 7 },
    { childName: 'Lea' },
  ],
  [T.CORE_GROWTH_HK, Routes.SETUP_TRANSFER_PLAN, { account: 'yuki' }, funding],
  [T.CORE_GROWTH_HK, Routes.EDIT_TRANSFER_PLAN, { account: 'chloe' }, funding],
])('a new %s goes on to %s', async (type, name, options, params) => {
  await open(type, options);
  await press(/create portfolio/i);
  expect(route()).toMatchObject({ name, params });
});

// Follows one creation from start to return. The name is trimmed, the cents of 2,500.75 are
// dropped, and "continue" leads to the same funding page without posting again.
test('one portfolio comes of two taps, and of coming back to the page', async () => {
  const { sent, store } = await open(T.CORE_GROWTH);
  expect(await screen.findByText(/^We charge 0\.4% a year/)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Portfolio name'), '  Boat ');
  fireEvent.changeText(screen.getByLabelText(/^First deposit/), '2,500.75');
  const button = screen.getByRole('button', { name: /create portfolio/i });
  // Both taps are fired directly, without `press`, which would let the first creation finish
  // before the second tap.
  fireEvent.press(button);
  fireEvent.press(button);
  await settle();
  const boat = store.getState().portfolioReducer.portfolios.find(({ name }) => name === 'Boat');
  // The route holds the id as a string, hence the template around the id from the store.
  const addFunds = { name: Routes.ADD_FUNDS, params: { ...funding, portfolioId: `${boat?.id}` } };
  expect(route()).toMatchObject(addFunds);

  act(() => navigationRef.goBack());
  await screen.findByText('This portfolio has been created.');
  await press(/^continue$/i);
  expect(route()).toMatchObject(addFunds);
  // `toMatchObject` also compares the length of an array, so this proves that exactly one request
  // was sent.
  expect(sent).toMatchObject([{ name: 'Boat', depositOneTime: 2500 }]);
});

test('a refusal keeps the form, which can be sent again', async () => {
  const { backend } = await open(T.CORE_GROWTH);
  // The fault is set for the next request alone, which is why the second tap below gets through
  // with the same form.
  backend.faults.next('PORTFOLIO_URL', { status: 400, message: 'Not today.' });
  fireEvent.changeText(screen.getByLabelText('Portfolio name'), 'Boat');
  await press(/create portfolio/i);
  await screen.findByText('Not today.');
  expect(screen.getByLabelText('Portfolio name')).toHaveDisplayValue('Boat');
  await press(/create portfolio/i);
  expect(route()?.name).toBe(Routes.ADD_FUNDS);
});

// Here the backend does create the portfolio and just the answer goes missing. The page therefore
// stays open, yet the store must already list the new portfolio.
test('after a lost answer the customer is told where to look, and the portfolio is there', async () => {
  const { backend, store } = await open(T.CORE_GROWTH);
  fireEvent.changeText(screen.getByLabelText('Portfolio name'), 'Boat');
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  await press(/create portfolio/i);
  await screen.findByText(/your portfolios/i);
  expect(route()?.name).toBe(Routes.CONFIRM_PORTFOLIO_NATIVE);
  expect(store.getState().portfolioReducer.portfolios.map(({ name }) => name)).toContain('Boat');
});

// Dismissing the warning must leave the mix with bonds checked. After "change", the request
// carries the new type together with that type's name, as nothing was typed.
test('REITs alone are chosen only past the warning', async () => {
  const { sent } = await open(T.REITS);
  await press(/100% REIT/, 'radio');
  await press(/^dismiss$/i);
  expect(await screen.findByRole('radio', { name: /Risk Management/ })).toBeChecked();
  await press(/100% REIT/, 'radio');
  await press(/^change$/i);
  await press(/^Payout/, 'radio');
  // This account has a bank account, so choosing a payout asks for nothing more. The next test
  // covers the opposite.
  expect(screen.queryByRole('button', { name: /^add bank account$/i })).toBeNull();
  await press(/create portfolio/i);
  expect(sent).toMatchObject([{ type: T.REITS100, name: 'Marlo', dividendOption: 'PAYOUT' }]);
});

// The note shows before anything is tapped, because an income portfolio starts with payout chosen.
// It goes away with "reinvest" and comes back with "payout".
test('a payout without a bank account leads to adding one', async () => {
  const prepare = (backend: Backend) => backend.situation('no bank', 'mei');
  await open(T.INCOME_ENHANCED, { prepare });
  const note = 'Until you add an account, dividends are reinvested.';
  await screen.findByText(note);
  await press(/^Reinvest/, 'radio');
  expect(screen.queryByText(note)).toBeNull();
  await press(/^Payout/, 'radio');
  await press(/^add bank account$/i);
  expect(route()?.name).toBe(ActRoutes.ADD_BANK);
});

// The comma after 1050 has to be read as a decimal mark: taken for a thousands mark, the keys
// would add up to 105,075. Leaving the field drops the cents, and 1050 is sent.
test('cents that are typed into a deposit don’t become dollars', async () => {
  const { sent } = await open(T.CORE_GROWTH);
  const field = () => screen.getByLabelText(/^First deposit/);
  fireEvent.changeText(field(), '');
  // Each key is added to what the field shows by then, grouping commas included, as it would be on
  // a keyboard. That is why `field` looks the input up again every time.
  for (const key of '1050,75') fireEvent.changeText(field(), String(field().props.value) + key);
  expect(field()).toHaveDisplayValue('1,050.75');
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('1,050');
  await press(/create portfolio/i);
  expect(sent).toMatchObject([{ depositOneTime: 1050 }]);
});

// 9,999 is one dollar short of the minimum. The message is looked up with `findAllByText`, as it
// appears both at the field and in the toast.
test('less than a fund’s minimum isn’t sent', async () => {
  const { sent } = await open(T.ACCREDITED_INVESTORS_USD);
  fireEvent.changeText(screen.getByLabelText(/^First deposit/), '9999');
  await press(/create portfolio/i);
  await screen.findAllByText('Enter a first deposit of US$10,000 or more.');
  expect(sent).toEqual([]);
});

// A failed load has to end the loading state, which would otherwise keep the submit button
// disabled. The retry button shows that the failure was noticed before the portfolio is created.
test('figures that can’t be loaded don’t keep a customer from US dollar cash', async () => {
  await open(T.PLOVA_USD, {
    prepare: ({ faults }) => faults.next('PORTFOLIOS_DATA_API', { status: 500 }),
  });
  await screen.findByRole('button', { name: /retry/i });
  await press(/create portfolio/i);
  expect(route()?.name).toBe(Routes.ADD_FUNDS);
});
