/*
 * Draws one collection as a tile and, on a press, logs it with its place in the row before opening
 * it as a market view.
 */
import { CollectionTypeEnum } from '@/constants/discover';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_STOCKS_ANALYTICS_EVENTS } from '@/services/analytics/tradeDiscover';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { CollectionTile } from './CollectionTile';
import { useOpenCollection } from './useOpenCollection';

/**
 * The tile is given its own id under the key CARD, so MARKET_VIEW_CARD is copied to that key where
 * the tile is rendered.
 */
const testIDs = addPackage({
  MARKET_VIEW_CARD: 'market_view_card',
  TAG_VIEW: 'tag_view',
  METRICS_VIEW: 'metrics_view',
});

interface MarketViewCardsProps {
  marketViewData: CollectionSummary;
  /** In its row, from 0. */
  position: number;
}

export function MarketViewCards({ marketViewData, position }: MarketViewCardsProps) {
  const { growLength } = useTheme();
  const openCollection = useOpenCollection(CollectionTypeEnum.MARKET_VIEW);
  const open = () => {
    // Counted from 1 for the log: position 0 with the name "Growth" gives "1: Growth".
    const label = `${position + 1}: ${marketViewData.name}`;
    logAnalytics(DISCOVER_STOCKS_ANALYTICS_EVENTS.sectionClick(label));
    openCollection(marketViewData);
  };
  return (
    <CollectionTile
      collection={marketViewData}
      style={{ width: growLength(138), minHeight: 175 }}
      testIDs={{ ...testIDs, CARD: testIDs.MARKET_VIEW_CARD }}
      onPress={open}
    />
  );
}
