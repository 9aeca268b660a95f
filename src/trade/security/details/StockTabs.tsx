import { useState } from 'react';
import { View } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { selectStockNews } from '@/trade/discover/store/newsSelectors';
import { StockAnalysisTabContainer } from '@/trade/security/analysis/StockAnalysisTabContainer';
import { StockNewsContainer } from '@/trade/security/news/StockNewsContainer';
import { selectAnalysisData } from '@/trade/security/store/selectors';
import type { StockDetailsOverview } from '@/trade/security/store/stockDataTransformer';
import { type SceneProps, TabView } from '@/ui/tabs/TabView';

import { StockOverviewContainer } from './StockOverviewContainer';
import { type StockTab, StockTabBar, TAB_BAR_HEIGHT } from './StockTabBar';
import { testIDs } from './testIDs';

/** Far enough for the navigation bar to show name and price, which only the overview has itself. */
const SCROLLED_AWAY = 10_000;

function selectHasAnalysis(state: RootState, stockId: string) {
  const { rating, targetPrice, valuation } = selectAnalysisData(state, stockId) ?? {};
  return Boolean(rating?.ratingsNestTotal || targetPrice?.value || valuation?.length);
}

interface StockTabsProps {
  stockId: string;
  details: StockDetailsOverview;
  barHeight: number;
  /** Is given the offset that the navigation bar follows. */
  barOffset: SharedValue<number>;
}

/**
 * The overview, and beside it the tabs that have something to show. The tab bar scrolls with the overview until it
 * meets the navigation bar, and hangs under that from there on and on the other tabs.
 */
export function StockTabs({ stockId, details, barHeight, barOffset }: StockTabsProps) {
  const texts = useActTranslations().stock_details_screen;
  const hasAnalysis = useAppSelector((state) => selectHasAnalysis(state, stockId));
  const hasNews = useAppSelector((state) => Boolean(selectStockNews(state, stockId)?.length));
  const isOffered = { overview: true, analysis: hasAnalysis, news: hasNews };
  const routes = (['overview', 'analysis', 'news'] as const)
    .filter((key) => isOffered[key])
    .map((key): StockTab => ({ key, title: texts[`${key}_tab_caption`] }));

  const [chosen, setChosen] = useState<StockTab['key']>('overview');
  const index = Math.max(
    0,
    routes.findIndex(({ key }) => key === chosen),
  );
  const navigationState = { index, routes };
  const choose = (place: number) => {
    const key = routes[place]?.key ?? 'overview';
    logAnalytics(STOCK_DETAILS_EVENTS[`${key}Tab`](details.ticker));
    setChosen(key);
  };

  const overviewOffset = useSharedValue(0);
  useAnimatedReaction(
    () => (index === 0 ? overviewOffset.get() : SCROLLED_AWAY),
    (offset) => barOffset.set(offset),
    [index],
  );
  const [havePassed, setPassed] = useState(false);
  const hasTabs = routes.length > 1;
  const isDocked = havePassed || index > 0;

  const renderScene = ({ route, ...bar }: SceneProps<StockTab>) => {
    if (route.key === 'analysis')
      return <StockAnalysisTabContainer stockId={stockId} testID={testIDs.ANALYSIS_CONTAINER} />;
    if (route.key === 'news') return <StockNewsContainer stockId={stockId} />;
    return (
      <StockOverviewContainer
        stockId={stockId}
        details={details}
        isSelected={index === 0}
        offsetY={overviewOffset}
        tabBar={
          hasTabs && (
            <View style={{ height: TAB_BAR_HEIGHT }}>
              {!isDocked && <StockTabBar {...bar} navigationState={navigationState} />}
            </View>
          )
        }
        onTabsPassed={setPassed}
        onOpenTab={bar.jumpTo}
      />
    );
  };
  return (
    <TabView
      lazy
      // Sideways is how the charts are read.
      swipeEnabled={false}
      navigationState={navigationState}
      renderScene={renderScene}
      renderTabBar={(bar) =>
        hasTabs &&
        isDocked && (
          <View style={{ position: 'absolute', zIndex: 1, top: barHeight, left: 0, right: 0 }}>
            <StockTabBar {...bar} isDark />
          </View>
        )
      }
      onIndexChange={choose}
    />
  );
}
