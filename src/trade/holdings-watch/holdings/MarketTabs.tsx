import { type ReactNode, useState } from 'react';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import type { ExchangeEnum } from '@/constants/trade';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { SegmentTabBar } from '@/ui/tabs/SegmentTabBar';
import { TabView } from '@/ui/tabs/TabView';

interface MarketTabsProps {
  markets: readonly ExchangeEnum[];
  /** The first market where it is none of them. */
  initialMarket?: ExchangeEnum;
  /** What the page says without any market. */
  empty: { title: string; description: string };
  renderMarket: (market: ExchangeEnum) => ReactNode;
}

/** A tab for each market; a single one needs no bar. */
export function MarketTabs({ markets, initialMarket, empty, renderMarket }: MarketTabsProps) {
  // By its name, since new figures may put the markets in another order.
  const [chosen, setChosen] = useState(initialMarket);
  const [first, second] = markets;
  if (!first) return <SecondaryEmptyView icon={EmptyDrawing} iconSize={200} {...empty} />;
  if (!second) return renderMarket(first);
  return (
    <TabView
      navigationState={{
        index: markets.indexOf(markets.find((market) => market === chosen) ?? first),
        routes: markets.map((key) => ({ key, title: key })),
      }}
      renderTabBar={(bar) => <SegmentTabBar {...bar} />}
      renderScene={({ route }) => renderMarket(route.key)}
      onIndexChange={(index) => setChosen(markets[index])}
    />
  );
}
