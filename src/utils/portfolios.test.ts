import { PORTFOLIO_CUSTOM_DETAILS_TYPE, PORTFOLIO_TYPES } from '@/constants/portfolios';

import * as predicates from './portfolios';

type Predicate = keyof typeof predicates;

/** What each kind of portfolio is, by the backend's name; it is nothing else. */
const cases: [type: string, ...is: Predicate[]][] = [
  ['GLOBAL_RISK_MANAGED'],
  ['GLOBAL_EQUITY_100'],
  ['GLOBAL_EQUITY_100_HK', 'getIsPortfolioCore'],
  ['REIT'],
  ['CORE_GROWTH', 'getIsPortfolioCore'],
  ['CORE_BALANCED_HK', 'getIsPortfolioCore'],
  ['CUSTOM_USD', 'getIsCustomPortfolio', 'getIsOvraSelectPortfolio'],
  ['CUSTOM_USD_HK', 'getIsCustomPortfolio', 'getIsOvraSelectPortfolio'],
  [PORTFOLIO_CUSTOM_DETAILS_TYPE, 'getIsOvraSelectPortfolio'],
  ['CHINA_GROWTH', 'getIsPortfolioTheme', 'getIsOvraSelectPortfolio'],
  ['GLOBAL_INCOME_HK', 'getIsPortfolioTheme', 'getIsOvraSelectPortfolio'],
  ['INCOME_PRESERVE', 'getIsIncomePortfolio', 'getIsSGIncomePortfolio'],
  ['INCOME_PURE_HK', 'getIsIncomePortfolio', 'getIsHKIncomePortfolio'],
  ['SRS_INCOME_PRESERVE', 'getIsSRSPortfolio', 'getIsIncomePortfolio'],
  ['SRS_CASH', 'getIsSRSPortfolio', 'getIsPlovaPortfolio', 'getIsPlovaFlexiPortfolio'],
  ['PLOVA', 'getIsPlovaPortfolio', 'getIsPlovaFlexiPortfolio'],
  ['PLOVA_HK_HKD', 'getIsPlovaPortfolio', 'getIsPlovaFlexiPortfolio'],
  ['PLOVA_GUARANTEED_SGD', 'getIsPlovaPortfolio', 'getIsGuaranteedPortfolio'],
  ['PLOVA_GUARANTEED_USD_HK', 'getIsPlovaPortfolio', 'getIsGuaranteedPortfolio'],
  ['PROTECTED_USD', 'getIsProtectedPortfolio'],
  ['BUFFER_PROTECTED', 'getIsProtectedPortfolio'],
  ['ACCREDITED_INVESTORS_USD', 'getIsAIPortfolio'],
  ['DADORI_VADI', 'getIsDadoriVadiPortfolio'],
  ['ACTIVE_TRADING'],
  [''],
];

const answers = (type: string | null | undefined) =>
  Object.entries(predicates)
    .filter(([, predicate]) => predicate(type))
    .map(([name]) => name);

test.each(cases)('%s', (type, ...is) => {
  expect(answers(type).sort()).toEqual(is.sort());
});

test('a missing type is no kind of portfolio', () => {
  expect([answers(null), answers(undefined)]).toEqual([[], []]);
});

test('a theme that a custom type carries is not a custom portfolio', () => {
  const { CUSTOM_USD, THEME_CHINA_GROWTH } = PORTFOLIO_TYPES;
  expect(predicates.getIsCustomPortfolio(CUSTOM_USD, THEME_CHINA_GROWTH)).toBe(false);
  expect(predicates.getIsCustomPortfolio(CUSTOM_USD, null)).toBe(true);
});
