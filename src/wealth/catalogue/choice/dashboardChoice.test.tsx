import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { defaultPortfolioData, PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { selectSelectedKid } from '@/goals-kids/store/kidsSelectors';
import { setKidsData } from '@/goals-kids/store/kidsSlice';
import { primaryAnalytics } from '@/platform/marketing';
import { fetchKycDetails, turnToOnboarding } from '@/store/user/kycThunks';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { choicePopupTestIDs } from '@/ui/testIds';
import type { Backend } from '@backend/index';

import type { SuitabilityParams } from './params';

const SUITABILITY = OnboardingRoutes.PORTFOLIO_SUITABILITY;
const { ACTIVE_TRADING, CASH, WEALTH } = ProductEnum;
const sourceScreen = 'Portfolios';

async function open(account: string, type: string, prepare?: (backend: Backend) => void) {
  const params = { type, sourceScreen };
  const opened = await openScreen(account, Routes.CHOOSE_PORTFOLIO_NEW, params, prepare);
  return { ...opened, created: watchBodies(opened.backend, 'PORTFOLIO_URL', 'POST') };
}

async function openOutcome(account: string, type: string, params: SuitabilityParams = {}) {
  const opened = await open(account, type, (backend) => backend.situation('suitable', account));
  act(() => navigation.navigate(SUITABILITY, { ...params, portfolioType: type }));
  await settle();
  return opened;
}

const route = () => navigationRef.getCurrentRoute();
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
async function press(name: string | RegExp, { role = 'button', times = 1 } = {}) {
  const target = screen.getAllByRole(role, { name }).at(-1);
  for (let tap = 0; target && tap < times; tap++) fireEvent.press(target);
  await settle();
}
async function goBack() {
  act(() => navigationRef.goBack());
  await settle();
}
/** Continues, and lets the time of the success page pass. */
async function proceed(meanwhile?: () => Promise<void>) {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await press(/^continue$/i, { times: 2 });
  await meanwhile?.();
  act(() => jest.advanceTimersByTime(2_000));
  jest.useRealTimers();
  await settle();
}

test.each([
  [T.THEME_DISRUPTIVE_TECHNOLOGY, 'View details: Disruptive Technology', Routes.THEME_DETAILS],
  [T.THEME_DISRUPTIVE_TECHNOLOGY, 'Invest: Disruptive Technology', Routes.ADD_PORTFOLIO],
  [T.CUSTOM_USD, 'View details: Custom', Routes.PORTFOLIO_LANDING],
  [T.CUSTOM_USD, 'Invest: Custom', Routes.ADD_PORTFOLIO],
  [T.CASH, 'View details: Plova Flexi (SGD)', Routes.PORTFOLIO_LANDING],
])('%s: "%s" opens %s', async (portfolioType, button, name) => {
  await open('mei', portfolioType);
  await press(button);
  const checkSuitability = portfolioType !== T.CASH;
  expect(route()).toMatchObject({
    name,
    params: { portfolioType, sourceScreen, checkSuitability },
  });
});

const add = /^(Choose this portfolio|Add portfolio)$/;
test.each([
  ['arjun', T.PLOVA_GUARANTEED_SGD, ['Invest: Plova Guaranteed (SGD)'], OnboardingRoutes.MY_INFO],
  ['arjun', T.CASH, ['Invest: Plova Flexi (SGD)'], OnboardingRoutes.MY_INFO],
  ['arjun', T.CASH, ['View details: Plova Flexi (SGD)', add, add], OnboardingRoutes.MY_INFO],
  ['jason', T.PLOVA_HK_USD, ['Invest: Plova Flexi (HKD)'], OnboardingRoutes.VERIFY_IDENTITY],
])('%s, whom we don’t know yet, chooses %s with %j and is led to %s', async (...row) => {
  const [account, type, buttons, next] = row;
  const { created } = await open(account, type);
  for (const button of buttons) await press(button);
  expect(route()?.name).toBe(next);
  expect(created).toEqual([]);
});

test.each([
  ['the list', T.CORE_GROWTH, ['Invest: Core Growth']],
  [
    'a theme’s page',
    T.THEME_DISRUPTIVE_TECHNOLOGY,
    ['View details: Disruptive Technology', 'Choose this portfolio', 'Add portfolio'],
  ],
])('from %s, who has only cash is led into the assessment', async (_, type, buttons) => {
  const { created } = await open('wei', type);
  for (const button of buttons) await press(button);
  expect(route()?.name).toBe(OnboardingRoutes.EMPLOYMENT_DETAILS);
  expect(created).toEqual([]);
});

const inOlderOnboarding = ({ customer }: Backend) =>
  void (customer('daniel').flow = OnboardingFlowTypeVariants.DEFAULT);
const inRecommender = ({ putAtStep }: Backend) =>
  putAtStep('arjun', { step: 'savingsManagement', selection: 'PORTFOLIO_AI', product: WEALTH });
test.each([
  ['wei', ACTIVE_TRADING, undefined, OnboardingRoutes.EMPLOYMENT_DETAILS],
  ['daniel', CASH, undefined, OnboardingRoutes.EMPLOYMENT_DETAILS],
  ['daniel', ACTIVE_TRADING, inOlderOnboarding, OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE],
  ['arjun', WEALTH, inRecommender, OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE],
])(
  '%s, who was last led to %s, goes on with the steps of the portfolio',
  async (account, product, prepare, next) => {
    const { store } = await open(account, T.CORE_GROWTH, prepare);
    act(() => {
      store.dispatch(turnToOnboarding(product));
      store.dispatch(fetchKycDetails(undefined, undefined, true));
    });
    await settle();
    await press('Invest: Core Growth');
    expect(route()?.name).toBe(next);
  },
);

test.each([
  ['yuki', /Core Growth/, T.CORE_GROWTH_HK],
  ['mei', /^Core$/, T.CORE_BALANCED],
])(
  '%s: a picture opens the figures of a type that has a page of them',
  async (account, picture, portfolioType) => {
    await open(account, '');
    await press(picture);
    expect(route()).toMatchObject({
      name: Routes.PORTFOLIO_LANDING,
      params: { portfolioType, initialTab: 'details' },
    });
  },
);

test('the SRS tab of the pop-up is what gets checked and confirmed', async () => {
  await open('mei', T.GLOBALE100);
  await press('View details: Core Vuzozi100');
  await press('SRS', { role: 'tab' });
  await press('Invest');
  expect(screen.getByRole('radio', { name: /^SRS/ })).toBeChecked();
  await press(/^confirm$/i);
  await proceed();
  expect(route()).toMatchObject({
    name: Routes.CONFIRM_PORTFOLIO_NATIVE,
    params: {
      sourceScreen,
      portfolio: { type: T.SRS_GLOBALE100, suitabilityDataId: 'suitability-mei' },
    },
  });
  await press(/back/i);
  expect(route()?.name).toBe(Routes.SELECT_FUND_SOURCE);
});

test('a portfolio that is known to suit goes from its funding source to the confirmation', async () => {
  await openScreen('mei', Routes.SELECT_FUND_SOURCE, {
    config: [{ type: T.SRS_GLOBALE100, fundSource: 'SRS' }],
    isSuitable: true,
    suitabilityPayload: {
      ...defaultPortfolioData,
      type: T.GLOBALE100,
      suitabilityDataId: 'checked',
    },
    sourceScreen,
  });
  await press(/^confirm$/i);
  expect(route()).toMatchObject({
    name: Routes.CONFIRM_PORTFOLIO_NATIVE,
    params: { sourceScreen, portfolio: { type: T.SRS_GLOBALE100, suitabilityDataId: 'checked' } },
  });
});

test('the funding source of another choice is asked for anew: nothing of the one before holds', async () => {
  const { created } = await open('mei', T.CASH);
  await press('Invest: Plova Flexi (SGD)');
  await press(/learn more/i);
  await press('Invest: Core Vuzozi100');
  await press(/^confirm$/i);
  expect(route()?.name).toBe(SUITABILITY);
  expect(created).toEqual([]);
});

test('an SRS portfolio that is held already is funded instead', async () => {
  const { created } = await open('siti', T.GLOBALE100);
  await press('Invest: Core Vuzozi100');
  await press(/^SRS/, { role: 'radio' });
  await press(/^confirm$/i);
  expect(screen.getByText('Pension top-up')).toBeOnTheScreen();
  await press(/^fund portfolio$/i);
  expect(route()).toMatchObject({ name: Routes.ADD_FUNDS, params: { portfolioId: 100307 } });
  expect(created).toEqual([]);
});

test('who is warned sees why, and may go on; the next portfolio has a verdict of its own', async () => {
  await open('siti', T.GLOBALE100);
  await press('Invest: Core Defensive');
  expect(screen.getByText('This portfolio suits you')).toBeOnTheScreen();
  await goBack();
  await press('Invest: Core Vuzozi100');
  await press(/^confirm$/i);
  await press('Why?');
  expect(screen.getByText(/exceeded your assessed risk rating/)).toBeOnTheScreen();
  await press('Choose it anyway');
  await press(/^continue$/i);
  expect(stack()?.slice(-2)).toEqual([SUITABILITY, Routes.CONFIRM_PORTFOLIO_NATIVE]);
});

test('a warning is explained, and leads to the portfolios that suit', async () => {
  const track = jest.spyOn(primaryAnalytics, 'track');
  await open('siti', T.GLOBALE100);
  await press('Invest: Core Vuzozi100');
  await press(/^confirm$/i);
  await press('Why?');
  await press(/^More about this: .*risk rating/);
  expect(screen.getByText(/^This portfolio can fall further/)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId(choicePopupTestIDs.PRIMARY_CTA));
  await waitFor(() =>
    expect(route()).toMatchObject({
      name: OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO,
      params: { sourceScreen },
    }),
  );
  expect(track).toHaveBeenCalledWith(
    'not_suitable_portfolio_page_clicks',
    expect.objectContaining({ Label1: T.GLOBALE100, Label3: 'risk_appetite' }),
  );
});

test('a warning stays about its own portfolio when another one is taken', async () => {
  await open('siti', T.GLOBALE100);
  await press('Invest: Core Vuzozi100');
  await press(/^confirm$/i);
  await press(/^see suitable portfolios$/i);
  await waitFor(() => expect(route()?.name).toBe(OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO));
  await settle();
  await press('Choose: Core Defensive');
  await goBack();
  expect(route()?.name).toBe(SUITABILITY);
  expect(screen.getByText('This portfolio may not suit you')).toBeOnTheScreen();
});

test('a check that fails gives no verdict, and is tried again', async () => {
  const { backend } = await open('mei', T.CORE_GROWTH);
  backend.faults.next('SUITABILITY_CHECK_URL', { status: 500 });
  await press('Invest: Core Growth');
  expect(screen.queryByText(/^This portfolio/)).toBeNull();
  await press('Retry');
  expect(screen.getByText('This portfolio suits you')).toBeOnTheScreen();
});

test('an income portfolio waits for the knowledge questions, whose place the verdict takes', async () => {
  await open('mei', T.INCOME_PRESERVE, (backend) => {
    backend.customer('mei').isCkaPassed = false;
  });
  await press('Invest: Rendo Preserve');
  await press(/^confirm$/i);
  expect(route()?.name).toBe(Routes.NEW_SUITABILITY_INTRO);
  await press(/^let’s start$/i);
  await press('No', { role: 'radio' });
  await press(/^next$/i);
  expect(route()?.name).toBe(Routes.INVESTMENT_KNOWLEDGE_DASHBOARD);
  await press(/^Yes/, { role: 'radio' });
  await press(/^submit$/i);
  expect(stack()?.slice(-2)).toEqual([Routes.SELECT_FUND_SOURCE, SUITABILITY]);
});

test.each([
  [
    'a theme’s page',
    T.THEME_DISRUPTIVE_TECHNOLOGY,
    ['View details: Disruptive Technology', 'Choose this portfolio', 'Add portfolio'],
  ],
  ['the list', T.CORE_BALANCED, ['Invest: Core Balanced']],
])('from %s, nobody is told what suits them before they were asked', async (_, type, buttons) => {
  await open('mei', type, ({ customer }) => delete customer('mei').assessment.riskPreference);
  for (const button of buttons) await press(button);
  expect(route()?.name).toBe(Routes.NEW_SUITABILITY_INTRO);
  await press(/^let’s start$/i);
  await press(/^How much risk/);
  await press('Low', { role: 'radio' });
  await press('No', { role: 'radio' });
  await press(/^next$/i);
  expect(route()).toMatchObject({
    name: SUITABILITY,
    params: { portfolioType: type, sourceScreen },
  });
  expect(screen.getByText('This portfolio may not suit you')).toBeOnTheScreen();
  expect(stack()).not.toContain(Routes.NEW_SUITABILITY);
});

test('flexible cash is created once, however often it is confirmed', async () => {
  const { backend, created } = await open('mei', T.CASH);
  await press('Invest: Plova Flexi (SGD)');
  backend.faults.next('PORTFOLIO_URL', { status: 400, message: 'Not today.' });
  await press(/^confirm$/i);
  expect(screen.getByText('Not today.')).toBeOnTheScreen();
  created.length = 0;

  await press(/^confirm$/i, { times: 2 });
  const funding = route();
  expect(funding).toMatchObject({ name: Routes.ADD_FUNDS, params: { portfolioType: T.CASH } });
  await goBack();
  await press(/^confirm$/i);
  expect(route()?.params).toEqual(funding?.params);
  expect(created).toMatchObject([{ type: T.CASH, theme: null }]);
});

test('dollar cash is created at once, and a lost answer isn’t told as a failure', async () => {
  const { backend } = await open('mei', T.PLOVA_USD);
  expect(await screen.findAllByText(/^We charge 0\.15% a year/)).not.toHaveLength(0);
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  await press('Invest: Plova Flexi (USD)');
  await screen.findByText(/Please check your portfolios/);
  expect(route()?.name).toBe(Routes.CHOOSE_PORTFOLIO_NEW);
});

test('the terms of a guaranteed portfolio take the place of the cash list', async () => {
  await openScreen('mei', Routes.CHOOSE_CASH_PORTFOLIO, {});
  await press('Invest: Plova Guaranteed (SGD)');
  expect(stack()).not.toContain(Routes.CHOOSE_CASH_PORTFOLIO);
  expect(route()).toMatchObject({
    name: Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD,
    params: { portfolio: { type: T.PLOVA_GUARANTEED_SGD }, sourceScreen: Routes.TAB_HOME },
  });
});

describe('with transfer plans', () => {
  test('going on creates one portfolio, also for who comes back', async () => {
    const { created } = await openOutcome('yuki', T.THEME_DISRUPTIVE_TECHNOLOGY_HK);
    // No other page comes before it.
    expect(screen.getByText(/^We charge 0\.65% a year/)).toBeOnTheScreen();
    await proceed();
    expect(route()?.name).toBe(Routes.SETUP_TRANSFER_PLAN);
    await goBack();
    await proceed();
    expect(route()?.name).toBe(Routes.SETUP_TRANSFER_PLAN);
    // No page has asked for deposits, so no forecast may count on them.
    const unplanned = { depositOneTime: 0, depositMonthly: 0 };
    const theme = T.THEME_DISRUPTIVE_TECHNOLOGY_HK;
    expect(created).toMatchObject([{ theme, suitabilityDataId: 'suitability-yuki', ...unplanned }]);
  });

  test('money that was about to be withdrawn goes to the calmer portfolio', async () => {
    const [portfolioId, type] = [100_205, T.CORE_DEFENSIVE_HK];
    await openScreen('chloe', Routes.LOWER_RISK_PORTFOLIOS, {
      portfolioId,
      portfolioTypeList: [type],
    });
    await press('Invest: Core Defensive');
    await proceed();
    expect(route()).toMatchObject({
      name: Routes.INTERNAL_TRANSFER,
      params: { portfolioId, crossTransferPortfolio: { type } },
    });
    expect(screen.getByRole('button', { name: /^Core Defensive/ })).toBeOnTheScreen();
  });

  test('a mix of one’s own is created with its funds', async () => {
    const etfList = [{ symbol: 'GLD', value: 100 }];
    const { created } = await openOutcome('yuki', T.CUSTOM_USD_HK, { etfList });
    await proceed();
    expect(created).toMatchObject([{ type: T.CUSTOM_USD_HK, etfs: etfList }]);
    expect(route()?.name).toBe(Routes.SETUP_TRANSFER_PLAN);
  });

  test.each([
    ['has gone', () => navigationRef.goBack()],
    ['is covered', () => navigation.navigate(Routes.SETTINGS)],
  ])('nothing is created once the step %s', async (_, leave) => {
    const { created } = await openOutcome('yuki', T.CORE_BALANCED_HK);
    await proceed(async () => {
      act(leave);
      await settle();
    });
    expect(created).toEqual([]);
  });
});

test('a child’s portfolio goes to the first child, in place of the verdict', async () => {
  const { store } = await openOutcome('mei', T.CORE_GROWTH, { isKidsFlow: true });
  const kids = ['Ella', 'Tom'].map((name) => ({ id: name, name, dateOfBirth: null }));
  act(() => void store.dispatch(setKidsData(kids)));
  await proceed();
  expect(stack()?.slice(-2)).toEqual([Routes.CHOOSE_PORTFOLIO_NEW, Routes.TAG_CHILD_SCREEN]);
  expect(selectSelectedKid(store.getState()).name).toBe('Ella');
});
