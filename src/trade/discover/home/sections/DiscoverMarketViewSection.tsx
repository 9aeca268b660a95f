/*
 * Lays collections out as a titled strip of cards, handing each card its index, from which the
 * logged place number is made.
 */
import { memo } from 'react';

import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { Strip } from '@/trade/security/details/sections/Strip';
import { addPackage } from '@/ui/testIds';

import { MarketViewCards } from './MarketViewCards';

const testIDs = addPackage({ MARKET_VIEW_SECTION: 'market_view_section' });

interface DiscoverMarketViewSectionProps {
  data: readonly CollectionSummary[];
  title: string;
  testID?: string;
}

/**
 * memo compares props shallowly, so an array built anew by the parent renders this again even when
 * its contents are equal.
 */
export const DiscoverMarketViewSection = memo(function DiscoverMarketViewSection({
  data,
  title,
  testID = testIDs.MARKET_VIEW_SECTION,
}: DiscoverMarketViewSectionProps) {
  return (
    <Strip title={title} testIDs={{ CONTAINER: testID }} style={{ marginTop: 0 }}>
      {data.map((view, position) => (
        <MarketViewCards key={view.id} marketViewData={view} position={position} />
      ))}
    </Strip>
  );
});
