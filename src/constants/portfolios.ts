import { COUNTRIES, type Country } from './countries';
import type { ValueOf } from './valueOf';

/** The backend's names; several differ from the member that code uses. */
export const PORTFOLIO_TYPES = {
  // Singapore
  GLOBAL: 'GLOBAL_RISK_MANAGED',
  GLOBALE100: 'GLOBAL_EQUITY_100',
  REITS: 'REIT_RISK_MANAGED',
  REITS100: 'REIT',
  CORE_DEFENSIVE: 'CORE_DEFENSIVE',
  CORE_BALANCED: 'CORE_BALANCED',
  CORE_GROWTH: 'CORE_GROWTH',
  CUSTOM_USD: 'CUSTOM_USD',
  CUSTOM_SGD: 'CUSTOM_SGD',
  THEME_CHINA_GROWTH: 'CHINA_GROWTH',
  THEME_DISRUPTIVE_TECHNOLOGY: 'DISRUPTIVE_TECHNOLOGY',
  THEME_ESG_AND_CLEAN_ENERGY: 'ESG_AND_CLEAN_ENERGY',
  THEME_HEALTHCARE_INNOVATION: 'HEALTHCARE_INNOVATION',
  THEME_GLOBAL_INCOME: 'GLOBAL_INCOME',
  INCOME_PRESERVE: 'INCOME_PRESERVE',
  INCOME_ENHANCED: 'INCOME_ENHANCED',
  PROTECTED_USD: 'PROTECTED_USD',
  BUFFER_PROTECTED: 'BUFFER_PROTECTED',
  DOWNSIDE_PROTECTED: 'DOWNSIDE_PROTECTED',
  ACCREDITED_INVESTORS_USD: 'ACCREDITED_INVESTORS_USD',
  /** The services call it by its product's name. */
  CASH: 'PLOVA',
  PLOVA_USD: 'PLOVA_USD',
  PLOVA_GUARANTEED_SGD: 'PLOVA_GUARANTEED_SGD',
  PLOVA_GUARANTEED_USD: 'PLOVA_GUARANTEED_USD',
  SRS_CASH: 'SRS_CASH',
  SRS_GLOBALE100: 'SRS_GLOBALE100',
  SRS_INCOME_PRESERVE: 'SRS_INCOME_PRESERVE',
  SRS_INCOME_ENHANCED: 'SRS_INCOME_ENHANCED',
  // Hong Kong
  GLOBAL_EQUITY_100_HK: 'GLOBAL_EQUITY_100_HK',
  CORE_DEFENSIVE_HK: 'CORE_DEFENSIVE_HK',
  CORE_BALANCED_HK: 'CORE_BALANCED_HK',
  CORE_GROWTH_HK: 'CORE_GROWTH_HK',
  CUSTOM_USD_HK: 'CUSTOM_USD_HK',
  THEME_CHINA_GROWTH_HK: 'CHINA_GROWTH_HK',
  THEME_DISRUPTIVE_TECHNOLOGY_HK: 'DISRUPTIVE_TECHNOLOGY_HK',
  THEME_ESG_AND_CLEAN_ENERGY_HK: 'ESG_AND_CLEAN_ENERGY_HK',
  THEME_HEALTHCARE_INNOVATION_HK: 'HEALTHCARE_INNOVATION_HK',
  THEME_GLOBAL_INCOME_HK: 'GLOBAL_INCOME_HK',
  INCOME_PURE_HK: 'INCOME_PURE_HK',
  INCOME_ENHANCE_HK: 'INCOME_ENHANCE_HK',
  PLOVA_HK_USD: 'PLOVA_HK_USD',
  PLOVA_HK_HKD: 'PLOVA_HK_HKD',
  PLOVA_GUARANTEED_HKD: 'PLOVA_GUARANTEED_HKD',
  PLOVA_GUARANTEED_USD_HK: 'PLOVA_GUARANTEED_USD_HK',
  /** The brokerage account. */
  ACTIVE_TRADING: 'ACTIVE_TRADING',
} as const;
export type PortfolioType = ValueOf<typeof PORTFOLIO_TYPES>;

/** A custom mix while it is edited; no portfolio is stored under this type. */
export const PORTFOLIO_CUSTOM_DETAILS_TYPE = 'CUSTOM_DETAILS';

export const CORE_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.CORE_BALANCED,
  PORTFOLIO_TYPES.CORE_DEFENSIVE,
  PORTFOLIO_TYPES.CORE_GROWTH,
  PORTFOLIO_TYPES.CORE_BALANCED_HK,
  PORTFOLIO_TYPES.CORE_DEFENSIVE_HK,
  PORTFOLIO_TYPES.CORE_GROWTH_HK,
  // Hong Kong sells it as a core portfolio; its twin in Singapore is none.
  PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK,
];

export const CUSTOM_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.CUSTOM_USD,
  PORTFOLIO_TYPES.CUSTOM_SGD,
  PORTFOLIO_TYPES.CUSTOM_USD_HK,
];

/** The region tables have a map of the same name, from a theme to the type that carries it. */
export const THEME_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.THEME_CHINA_GROWTH,
  PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY,
  PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY,
  PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION,
  PORTFOLIO_TYPES.THEME_GLOBAL_INCOME,
  PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK,
  PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK,
  PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK,
  PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK,
  PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK,
];

export const GLOBAL_INCOME_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.THEME_GLOBAL_INCOME,
  PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK,
];

export const INCOME_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.INCOME_PRESERVE,
  PORTFOLIO_TYPES.INCOME_ENHANCED,
];

export const INCOME_PORTFOLIO_TYPES_HK: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.INCOME_PURE_HK,
  PORTFOLIO_TYPES.INCOME_ENHANCE_HK,
];

export const SRS_INCOME_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.SRS_INCOME_PRESERVE,
  PORTFOLIO_TYPES.SRS_INCOME_ENHANCED,
];

export const SRS_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.SRS_CASH,
  PORTFOLIO_TYPES.SRS_GLOBALE100,
  ...SRS_INCOME_PORTFOLIO_TYPES,
];

/** Only for customers who passed the knowledge assessment. */
export const CKA_REQUIRED_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  ...INCOME_PORTFOLIO_TYPES,
  ...SRS_INCOME_PORTFOLIO_TYPES,
];

/** The region tables have a map of the same name, from each type to the one that carries it. */
export const PROTECTED_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.BUFFER_PROTECTED,
  PORTFOLIO_TYPES.DOWNSIDE_PROTECTED,
];

export const FLEXI_PORTFOLIO_TYPES_HK: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.PLOVA_HK_USD,
  PORTFOLIO_TYPES.PLOVA_HK_HKD,
];

export const GUARANTEED_PORTFOLIO_TYPES_HK: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD_HK,
];

/** Of all regions. */
export const GUARANTEED_PORTFOLIO_TYPES: readonly PortfolioType[] = [
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD,
  ...GUARANTEED_PORTFOLIO_TYPES_HK,
];

/** Themes as web links name them, and the type that each region offers for it. */
export const themeWebPortfolioMapping: Readonly<
  Record<string, Partial<Record<Country, PortfolioType>>>
> = {
  CHINA_GROWTH: {
    [COUNTRIES.SG]: PORTFOLIO_TYPES.THEME_CHINA_GROWTH,
    [COUNTRIES.HK]: PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK,
  },
  DISRUPTIVE_TECHNOLOGY: {
    [COUNTRIES.SG]: PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY,
    [COUNTRIES.HK]: PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK,
  },
  ESG_AND_CLEAN_ENERGY: {
    [COUNTRIES.SG]: PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY,
    [COUNTRIES.HK]: PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK,
  },
  HEALTHCARE_INNOVATION: {
    [COUNTRIES.SG]: PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION,
    [COUNTRIES.HK]: PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK,
  },
  GLOBAL_INCOME: {
    [COUNTRIES.SG]: PORTFOLIO_TYPES.THEME_GLOBAL_INCOME,
    [COUNTRIES.HK]: PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK,
  },
};

/** The template of portfolios built on the partner's fund. */
export const DADORI_VADI_TEMPLATE = 'DADORI_VADI';

export const DIVIDEND_OPTIONS = { REINVEST: 'REINVEST', PAYOUT: 'PAYOUT' } as const;
export type DividendOption = ValueOf<typeof DIVIDEND_OPTIONS>;

/** What happens to a guaranteed portfolio at the end of its term. */
export const MaturityOptionsEnum = {
  REINVEST: 'REINVEST',
  PAYOUT_TO_WALLET: 'PAYOUT_TO_WALLET',
  INTERNAL_TRANSFER: 'INTERNAL_TRANSFER',
  WITHDRAW: 'WITHDRAW',
  BROKERAGE_TRANSFER: 'BROKERAGE_TRANSFER',
} as const;
export type MaturityOptionsEnum = ValueOf<typeof MaturityOptionsEnum>;

/** Terms of a guaranteed portfolio in months, as keys of its rates. */
export const GUARANTEED_TERMS = ['1', '3', '6', '12'] as const;
export type GuaranteedTerm = (typeof GUARANTEED_TERMS)[number];
export const DEFAULT_GUARANTEED_TERM: GuaranteedTerm = '12';

export const GuaranteedPortfolioStates = {
  WAITING_FOR_FUNDS: 'WAITING_FOR_FUNDS',
  DEPOSIT_CONFIRM: 'DEPOSIT_CONFIRM',
  READY_FOR_LOCK_IN: 'READY_FOR_LOCK_IN',
  LOCKED_IN: 'LOCKED_IN',
  /** The term is over, and the money earns nothing until the customer says what comes next. */
  MATURED: 'MATURED',
  /** The term is over, and the money is on its way out. */
  PAYING_OUT: 'PAYING_OUT',
  DORMANT: 'DORMANT',
} as const;
export type GuaranteedPortfolioStates = ValueOf<typeof GuaranteedPortfolioStates>;

/** Where the money for a guaranteed portfolio comes from. */
export const GuaranteedPortfolioFundingVariant = {
  PORTFOLIO_FUND: 'portfolio_fund',
  INTERNAL_TRANSFER: 'internal_transfer',
} as const;
export type GuaranteedPortfolioFundingVariant = ValueOf<typeof GuaranteedPortfolioFundingVariant>;

export const SRSFundingStatus = {
  DEPOSIT_INITIATED: 'DEPOSIT_INITIATED',
  DEPOSIT_RECEIVED: 'DEPOSIT_RECEIVED',
  DEPOSIT_REALISED: 'DEPOSIT_REALISED',
} as const;
export type SRSFundingStatus = ValueOf<typeof SRSFundingStatus>;

export const PORTFOLIO_CATEGORY_TYPES = {
  CORE: 'CORE',
  SATELLITE: 'SATELLITE',
  CUSTOM: 'CUSTOM',
  CASH: 'CASH',
} as const;
export type PortfolioCategoryType = ValueOf<typeof PORTFOLIO_CATEGORY_TYPES>;

export const WealthProductTypes = {
  PLOVA: 'PLOVA',
  MANAGED_PORTFOLIOS: 'MANAGED_PORTFOLIOS',
} as const;
export type WealthProductTypes = ValueOf<typeof WealthProductTypes>;

export const CarouselScreenTypes = {
  CASH_MANAGEMENT: 'CASH_MANAGEMENT',
  MANAGED_PORTFOLIOS: 'MANAGED_PORTFOLIOS',
  COMMON: 'COMMON',
} as const;
export type CarouselScreenTypes = ValueOf<typeof CarouselScreenTypes>;

/** The return that a portfolio's details show; a portfolio without a choice shows the simple one. */
export const PORTFOLIO_RETURN_OPTIONS = {
  SIMPLE: 'SIMPLE',
  TIME_WEIGHTED: 'TIME_WEIGHTED',
} as const;
export type PortfolioReturnOption = ValueOf<typeof PORTFOLIO_RETURN_OPTIONS>;

/** The type of a withdrawal or transfer request. */
export const FUNDS = { PARTIAL_WITHDRAW: 'PARTIAL', FULL_WITHDRAW: 'FULL' } as const;

/** Keys inside the records of past performance. */
export const performanceKeys = {
  annual: 'annualized return',
  calendar: 'calendar year return',
  cumulative: 'cumulative return',
  dividend: 'calendar year dividend',
} as const;

export const GLOBAL_BENCHMARK_KEY = 'S&P';

/** Keys of the counts in a composition summary. */
export const COMPOSITION_ETF_KEY = 'etfs';
export const COMPOSITION_REIT_KEY = 'reits';
export const COMPOSITION_SECTORS_KEY = 'sectors';
export const COMPOSITION_COUNTRIES_KEY = 'countries';

/** Years behind the headline return of a type. */
export const returnYearsPortfolioTypeMap: Partial<Record<PortfolioType, number>> = {
  [PORTFOLIO_TYPES.GLOBAL]: 5,
  [PORTFOLIO_TYPES.GLOBALE100]: 8,
  [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: 8,
  [PORTFOLIO_TYPES.REITS]: 8,
  [PORTFOLIO_TYPES.REITS100]: 8,
};

/** What a new portfolio starts from; callers copy it and set what they know. */
export interface NewPortfolioData {
  type: PortfolioType | null;
  theme: string | null;
  name: string;
  goalObjective: string;
  riskSelected: number;
  riskRecommended: number;
  goalPeriod: number;
  depositOneTime: number;
  depositMonthly: number;
  dividendOption: DividendOption;
  suitabilityDataId: string | null;
}

export const defaultPortfolioData: Readonly<NewPortfolioData> = {
  type: null,
  theme: null,
  name: '',
  goalObjective: '',
  riskSelected: 15,
  riskRecommended: 15,
  goalPeriod: 10,
  depositOneTime: 10_000,
  depositMonthly: 500,
  dividendOption: DIVIDEND_OPTIONS.REINVEST,
  suitabilityDataId: null,
};

export const PLOVA_USD_LUMPSUM_AMOUNT = 10_000;

/** Recorded for every new guaranteed portfolio, whatever amount the customer looked at. */
export const GUARANTEED_DEPOSIT_AMOUNT = 10_000;

/** Decimals of managed and cash amounts. */
export const PORTFOLIO_RETURN_DP_COUNT = 2;
