/*
 * Drives the summary from the outside: a test opens the route for a test account, presses what a
 * customer would press, and then checks the current route, its params, the store or what is on
 * screen. `open` supplies the same `road` by default, so a test can see whether it is carried
 * along to the next screen. `press` lets pending work settle before the assertions run.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { setUserOnboardingPortfolio } from '@/store/user/slice';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { selectCart } from '@/wealth/create/custom/cart/selectors';
import { ForecastPageTestIDs } from '@/wealth/information/forecast/testIds';

import type { AddPortfolioParams } from './params';
import { getRiskAssessment } from './portfolioTypeMemory';

interface Options extends Partial<AddPortfolioParams> {
  account?: string;
}

const road = { sourceScreen: Routes.TAB_HOME, withdrawingPortfolioId: 7 };
/**
 * Params given by a test are spread last and so override the shared road; without an account the
 * test runs as `mei`.
 */
const open = (portfolioType: string, { account = 'mei', ...params }: Options = {}) =>
  openScreen(account, Routes.ADD_PORTFOLIO, { portfolioType, ...road, ...params });

/**
 * `findByRole` waits until the control appears, which matters when the press before it opened a
 * sheet or another screen.
 */
async function press(name: RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
const add = () => press(/^add portfolio$/i);
const back = () => press(/back/i);
const route = () => navigationRef.getCurrentRoute();
const THEME = T.THEME_ESG_AND_CLEAN_ENERGY;

// One test switches to fake timers. Restoring them here, and not at its end, keeps a failure there
// from spoiling the tests after it.
afterEach(() => jest.useRealTimers());

// The third column is given where the next route isn't the usual confirmation. The callback takes
// its row as a rest parameter, so its length is 0 and Jest doesn't fill the missing `name` of a
// shorter row with a `done` callback.
test.each<[string, object, string?]>([
  [T.CORE_GROWTH, { type: T.CORE_GROWTH, goalPeriod: 5 }],
  [T.GLOBAL, { type: T.GLOBAL, riskSelected: 20, riskRecommended: 20 }],
  [T.SRS_GLOBALE100, { type: T.SRS_GLOBALE100 }],
  [T.CASH, { type: T.CASH, theme: null }],
  [T.INCOME_PRESERVE, { type: T.INCOME_PRESERVE }],
  [T.BUFFER_PROTECTED, { theme: T.BUFFER_PROTECTED }],
  [THEME, { type: null, theme: THEME }],
  [
    T.PLOVA_GUARANTEED_SGD,
    { type: T.PLOVA_GUARANTEED_SGD },
    Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD,
  ],
])('%s goes on to its confirmation', async (...[type, portfolio, name]) => {
  await open(type);
  await add();
  expect(route()).toMatchObject({
    name: name ?? Routes.CONFIRM_PORTFOLIO_NATIVE,
    params: { portfolio, ...road },
  });
});

test('the suitability check gets the type that is on the page, not an earlier one', async () => {
  const { store } = await open(T.REITS, { checkSuitability: true });
  // Puts a different type into the store while the page is open; the last assertion shows that the
  // type chosen on the page, `REITS100`, replaces it.
  act(() => void store.dispatch(setUserOnboardingPortfolio({ type: T.CORE_GROWTH })));
  await press(/^100% REIT/, 'radio');
  await press(/^change$/i);
  await add();
  expect(route()).toMatchObject({ name: OnboardingRoutes.PORTFOLIO_SUITABILITY, params: road });
  expect(store.getState().userReducer.userOnboardingPortfolioType).toBe(T.REITS100);
});

test('the switch to equities keeps the planned amounts, but not a risk that the type lacks', async () => {
  // The 777 reaches the confirmation below, while the risk of 26 has become 15 by then.
  await open(T.GLOBAL, { updatedData: { riskSelected: 26, depositOneTime: 777 } });
  await press(/equities only/);
  await press(/^switch$/i);
  expect(await screen.findByText('Your Core Vuzozi100 portfolio')).toBeOnTheScreen();
  // Called without a type, this reads the assessment of the current type, so it also proves that
  // the switch made the new type the current one.
  expect(await getRiskAssessment()).toEqual({ type: T.GLOBALE100 });
  await add();
  expect(route()?.name).toBe(OnboardingRoutes.PORTFOLIO_SUITABILITY);
  // These three stay real so that pending asynchronous work can still finish while the test moves
  // the clock by hand, here by two seconds.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await press(/^continue$/i);
  act(() => jest.advanceTimersByTime(2_000));
  expect(route()).toMatchObject({
    name: Routes.CONFIRM_PORTFOLIO_NATIVE,
    params: { ...road, portfolio: { type: T.GLOBALE100, riskSelected: 15, depositOneTime: 777 } },
  });
});

test.each([
  ['mei', T.GLOBALE100],
  ['chloe', T.GLOBAL_EQUITY_100_HK],
])('%s reads what %s holds', async (account, type) => {
  await open(type, { account });
  await press(/^read more$/i);
  expect(await screen.findByText(/^It holds low-cost ETFs/)).toBeOnTheScreen();
});

test('edited forecast inputs come back to the summary, and go on from there', async () => {
  await open(T.CORE_GROWTH);
  await press(/^view more: forecast$/i);
  // A monthly deposit of 0 is a value to keep, not a missing one: the summary must say S$0, and
  // the next route must receive it.
  const updatedData = { depositOneTime: 777, depositMonthly: 0, goalPeriod: 1, riskSelected: 15 };
  // Takes the place of editing by hand: `setParams` changes the focused route, and the confirm
  // button then carries the values back.
  act(() => navigationRef.setParams({ updatedData }));
  fireEvent.press(await screen.findByTestId(ForecastPageTestIDs.CONFIRM));
  await settle();
  expect(route()?.name).toBe(Routes.ADD_PORTFOLIO);
  expect(screen.getByText('after a year, with S$777 now and S$0 a month')).toBeOnTheScreen();
  await add();
  expect(route()?.params).toMatchObject({ portfolio: updatedData });
});

test('who prefers little risk is warned of a portfolio without bonds', async () => {
  await open(T.GLOBALE100, { account: 'wei' });
  await add();
  // The first press only brings up the warning, so the route must still be the summary; the
  // confirmation opens after the second.
  expect(route()?.name).toBe(Routes.ADD_PORTFOLIO);
  await press(/^continue$/i);
  expect(route()?.name).toBe(Routes.CONFIRM_PORTFOLIO_NATIVE);
});

test('a theme becomes a mix of one’s own, at the theme’s shares', async () => {
  // Opened with false, so the true expected below must come from the customising and can't simply
  // have been passed on.
  const { store } = await open(THEME, { checkSuitability: false });
  await press(/make it your own/i);
  await press(/^confirm$/i);
  expect(route()).toMatchObject({
    name: Routes.CUSTOM_PORTFOLIO_DATA,
    params: { checkSuitability: true, isThemeCustomization: true },
  });
  // `toMatchObject` also holds an array to its length, so the cart has exactly these two funds, 65
  // + 35 = 100.
  expect(selectCart(store.getState())).toMatchObject([
    { symbol: 'ESGU', allocation: 65 },
    { symbol: 'ICLN', allocation: 35 },
  ]);
});

test('the onboarding gets its theme back', async () => {
  const onSubmit = jest.fn();
  await open(THEME, { account: 'wei', onSubmit: toRouteCallback(onSubmit) });
  await add();
  // One call with the theme and an unchanged route: the callback replaces the page's own
  // navigation.
  expect(onSubmit.mock.calls).toEqual([[THEME, true]]);
  expect(route()?.name).toBe(Routes.ADD_PORTFOLIO);
});

// The second row has the same flag as the first, but its type is no theme, so back leads to the
// screen underneath.
test.each<[string, Options, string]>([
  [THEME, { isChooseCustom: true }, Routes.CHOOSE_THEME_PORTFOLIO],
  [T.CUSTOM_USD, { isChooseCustom: true }, Routes.DASHBOARD],
  [T.CASH, { prevScreen: OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO }, Routes.CHOOSE_PORTFOLIO_NEW],
])('back from %s with %o', async (type, params, name) => {
  await open(type, params);
  await back();
  // `getCurrentRoute` would descend into a nested navigator; this names the top route of the root
  // itself.
  expect(navigationRef.getRootState()?.routes.at(-1)?.name).toBe(name);
});

test('a cash fund opens to its description', async () => {
  await open(T.CASH);
  await press(/Short-term bonds/);
  expect(screen.getByRole('button', { name: /Short-term bonds/ })).toBeExpanded();
});
