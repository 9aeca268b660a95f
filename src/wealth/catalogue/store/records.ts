import type { ProductEnum } from '@/constants/products';

// The catalogue as the backend sends it. Percentages are 4.5 for 4.5 %.

export interface Tag {
  label: string;
  bgColor: string;
  color: string;
}

/** What has to be said about a group of portfolios */
export interface AdvisoryDisclaimer {
  text: string;
}

export interface RiskRatingData {
  title: string;
  description: string;
  /** From the lowest */
  ratings: { rating: number; title: string; description: string; imgUrl: string }[];
}

/** A text with inline tags, and what it is */
export interface Figure {
  value: string;
  label: string;
}

export interface GuaranteedRate {
  value: number;
  label: string;
  /** Months */
  lockInPeriod: number;
  /** What is paid for, if it begins today: no term ends on a weekend. */
  days?: number;
}

export interface CatalogueEntry {
  portfolioType: string;
  parentGroupKey?: string;
  cardTitle?: string;
  title: string;
  description: string;
  nudgeText?: string;
  tags?: Tag[];
  /** Keys of `Tags` */
  tag?: Partial<Record<string, boolean>>;
  topCarouselConfig?: { backgroundImgUrl: string; tags?: Tag[] };
  /** From 1, the lowest; a custom mix has none of its own */
  riskRating?: number;
  riskConfig?: { imgUrl: string };
  /** What money that was invested some years ago would be worth */
  example?: string;
  /** Of protected portfolios: how much of a gain is paid */
  upsideLabel?: string;
  fundManagerLogo?: string;
  /** Explains the portfolio, or the idea behind it */
  video?: { title: string; url: string };
  /** How old the figures are */
  cutoffDate?: { label: string };
  /** Of a fund for accredited investors: its theme, the least first deposit, and the next day it takes money */
  fundType?: string;
  minimumInvestment?: { value: number; currency: string };
  subscriptionDate?: string;
  /** The ways to fund it, each a type of its own */
  config?: {
    type: string;
    fundSource: 'CASH' | 'SRS';
    tags?: Tag[];
    isPortfolioCreationDisabled?: boolean;
  }[];
  isPortfolioCreationDisabled?: boolean;
  status?: string | { value: string };
  pastReturn?: Figure;
  monthlyPayoutTarget?: Figure;
  dividendYield?: Figure;
  guaranteedReturn?: Figure;
  guaranteedReturns?: Record<string, GuaranteedRate>;
  defaultMaturityPeriod?: string;
}

export interface SubCategory {
  key: string;
  title: string;
  description?: string;
  tags?: Tag[];
  meta?: Record<string, string>;
  advisoryDisclaimerDetails?: AdvisoryDisclaimer;
}

export interface Category {
  key: string;
  category: string;
  title: string;
  description: string;
  caption?: string;
  status?: { value: string };
  tag?: Partial<Record<string, boolean>>;
  meta?: Record<string, string>;
  /** The logos of `meta` stand small beside their captions. */
  showLogoInSameLine?: boolean;
  advisoryDisclaimerDetails?: AdvisoryDisclaimer;
  showCategoryNudge?: boolean;
  subPortfolioCategories?: SubCategory[];
  portfolios?: CatalogueEntry[];
}

export interface ContentReply {
  data: Category[];
  dataV2?: Category[];
  goalBasedData?: Category[];
  riskRatingData?: RiskRatingData;
  riskRatingDescriptions?: Record<string, string>;
}

/** The reply, and what it was asked for. */
export interface PortfolioContent extends ContentReply {
  dataV2: Category[];
  version: number;
  product: ProductEnum;
  metaData?: { wealthProductType?: string };
}

/** A catalogue is that of one product line, or the whole. */
export const getCatalogueKey = (wealthProductType?: string) => wealthProductType ?? 'WHOLE';

type ByRisk<Data> = Partial<Record<string, Data>>;

export interface PastReturn {
  /** Years; 0 for the year to date */
  period: number;
  returns: number | '-';
  displayText: string;
  /** A label such as "Last 5 yrs" */
  year: string;
}
/** Keys are values of `PerformanceMetrics`. */
export type PastReturns = Partial<Record<string, PastReturn[]>>;

export interface PastPerformance {
  ovra?: ByRisk<PastReturns>;
  /** By ETF symbol */
  'past-performance'?: Partial<Record<string, PastReturn[]>>;
  /** Benchmarks, by the name of their index */
  'S&P'?: Partial<Record<string, PastReturns>>;
  SP?: Partial<Record<string, PastReturns>>;
  'MSCI World'?: Partial<Record<string, PastReturns>>;
  iEdge?: Partial<Record<string, PastReturns>>;
}

/** What ETFs are searched and filtered by */
export interface EtfTraits {
  /** A key of the start data's asset texts */
  assetClass: string;
  /** Names of the categories of `CustomPortfolioMeta` */
  category: string[];
  riskScore: number;
  /** These three are texts to show. */
  geography: string;
  sector: string;
  classification: string;
  tags: string[];
}

/** What one fund holds, or several together */
export interface FundHoldings {
  countriesData?: CountryShare[];
  sectorsData?: SectorShare[];
  topTenHoldings?: TopHolding[];
}

export interface EtfRecord {
  symbol: string;
  name: string;
  /** The heading under which it is listed */
  subCategory?: string;
  /** Traits in themes and custom mixes, elsewhere paragraphs that describe the fund */
  details?: EtfTraits | { text: string }[];
  pastPerformance?: PastReturn[];
  ISIN?: string;
  percentageOfPortfolio?: number;
  /** Each address is a full one, or a path of the site. */
  docs?: { title: string; url: string }[];
  objective?: string;
  /** Percent a year; none where nothing is paid out */
  dividendYield?: number;
  /** Such as "Quarterly" */
  dividendFrequency?: string;
  /** Percent a year */
  expenseRatio?: number;
  /** Such as "USD 1.2B" */
  fundSize?: string;
  holdingsCount?: number;
  /** Comes with the traits. */
  holdings?: FundHoldings;
}

export interface CountryShare {
  code: string;
  country: string;
  percentage: number;
}
export interface SectorShare {
  name: string;
  percentage: number;
  color: string;
}
export interface TopHolding extends SectorShare {
  symbol: string;
}
export interface ClassShare {
  class: string;
  allocation: number;
  /** Sectors by their keys, in percent of the whole portfolio */
  sub_class?: { name: string; allocation: number }[];
}

export interface CashYield {
  grossReturn: number;
  fundFee: number;
  rebates: number | string;
  managementFee: number;
  projectedReturn: number;
  yield: number;
  rebatePercentage: number;
}

export type ForecastKind = 'conservative' | 'likely' | 'optimistic';
/** Expected return by kind and calendar year, for each downside risk */
export type ForecastRateTable = ByRisk<Record<ForecastKind, Record<string, number>>>;

/** Everything about one portfolio type; most of it by downside risk */
export interface TypeRecord {
  defaultRisk: number;
  template?: Record<string, unknown>[];
  updateDate?: { LAST_PORTFOLIO_NUMBERS_UPDATE_DATE: string };
  pastPerformance?: PastPerformance;
  /** The index that a benchmark uses for a risk */
  benchmarkDetails?: { mapping: ByRisk<Partial<Record<string, string>>> };
  portfolioAssetAllocation?: ByRisk<ClassShare[]>;
  averagePortfolioAssetAllocation?: ByRisk<ClassShare[]>;
  countriesData?: ByRisk<CountryShare[]>;
  sectorsData?: ByRisk<SectorShare[]>;
  topTenHoldings?: ByRisk<TopHolding[]>;
  etfComposition?: Record<string, EtfRecord[]>;
  /** Percent by symbol */
  etfAllocation?: ByRisk<Record<string, number>>;
  etfDetails?: FundHoldings;
  /** The type's own monthly series */
  pastValues?: ByRisk<PastValue[]>;
  /** By symbol; empty for an ETF that has just begun */
  etfPastValues?: PastValues;
  compositionCounts?: ByRisk<Record<'etfs' | 'reits' | 'sectors' | 'countries', number>>;
  pastDividend?: { year: string; returns: number }[];
  cashProjectedYield?: ByRisk<Record<string, CashYield>>;
  forecastRates?: ForecastRateTable;
}

export interface RecommendedPortfolio {
  portfolioType: string;
  theme: string | null;
  title: string;
  description: string;
  /** Whole percent */
  allocationPercentage: number;
  /** Out of the basket, but still shown */
  isDisabled: boolean;
  isDormant?: boolean;
  portfolioId?: number;
}

export interface RecommendedAllocation {
  role: string;
  tags?: Partial<Record<string, boolean>>;
  color: string;
  portfolios: RecommendedPortfolio[];
}

export interface RecommendedBasket {
  allocations: RecommendedAllocation[];
  data: {
    topFiveCountriesData: { code: string }[];
    returns: number;
    principalAmount: number;
    nav: number;
    annualizedReturn: number;
    traditionReturn: number;
    traditionReturnPercentage: number;
  };
  themesData?: Record<
    string,
    Omit<RecommendedAllocation, 'portfolios'> & Pick<RecommendedPortfolio, 'title' | 'description'>
  >;
  recommendedAllocationsWithAddedSatellitePortfolio?: RecommendedAllocation[];
  allocationUpdateWarningMessage?: string;
  isAnyTransferSummariesInIdentifiedState?: boolean;
  isAnyTransferSummariesInReceivedState?: boolean;
}

export interface PastValue {
  date: string;
  value: number;
  /** Starts at the first value; some types have none. */
  benchmark?: number;
}

/** Of each type at the ends of the months, oldest first */
export type PastValues = Record<string, PastValue[]>;

export interface FilterOption {
  displayName: string;
  value: string;
}

export interface CustomPortfolioMeta {
  /** "all" stands for every ETF. */
  categories: { name: string; displayName: string }[];
  assetClass: string[];
  filters: {
    key: string;
    name: string;
    values: FilterOption[];
    showSearchBar: boolean;
  }[];
  sorts: {
    key: string;
    displayName: string;
    /** The orders: "ascending" and "descending" */
    values: FilterOption[];
    /** The periods of past returns, each named with its years first */
    target?: FilterOption[];
    selectedTargetValue?: string;
  }[];
}

/** An ETF in a mix that the customer is making */
export interface SelectedEtf extends EtfRecord {
  displayName?: string;
  /** The typed text after an edit */
  allocation: number | string;
}

export interface CarouselItem {
  id: string;
  /** What the picture says */
  title?: string;
  appThumbnailUrl: string;
  appOnboardingDeeplink: string;
  appPostOnboardingDeeplink: string;
}
