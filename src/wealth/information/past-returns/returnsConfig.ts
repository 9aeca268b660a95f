import { PORTFOLIO_CUSTOM_DETAILS_TYPE, PORTFOLIO_TYPES as TYPES } from '@/constants/portfolios';

export interface ReturnsConfig {
  showBenchmarkInTables: boolean;
  showBenchmarkInChart: boolean;
  /** The table of trailing returns has header texts. */
  showTheadText: boolean;
  /** Key of the portfolio's own figures in the past performance, */
  dataKeyOne: 'ovra';
  /** and of its benchmark's. */
  dataKeyTwo: string | null;
}

const alone: ReturnsConfig = {
  showBenchmarkInTables: false,
  showBenchmarkInChart: false,
  showTheadText: true,
  dataKeyOne: 'ovra',
  dataKeyTwo: null,
};

const against = (dataKeyTwo: string): ReturnsConfig => ({
  ...alone,
  showBenchmarkInTables: true,
  showBenchmarkInChart: true,
  dataKeyTwo,
});

// "S&P" and "SP" are two different keys of the server's record.
const rows: [types: string[], config: ReturnsConfig][] = [
  [[TYPES.GLOBAL], { ...against('S&P'), showBenchmarkInTables: false }],
  [[TYPES.CORE_GROWTH, TYPES.CORE_BALANCED, TYPES.CORE_DEFENSIVE], against('SP')],
  [
    [TYPES.CORE_GROWTH_HK, TYPES.CORE_BALANCED_HK, TYPES.CORE_DEFENSIVE_HK],
    { ...alone, dataKeyTwo: 'SP' },
  ],
  [[TYPES.GLOBALE100, TYPES.SRS_GLOBALE100, TYPES.GLOBAL_EQUITY_100_HK], against('MSCI World')],
  [[TYPES.REITS100], against('iEdge')],
  [
    [
      TYPES.REITS,
      TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK,
      TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK,
      TYPES.THEME_CHINA_GROWTH_HK,
      TYPES.THEME_GLOBAL_INCOME_HK,
      TYPES.THEME_HEALTHCARE_INNOVATION_HK,
    ],
    alone,
  ],
  [
    [
      TYPES.THEME_ESG_AND_CLEAN_ENERGY,
      TYPES.THEME_DISRUPTIVE_TECHNOLOGY,
      TYPES.THEME_CHINA_GROWTH,
      TYPES.THEME_GLOBAL_INCOME,
      TYPES.THEME_HEALTHCARE_INNOVATION,
      PORTFOLIO_CUSTOM_DETAILS_TYPE,
      TYPES.CUSTOM_USD,
      TYPES.CUSTOM_USD_HK,
    ],
    { ...alone, showTheadText: false },
  ],
];

/** What a type's past returns are compared with. Types without such a page have none. */
export const returnsConfig = (portfolioType: string): ReturnsConfig | undefined =>
  rows.find(([types]) => types.includes(portfolioType))?.[1];
