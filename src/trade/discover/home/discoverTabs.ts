import { BUNDLE_ROUTE_KEY, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import type { ExchangeEnum } from '@/constants/trade';

export type BasketsKey = typeof BUNDLE_ROUTE_KEY | typeof SMART_BASKETS_ROUTE_KEY;
export type DiscoverTabKey = ExchangeEnum | BasketsKey;

export interface DiscoverTab {
  key: DiscoverTabKey;
  title: string;
}

/** As `defaultTab`: one of the markets. */
export const MARKETS = 'discover';

export const isBasketsKey = (key: string | undefined): key is BasketsKey =>
  key === BUNDLE_ROUTE_KEY || key === SMART_BASKETS_ROUTE_KEY;

interface Wishes {
  exchange?: string;
  defaultTab?: string;
  /** The tab that was shown last. */
  chosen?: string;
}

/** The tab to show. Either key of the baskets names the region's; a tab that isn't offered gives the first market. */
export function findTabIndex(
  tabs: readonly DiscoverTab[],
  { exchange, defaultTab, chosen }: Wishes,
) {
  const kept = defaultTab === MARKETS && isBasketsKey(chosen) ? undefined : chosen;
  const wanted = exchange ?? (isBasketsKey(defaultTab) ? defaultTab : kept);
  const index = tabs.findIndex(({ key }) =>
    isBasketsKey(wanted) ? isBasketsKey(key) : key === wanted,
  );
  return index >= 0
    ? index
    : Math.max(
        0,
        tabs.findIndex(({ key }) => !isBasketsKey(key)),
      );
}

/** Where a tab begins when it is chosen: a collapsed header stays collapsed, and an open one open. */
export const getOffsetOfTab = (stored: number, headerOffset: number, headerHeight: number) =>
  headerOffset > headerHeight ? Math.max(stored, headerHeight + 1) : headerOffset;
