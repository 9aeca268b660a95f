import { COUNTRIES, type Country } from './countries';
import type { ExchangeEnum } from './trade';
import type { ValueOf } from './valueOf';

// Tabs of Discover, beside those of the markets

export const SMART_BASKETS_ROUTE_KEY = 'smart-baskets';
export const BUNDLE_ROUTE_KEY = 'bundles';

/** Height of the header above the tab bar, in points. Hong Kong has no brokerage. */
export const DISCOVER_TAB_HEADER_SCROLL_DISTANCE: Readonly<Partial<Record<Country, number>>> = {
  [COUNTRIES.SG]: 125,
  [COUNTRIES.AU]: 0,
};

// Sections of a market's tab

export const CRYPTO_ETFS = 'cryptoEtfs';
export const MOST_POPULAR = 'mostPopular';
export const TOP_MOVERS = 'topMovers';
export const MARKETING_BANNER = 'marketingBanner';
export const FEATURE_BANNER = 'featureBanner';
export const SECTORS = 'sectors';
export const THEME = 'theme';
export const MARKET_VIEWS = 'marketViews';
export const MOST_POPULAR_BASKETS = 'mostPopularBaskets';

/** What stands blurred for a customer who isn't verified yet. */
export const DISCOVER_SECTION_ORDER_FOR_NO_KYC = [SECTORS, THEME, MARKET_VIEWS] as const;

export const TOP_MOVERS_TAB = { TOP_GAINERS: 'topGainers', TOP_LOSERS: 'topLosers' } as const;
export type TopMoversTabKey = ValueOf<typeof TOP_MOVERS_TAB>;

// Collections

/** The group of crypto stocks and ETFs, in the US market's data only. */
export const CRYPTO_ETFS_COLLECTION_KEY = 'CRYPTO_ETFS';

export const CollectionTypeEnum = {
  THEME: 'THEME',
  SECTOR: 'SECTOR',
  MARKET_VIEW: 'MARKET_VIEW',
  CRYPTO: 'CRYPTO',
  CRYPTO_ETFS: CRYPTO_ETFS_COLLECTION_KEY,
} as const;
export type CollectionTypeEnum = ValueOf<typeof CollectionTypeEnum>;

// Baskets

/** Ready-made baskets, and the customer's own */
export const BUNDLE_TYPE = { OVRA: 'all', DIY: 'DIY' } as const;
export type BundleType = ValueOf<typeof BUNDLE_TYPE>;

/** The least that a basket's order may come to: enough for one share of each, where a market has no fractions. */
export const BASKET_MINIMUMS: Readonly<Record<ExchangeEnum, number>> = {
  US: 50,
  SG: 500,
  HK: 5000,
  AU: 1500,
  UCITS: 5000,
  CRYPTO: 50,
};

/** The most of an order's trading fee that earns cashback, in US dollars. */
export const CASHBACK_FEE_LIMIT = '7.45';

export const InvestmentPeriodEnum = {
  ZERO_TO_THREE_YEARS: 'ZERO_TO_THREE_YEARS',
  FOUR_TO_FIVE_YEARS: 'FOUR_TO_FIVE_YEARS',
  SIX_TO_TEN_YEARS: 'SIX_TO_TEN_YEARS',
  MORE_THAN_TEN_YEARS: 'MORE_THAN_TEN_YEARS',
} as const;
export type InvestmentPeriodEnum = ValueOf<typeof InvestmentPeriodEnum>;

export const RiskProfileEnum = { LOW: 'LOW', MEDIUM: 'MEDIUM', HIGH: 'HIGH' } as const;
export type RiskProfileEnum = ValueOf<typeof RiskProfileEnum>;

export const BasketTypeEnum = { GROWTH: 'GROWTH', DIVIDENDS: 'DIVIDENDS' } as const;
export type BasketTypeEnum = ValueOf<typeof BasketTypeEnum>;
