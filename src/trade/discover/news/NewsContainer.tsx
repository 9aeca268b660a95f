import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectHoldings } from '@/store/trade-account/selectors';
import { fetchNewsPageData } from '@/trade/discover/store/newsThunks';
import { selectRelevantTickers } from '@/trade/holdings-watch/store/selectors';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';

import { NEWS_EVENTS } from './newsEvents';
import { type NewsRoute, NewsTab } from './NewsTab';

const TABS = [
  { key: 'genericMarketNews', text: 'market_tab', impression: NEWS_EVENTS.marketImpression },
  {
    key: 'watchlistMarketNews',
    text: 'portfolio_tab',
    impression: NEWS_EVENTS.mySecuritiesImpression,
  },
] as const;

export function NewsContainer({ routeKey }: { routeKey?: NewsRoute['key'] }) {
  const texts = useActTranslations().news_screen;
  const navigation = useAppNavigation();
  const routes: NewsRoute[] = TABS.map(({ key, text }) => ({ key, title: texts[text] }));
  const initialIndex = Math.max(
    0,
    TABS.findIndex(({ key }) => key === routeKey),
  );
  const [index, setIndex] = useState(initialIndex);
  // After a link, the customer's securities can arrive later than this page.
  const ownSecurities = useAppSelector(
    (state) => selectHoldings(state).length + selectRelevantTickers(state).length,
  );
  const load = useStoreLoad(fetchNewsPageData(), { key: ownSecurities });

  useEffect(() => {
    logAnalytics(NEWS_EVENTS.screenLoad());
  }, []);
  useEffect(() => {
    const tab = TABS[index];
    if (tab) logAnalytics(tab.impression());
  }, [index]);

  return (
    <BrandTabWrapper
      showBackButton
      title={texts.news_caption}
      routes={routes}
      initialIndex={initialIndex}
      renderScene={(scene) => <NewsTab scene={scene} load={load} />}
      onBackPress={() => navigation.goBack()}
      onTabIndexChange={(next) => {
        setIndex(next);
        logAnalytics(NEWS_EVENTS.categoryChangeClick(routes[next]?.title));
      }}
    />
  );
}
