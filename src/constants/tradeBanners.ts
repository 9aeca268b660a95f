import type { ValueOf } from './valueOf';

/** The pages of the brokerage that have banners. */
export const TradeBannerScreenEnum = {
  HOMEPAGE: 'HOMEPAGE',
  WATCHLIST_PAGE: 'WATCHLIST_PAGE',
  DISCOVER_PAGE: 'DISCOVER_PAGE',
  STOCK_DETAILS_PAGE: 'STOCK_DETAILS_PAGE',
  HOLDINGS_PAGE: 'HOLDINGS_PAGE',
} as const;
export type TradeBannerScreenEnum = ValueOf<typeof TradeBannerScreenEnum>;
