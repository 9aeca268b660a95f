import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { BannerScreensEnum } from '@/constants/account';
import { HomeCardsSection } from '@/home/cards/HomeCardsSection';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { useFetchCrossSellBannersData } from '@/shared/banners/useFetchCrossSellBannersData';
import type { ScreenBanners } from '@/store/user/records';
import { BrandTabBar } from '@/ui/tabs/BrandTabBar';
import { TabView } from '@/ui/tabs/TabView';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import type { StartAnimStyles } from './startAnimation';

interface HomeCardsContainerProps {
  startAnimStyles: StartAnimStyles;
  testID?: string;
}

/** A tab for each category that has cards, in the server's order. */
export const getCardRoutes = ({ marketingBanners = [], categoriesOrder = {} }: ScreenBanners) =>
  Object.values(categoriesOrder)
    .filter(({ id }) => marketingBanners.some(({ bannerCategoryId }) => bannerCategoryId === id))
    .toSorted((one, other) => one.order - other.order)
    .map(({ id, name }) => ({ key: id, title: name }));

/** What the combined home advertises. */
export function HomeCardsContainer({ startAnimStyles, testID }: HomeCardsContainerProps) {
  const { width } = useFrame();
  const { spacing } = useTheme();
  const banners = useFetchCrossSellBannersData(BannerScreensEnum.COMMON_HOMEPAGE);
  const [index, setIndex] = useState(0);
  const routes = getCardRoutes(banners);
  if (routes.length === 0) return <HomeCardsSection homeCardsData={banners.marketingBanners} />;

  const openTab = (next: number) => {
    logEvent('ovra_home_click', 'banner_tab_click', numbered(routes[next]?.title));
    setIndex(next);
  };
  return (
    <Animated.View testID={testID} style={startAnimStyles[5]}>
      <TabView
        lazy
        lazyPreloadDistance={1}
        swipeEnabled={false}
        keyboardDismissMode="none"
        initialLayout={{ width }}
        navigationState={{ index, routes }}
        onIndexChange={openTab}
        renderTabBar={(bar) => <BrandTabBar {...bar} />}
        renderScene={({ route }) => (
          <View style={{ marginTop: spacing.s4 }}>
            <HomeCardsSection
              homeCardsData={banners.marketingBanners?.filter(
                ({ bannerCategoryId }) => bannerCategoryId === route.key,
              )}
            />
          </View>
        )}
        // As high as the cards, since the page scrolls.
        style={asHighAsContent}
        pagerStyle={asHighAsContent}
      />
    </Animated.View>
  );
}

const asHighAsContent = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } as const;
