/*
 * Shows securities as a strip of vertical cards, logging presses on them and the strip's first
 * scroll.
 */
import { useRef } from 'react';

import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { logAnalytics } from '@/services/analytics/logEvent';
import { MOST_POPULAR_EVENTS as EVENTS } from '@/services/analytics/tradeDiscover';
import { StockCardContainer } from '@/trade/security/components/StockCardContainer';
import { Strip } from '@/trade/security/details/sections/Strip';
import type { Security } from '@/trade/security/store/records';

interface MostPopularSectionProps {
  data: readonly Security[];
  title: string;
  testID?: string;
}

export function MostPopularSection({ data, title, testID }: MostPopularSectionProps) {
  // A ref and not state, since changing it needs no new render. It lasts until the component
  // unmounts, so a later mount logs one scroll again.
  const wasScrolled = useRef(false);
  const logFirstScroll = () => {
    if (wasScrolled.current) return;
    wasScrolled.current = true;
    // The first security's country stands for the whole strip; with an empty list it is undefined.
    logAnalytics(EVENTS.sectionScroll(data[0]?.country));
  };
  return (
    <Strip
      title={title}
      testIDs={{ CONTAINER: testID }}
      style={{ marginTop: 0 }}
      onScroll={logFirstScroll}
    >
      {data.map((stock) => (
        <StockCardContainer
          key={getStockId(stock)}
          {...stock}
          showIconButton
          variant="vertical"
          screen={ActRoutes.DISCOVER}
          onStockCardPress={() =>
            logAnalytics(EVENTS.stockButtonClick(stock.ticker, stock.country))
          }
        />
      ))}
    </Strip>
  );
}
