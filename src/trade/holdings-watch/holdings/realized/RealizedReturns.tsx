import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { fetchPortfolioHoldings } from '@/store/trade-account/holdingsThunks';
import { MarketTabs } from '@/trade/holdings-watch/holdings/MarketTabs';
import { usePnlData } from '@/trade/holdings-watch/portfolio/usePnlData';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { ReturnsList } from './ReturnsList';

export function RealizedReturns() {
  const { title_text } = useActTranslations().realized_returns_screen;
  return (
    <PageWrapper product={ProductEnum.ACTIVE_TRADING} title={title_text} variant="boldTitle">
      <RealizedReturnsContainer />
    </PageWrapper>
  );
}

function RealizedReturnsContainer() {
  const texts = useActTranslations().realized_returns_screen;
  const { exchange } = useParams(ActRoutes.REALIZED_RETURNS);
  const { orderedExchange, allPnlData } = usePnlData();
  // A row leads to a page on which the security can be sold.
  const load = useAccountLoad(fetchPortfolioHoldings(), { refreshOnFocus: true });
  return (
    <WhenLoaded load={load} hasData={allPnlData.length > 0}>
      <MarketTabs
        key={exchange}
        markets={orderedExchange}
        initialMarket={exchange}
        empty={{ title: texts.empty_title, description: texts.empty_text }}
        renderMarket={(market) => <ReturnsList exchange={market} returns={allPnlData} />}
      />
    </WhenLoaded>
  );
}
