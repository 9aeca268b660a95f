import type { ValueOf } from '@/constants/valueOf';

/** Years */
export const PastReturnPeriods = {
  LAST_15_YEARS: 15,
  LAST_10_YEARS: 10,
  LAST_8_YEARS: 8,
  LAST_5_YEARS: 5,
  LAST_3_YEARS: 3,
  LAST_1_YEAR: 1,
  YTD: 0,
} as const;
export type PastReturnPeriods = ValueOf<typeof PastReturnPeriods>;

export const PerformanceMetrics = {
  ANNUAL_RETURN: 'annualized return',
  CALENDAR_RETURN: 'calendar year return',
  CUMULATIVE_RETURN: 'cumulative return',
  CALENDAR_DIVIDEND: 'calendar year dividend',
} as const;
export type PerformanceMetrics = ValueOf<typeof PerformanceMetrics>;

/** @public */
export const CumulativeReturnYear = {
  Last1Yr: 'Last 1 yr',
  Last3Yrs: 'Last 3 yrs',
  Last5Yrs: 'Last 5 yrs',
  Last8Yrs: 'Last 8 yrs',
  Last10Yrs: 'Last 10 yrs',
  Last12Yrs: 'Last 12 yrs',
  Last15Yrs: 'Last 15 yrs',
  SinceAPR2013: 'Since Apr 2013',
} as const;
export type CumulativeReturnYear = ValueOf<typeof CumulativeReturnYear>;

/** @public */
export const LastRsUpdateDate = {
  The26ThMarch20211430SGT: '26th march 2021 14:30 SGT',
  The31StAug20211430SGT: '31st Aug 2021 14:30 SGT',
  The30ThJune20221430SGT: '30th June 2022 14:30 SGT',
} as const;
export type LastRsUpdateDate = ValueOf<typeof LastRsUpdateDate>;

/** The data have singular and plural forms. @public */
export const AssetClass = {
  Equity: 'Equity',
  Bonds: 'Bonds',
  Bond: 'Bond',
  Commodity: 'Commodity',
  REITs: 'REITs',
  REIT: 'REIT',
  Gold: 'Gold',
  Cash: 'Cash',
  'Bond funds': 'Bond funds',
  'Multi asset funds': 'Multi asset funds',
  'Money market funds': 'Money market funds',
} as const;
export type AssetClass = ValueOf<typeof AssetClass>;

/** The group of cards that the grouped-portfolio screen shows */
export const GroupedPortfolioTypeEnum = {
  INVESTMENTS: 'investments',
  PLOVA: 'plova',
  PLOVA_GUARANTEED: 'plovaGuaranteedV2',
  INCOME: 'income',
  TRADE: 'trade',
} as const;
export type GroupedPortfolioTypeEnum = ValueOf<typeof GroupedPortfolioTypeEnum>;
