import {
  CORE_PORTFOLIO_TYPES,
  CUSTOM_PORTFOLIO_TYPES,
  DADORI_VADI_TEMPLATE,
  FLEXI_PORTFOLIO_TYPES_HK,
  GUARANTEED_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES_HK,
  PORTFOLIO_CUSTOM_DETAILS_TYPE,
  PORTFOLIO_TYPES,
  PROTECTED_PORTFOLIO_TYPES,
  SRS_INCOME_PORTFOLIO_TYPES,
  SRS_PORTFOLIO_TYPES,
  THEME_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import { FITBannerType } from '@/constants/wealth';

type Text = string | null | undefined;

/** Types come from links and older accounts too, so any text may be asked about. */
const isOneOf =
  (...types: readonly string[]) =>
  (type: Text) =>
    type != null && types.includes(type);

/** Takes the state of a movement of money: it hasn't arrived yet. */
export const getIsUnderWay = isOneOf(FITBannerType.IN_TRANSIT, FITBannerType.TO_BE_INVESTED);

export const getIsPortfolioCore = isOneOf(...CORE_PORTFOLIO_TYPES);

/** Takes the type or the theme of a portfolio: a theme has the same name as its type. */
export const getIsPortfolioTheme = isOneOf(...THEME_PORTFOLIO_TYPES);

const isCustomType = isOneOf(...CUSTOM_PORTFOLIO_TYPES);

/** Themes are carried by a custom type, so a portfolio with a theme is not the customer's own mix. */
export const getIsCustomPortfolio = (type: Text, theme?: Text) =>
  isCustomType(type) && !getIsPortfolioTheme(theme);

export const getIsOvraSelectPortfolio = isOneOf(
  ...CUSTOM_PORTFOLIO_TYPES,
  ...THEME_PORTFOLIO_TYPES,
  PORTFOLIO_CUSTOM_DETAILS_TYPE,
);

export const getIsSGIncomePortfolio = isOneOf(...INCOME_PORTFOLIO_TYPES);
export const getIsHKIncomePortfolio = isOneOf(...INCOME_PORTFOLIO_TYPES_HK);
export const getIsIncomePortfolio = isOneOf(
  ...INCOME_PORTFOLIO_TYPES,
  ...SRS_INCOME_PORTFOLIO_TYPES,
  ...INCOME_PORTFOLIO_TYPES_HK,
);

export const getIsSRSPortfolio = isOneOf(...SRS_PORTFOLIO_TYPES);

/** Portfolios for accredited investors. */
export const getIsAIPortfolio = isOneOf(PORTFOLIO_TYPES.ACCREDITED_INVESTORS_USD);

/** Takes the type or the theme of a portfolio. */
export const getIsProtectedPortfolio = isOneOf(
  ...PROTECTED_PORTFOLIO_TYPES,
  PORTFOLIO_TYPES.PROTECTED_USD,
);

export const getIsGuaranteedPortfolio = isOneOf(...GUARANTEED_PORTFOLIO_TYPES);

const FLEXI_PORTFOLIO_TYPES = [
  PORTFOLIO_TYPES.CASH,
  PORTFOLIO_TYPES.SRS_CASH,
  PORTFOLIO_TYPES.PLOVA_USD,
  ...FLEXI_PORTFOLIO_TYPES_HK,
];
export const getIsPlovaFlexiPortfolio = isOneOf(...FLEXI_PORTFOLIO_TYPES);
export const getIsPlovaPortfolio = isOneOf(...FLEXI_PORTFOLIO_TYPES, ...GUARANTEED_PORTFOLIO_TYPES);

/** Takes the template of a portfolio: those on the partner's fund take part in no transfers. */
export const getIsDadoriVadiPortfolio = isOneOf(DADORI_VADI_TEMPLATE);
