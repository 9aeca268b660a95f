import { COUNTRIES } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { OnboardingFlowType, ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';

import { getOnboardingRoutes, getRoutes } from './flowPicker';
import type { OnboardingFacts } from './routeLists';

const income = { type: PORTFOLIO_TYPES.INCOME_PRESERVE };
const core = { type: PORTFOLIO_TYPES.GLOBAL };

const keysOf = (flow: OnboardingFlowType, facts: OnboardingFacts = {}) =>
  getRoutes({ product: ProductEnum.WEALTH, appCountry: COUNTRIES.SG, flow }, facts)
    .map(({ key }) => key)
    .join(' ');

const {
  NEW_WEALTH_USER,
  TRADE_ONBOARDED_NEW_WEALTH_USER,
  TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER,
} = OnboardingFlowType;
test.each<[OnboardingFlowType, OnboardingFacts, string]>([
  [
    NEW_WEALTH_USER,
    {},
    'getStarted basicInformation mobileVerification employmentInformation documentUpload investmentObjective taxResidency regulatoryInformation suitablePortfolioCreation contractSigned transferFunds',
  ],
  [
    NEW_WEALTH_USER,
    { isMyInfo: true, hasMyInfoData: true, pendingPortfolio: income },
    'getStarted basicInformation mobileVerification cpfInformation employmentInformation investmentObjective taxResidency regulatoryInformation ckaTest suitablePortfolioCreation contractSigned',
  ],
  [
    TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER,
    { isMyInfo: true, pendingPortfolio: income },
    'userOnboardingPortfolioType getStarted basicInformation mobileVerification employmentInformation investmentObjective taxResidency regulatoryInformation suitablePortfolioCreation ckaTest contractSigned',
  ],
  [
    TRADE_ONBOARDED_NEW_WEALTH_USER,
    { pendingPortfolio: core },
    'userOnboardingPortfolioType investmentObjective suitablePortfolioCreation contractSigned',
  ],
])('%s with %j goes through %s', (flow, facts, keys) => {
  expect(keysOf(flow, facts)).toBe(keys);
});

test('government data is only shown when it is there', () => {
  const basics = (facts: OnboardingFacts) =>
    getRoutes(
      { product: ProductEnum.WEALTH, appCountry: COUNTRIES.SG, flow: NEW_WEALTH_USER },
      facts,
    )[1]?.route;
  expect(basics({ isMyInfo: true })).toBe(OnboardingRoutes.EDIT_PERSONAL_DETAILS);
  expect(basics({ isMyInfo: true, userDetails: {} })).toBe(OnboardingRoutes.PERSONAL_DETAILS);
});

test('each region and product has its own screens for a step', () => {
  const routes = (appCountry: 'sg' | 'hk' | 'au', product: ProductEnum, isVerified = false) =>
    getOnboardingRoutes({ appCountry, product, mobileVerification: isVerified });
  expect(routes('sg', ProductEnum.CASH).choosePortfolio).toEqual([
    OnboardingRoutes.SELECT_CASH_PORTFOLIO,
    OnboardingRoutes.SELECT_FUND_SOURCE,
  ]);
  expect(routes('hk', ProductEnum.WEALTH).identityVerification).toContain(
    OnboardingRoutes.HKID_FRONT_VERIFICATION,
  );
  expect(routes('au', ProductEnum.ACTIVE_TRADING).mobileVerification).toHaveLength(3);
  expect(routes('au', ProductEnum.ACTIVE_TRADING, true).mobileVerification).toBe(
    OnboardingRoutes.MOBILE_VERIFICATION_SUCCESS,
  );
});
