import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { MarketTabs } from '@/trade/holdings-watch/holdings/MarketTabs';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { DividendsList } from './DividendsList';
import { useDividends } from './useDividends';

export function DividendsScreen() {
  const { title_text } = useActTranslations().dividend_returns_screen;
  return (
    <PageWrapper product={ProductEnum.ACTIVE_TRADING} title={title_text} variant="boldTitle">
      <DividendsContainer />
    </PageWrapper>
  );
}

function DividendsContainer() {
  const texts = useActTranslations().dividend_returns_screen;
  const { exchange } = useParams(ActRoutes.DIVIDENDS);
  const { orderedExchange, exchangeWiseDividends, hasData, load } = useDividends();
  return (
    <WhenLoaded load={load} hasData={hasData}>
      <MarketTabs
        key={exchange}
        markets={orderedExchange}
        initialMarket={exchange}
        empty={{ title: texts.empty_title, description: texts.empty_text }}
        renderMarket={(market) => (
          <DividendsList exchange={market} dividendsByExchange={exchangeWiseDividends} />
        )}
      />
    </WhenLoaded>
  );
}
