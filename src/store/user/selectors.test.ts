import { MetaFlags, UserFlags } from '@/constants/flags';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import type { RootState } from '@/store/rootReducer';

import {
  getNextWealthOnboardingStep,
  getUserOnboardingPortfolioType,
  selectActiveOnboardingScreenRoute,
  selectOnboardingInfo,
  selectOnboardingProduct,
} from './onboardingSelectors';
import type { OnboardingStep } from './records';
import {
  getConversionRates,
  getDisplayMobileNumber,
  getDisplayName,
  getEnabledExchanges,
  selectEnabledProducts,
} from './selectors';
import { initialState, type UserState } from './slice';

const stateOf = (user: Partial<UserState>, appCountry = 'sg', portfolios: object[] = []) =>
  ({
    userReducer: { ...initialState, ...user },
    appReducer: { appCountry },
    portfolioReducer: { portfolios },
  }) as unknown as RootState;

test.each([
  ['TAN MEI LING (CHEN)', 'Tan Mei Ling (Chen)'],
  ['SEAN O’BRIEN-LEE', 'Sean O’brien-lee'],
  ['((ANN) LEE', '((Ann) Lee'],
  ['', ' Lim'],
])('the name %p is shown as %p', (name, shown) => {
  const state = stateOf({ userInfo: { userDetails: { name } }, profile: { lastName: 'Lim' } });
  expect(getDisplayName(state)).toBe(shown);
});

test.each([
  [{ mobileCountryCode: '65', mobileNumber: '81234567' }, '+65 81234567'],
  [{ mobileCountryCode: '+65', mobileNumber: '81234567' }, '+65 81234567'],
  [{ mobileCountryCode: '65', mobileNumber: '' }, null],
  [undefined, null],
])('the mobile number %p is shown as %p', (mobileDetails, shown) => {
  expect(getDisplayMobileNumber(stateOf({ userInfo: { mobileDetails } }))).toBe(shown);
});

test('rates are found by both currencies', () => {
  const conversionRates = [
    { fromCurrency: 'USD' as const, toCurrency: 'SGD' as const, fxRate: 1.35 },
    { fromCurrency: 'USD' as const, toCurrency: 'HKD' as const, fxRate: 7.8 },
  ];
  expect(getConversionRates(stateOf({ accountInfo: { conversionRates } }))).toEqual({
    USD: { SGD: 1.35, HKD: 7.8 },
  });
  expect(getConversionRates(stateOf({ accountInfo: '' }))).toBeUndefined();
});

test('a filter adds its market, the account takes markets away', () => {
  const state = stateOf({ userInfo: { excludedExchanges: ['HK'] } });
  const markets = getEnabledExchanges(state, ['UCITS', 'CRYPTO']);
  expect(markets.map(({ value }) => value)).toEqual(['US', 'SG', 'UCITS']);
  expect(getEnabledExchanges(state, ['UCITS', 'CRYPTO'])).toBe(markets);
});

test.each([
  [
    {},
    [
      'TRADING_PORTFOLIOS',
      'CASH_MANAGEMENT',
      'plova_flexi',
      'plova_guaranteed',
      'MANAGED_PORTFOLIOS',
    ],
  ],
  [
    { features: {}, productVisibility: { plova_flexi: { isDisabled: false } } },
    ['TRADING_PORTFOLIOS', 'CASH_MANAGEMENT', 'MANAGED_PORTFOLIOS'],
  ],
  [
    {
      features: { [MetaFlags.PLOVA_USD]: true, [MetaFlags.PLOVA_GUARANTEED_HKD]: true },
      productVisibility: { TRADING_PORTFOLIOS: { isDisabled: true } },
    },
    ['CASH_MANAGEMENT', 'plova_flexi', 'plova_guaranteed', 'MANAGED_PORTFOLIOS'],
  ],
])('with the configuration %j these products are on: %j', (accountConfig, products) => {
  expect(selectEnabledProducts(stateOf({ accountConfig }))).toEqual(products);
});

test('the portfolio of the onboarding: the choice, else the pending one, else the first', () => {
  const theme = PORTFOLIO_TYPES.THEME_CHINA_GROWTH;
  const pendingPortfolio = { type: PORTFOLIO_TYPES.CUSTOM_USD, theme };
  const first = [{ type: PORTFOLIO_TYPES.CASH, theme: null }];
  const userOnboardingPortfolioType = PORTFOLIO_TYPES.PLOVA_USD;
  const userInfo = { pendingPortfolio };
  const typeOf = (...args: Parameters<typeof stateOf>) =>
    getUserOnboardingPortfolioType(stateOf(...args));
  expect(typeOf({ userOnboardingPortfolioType, userInfo }, 'sg', first)).toBe('PLOVA_USD');
  expect(typeOf({ userInfo }, 'sg', first)).toBe(theme);
  expect(typeOf({}, 'sg', first)).toBe(PORTFOLIO_TYPES.CASH);
  expect(typeOf({})).toBeNull();
});

const UNIFIED = { onboardingFlowType: OnboardingFlowTypeVariants.UNIFIED };
const BEGUN = { managedPortfolioOnboardingCompleted: false };
const DONE = { managedPortfolioOnboardingCompleted: true };

test.each([
  ['begun', BEGUN, false],
  ['done', DONE, true],
  ['done for one product', { ...DONE, ...UNIFIED }, null],
])('cash, with the onboarding for managed portfolios %s', (_, userInfo, expected) => {
  const state = stateOf({ isUserInfoDataFetched: true, userInfo });
  expect(selectOnboardingInfo(state)?.cashOnboardingCompleted).toBe(expected);
});

test('the onboarding is for the product chosen, or the one visited last', () => {
  const unified = {
    userInfo: UNIFIED,
    onboardingProduct: ProductEnum.CASH,
  };
  const visited = { [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ONEOVRA };
  expect(selectOnboardingProduct(stateOf(unified))).toBe('CASH');
  expect(selectOnboardingProduct(stateOf({ accountMetadata: visited }))).toBe('ONEOVRA');
  expect(selectOnboardingProduct(stateOf({}, 'au'))).toBe('ACTIVE_TRADING');
});

describe('managed-portfolio onboarding', () => {
  const done = (...steps: string[]) => ({
    stepCompleted: Object.fromEntries(steps.map((step) => [step, true])),
  });
  const next = (user: Partial<UserState>) => getNextWealthOnboardingStep(stateOf(user));

  test('goes on at the first step that isn’t done', () => {
    expect(next({ kycDetails: done('getStarted') })).toBe(OnboardingRoutes.EDIT_PERSONAL_DETAILS);
    expect(next({ kycDetails: done(), userInfo: { isAtOnboardingCompleted: true } })).toBe(
      OnboardingRoutes.CHOOSE_PORTFOLIO,
    );
  });

  test('has no next step before it is known, or when it is through', () => {
    const steps = ['investmentObjective', 'suitablePortfolioCreation', 'contractSigned'];
    const userInfo = { isAtOnboardingCompleted: true, pendingPortfolio: { type: 'CORE' } };
    expect(next({})).toBeUndefined();
    expect(next({ kycDetails: done(), userInfo: { isKycFlowCompleted: true } })).toBeUndefined();
    expect(next({ kycDetails: done(...steps), userInfo })).toBeUndefined();
  });
});

describe('the screen at which the backend goes on', () => {
  const step = (key: string, status: OnboardingStep['status'], isScreen = true) => ({
    key,
    status,
    isScreen,
  });
  const kycDetails = {
    accountSetupStatus: [
      step('employmentInformation', 'COMPLETED'),
      step('cpfInformation', 'ACTIVE', false),
      step('investmentObjective', 'ACTIVE'),
    ],
  };
  const route = (user: Partial<UserState>) => selectActiveOnboardingScreenRoute(stateOf(user));

  test('is the first one of the active step', () => {
    expect(route({ kycDetails })).toBe(OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE);
  });

  test.each([
    ['none once the account is open', {}, undefined],
    ['that of a further product', UNIFIED, OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE],
    ['that of a step after the contract', BEGUN, OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE],
  ])('with the contract signed, is %s', (_, info, expected) => {
    expect(route({ kycDetails, userInfo: { isKycFlowCompleted: true, ...info } })).toBe(expected);
  });
});
