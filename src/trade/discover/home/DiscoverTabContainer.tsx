/*
 * Lays out the discover page as one scroll view with three children: stories, tab bar and the
 * chosen tab's content. The selected index comes from one hook and the scroll position from
 * another, which needs the tab's key and the height of the collapsible part. The offset it yields
 * drives both the navbar and the tab bar. Baskets are loaded here and handed down, while the
 * market scenes fetch their own data.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { DISCOVER_TAB_HEADER_SCROLL_DISTANCE } from '@/constants/discover';
import { ExchangeEnum } from '@/constants/trade';
import { TradeBannerScreenEnum } from '@/constants/tradeBanners';
import { useActTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_WITH_LOGO_EVENTS } from '@/services/analytics/tradeDiscover';
import { AccountGate } from '@/shared/account/AccountGate';
import { HomeNavbar } from '@/shared/bars/HomeNavbar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchTradeBannersData } from '@/store/trade-user/thunks';
import {
  selectStories,
  selectStoriesLoading,
} from '@/trade/baskets-stories/store/storiesSelectors';
import { Stories } from '@/trade/baskets-stories/stories/Stories';
import { fetchStaleBaskets } from '@/trade/discover/store/discoverThunks';

import { BasketsScene } from './BasketsScene';
import { DiscoverTabBar, TAB_HEIGHT } from './DiscoverTabBar';
import { type DiscoverTab, isBasketsKey } from './discoverTabs';
import { MarketScene } from './MarketScene';
import { testIDs } from './testIDs';
import { UcitsScene } from './UcitsScene';
import { useDiscoverTabs } from './useDiscoverTabs';
import { useTabOffsets } from './useTabOffsets';

/**
 * The index of the tab bar among the scroll view's children. The stories' wrapper is rendered even
 * when it is empty, since without it the tab bar would become child 0 and the content would stick
 * instead.
 */
const STICKY = [1];

/** Search, Singapore's stories, and the tabs, whose bar stays at the top while the page scrolls. */
export function DiscoverTabContainer({ testID }: { testID?: string }) {
  const dispatch = useAppDispatch();
  const { title_text } = useActTranslations().discover_screen;
  const { tabs, index, handleTabIndexChange } = useDiscoverTabs();
  // Undefined when there are no tabs, hence the optional access further down and the check before
  // a scene is rendered.
  const tab = tabs[index];
  // A country without an entry gets 0, which also keeps the stories from being mounted.
  const storiesHeight = DISCOVER_TAB_HEADER_SCROLL_DISTANCE[useAppSelector(selectAppCountry)] ?? 0;
  // Loading counts as having stories, so the collapsible height is reserved from the start and
  // drops to 0 only if the load ends with none.
  const hasStories = useAppSelector(
    (state) => selectStoriesLoading(state) || selectStories(state).length > 0,
  );
  const headerScrollDistance = hasStories ? storiesHeight : 0;
  const { scrollView, offsetY, onScroll } = useTabOffsets(tab?.key, headerScrollDistance);
  // The scroll view's own height, 0 until its first layout. The content's minimum is this less the
  // tab bar: 700 gives 656, and the initial 0 is held at 0 instead of becoming -44.
  const [height, setHeight] = useState(0);

  // The markets' tabs show some of them too.
  const baskets = useStoreLoad(fetchStaleBaskets(), {
    isEnabled: tabs.some(({ key }) => isBasketsKey(key)),
    refreshOnFocus: true,
  });
  useEffect(() => {
    dispatch(fetchTradeBannersData(TradeBannerScreenEnum.DISCOVER_PAGE));
  }, [dispatch]);
  // Logs on each focus, not just on mounting. The callback has to keep its identity, or the effect
  // would run again on every render while the screen is focused.
  useFocusEffect(useCallback(() => logAnalytics(DISCOVER_WITH_LOGO_EVENTS.screenLoad()), []));

  const renderScene = ({ route: { key } }: { route: DiscoverTab }) => {
    if (isBasketsKey(key)) return <BasketsScene load={baskets} />;
    // The key makes React mount a fresh scene for another market, so no local state passes from
    // one market to the next.
    return key === ExchangeEnum.UCITS ? <UcitsScene /> : <MarketScene key={key} exchange={key} />;
  };
  return (
    <View testID={testID} style={{ flex: 1 }}>
      <HomeNavbar
        title={title_text}
        offsetY={offsetY}
        testID={testIDs.NAV_BAR}
        searchTestID={testIDs.SEARCH}
      />
      <Animated.ScrollView
        ref={scrollView}
        stickyHeaderIndices={STICKY}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <View>
          <SideSections>{storiesHeight > 0 && <Stories />}</SideSections>
        </View>
        <View>
          <DiscoverTabBar
            tabs={tabs}
            index={index}
            offsetY={offsetY}
            headerScrollDistance={headerScrollDistance}
            onIndexChange={handleTabIndexChange}
          />
        </View>
        {/* However little a tab has, it is long enough to keep the header collapsed. */}
        <View
          role="tabpanel"
          aria-label={tab?.title}
          style={{ minHeight: Math.max(0, height - TAB_HEIGHT) }}
        >
          <AccountGate>{tab && renderScene({ route: tab })}</AccountGate>
        </View>
      </Animated.ScrollView>
    </View>
  );
}
