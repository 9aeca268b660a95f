/*
 * Lays baskets out in a horizontal scroller, using whichever card component the caller passes, and
 * ends the row with the card for building one's own. Scrolling feeds a shared value that moves the
 * indicator below. A press on a card logs the basket's name and opens its details by identifier.
 */
import type { ComponentType } from 'react';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { BUNDLE_TAB_ANALYTICS, SMART_ORDER_TAB_ANALYTICS } from '@/services/analytics/tradeBaskets';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { getScrollProgress } from '@/trade/security/components/getScrollProgress';
import { ScrollIndicator } from '@/ui/surfaces/ScrollIndicator';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import type { BasketCardProps } from './BasketTile';
import { CustomBasketCarouselItem } from './CustomBasketCarouselItem';

interface BasketCarouselProps {
  baskets: readonly SmartBasket[];
  /**
   * Gets the basket, a press handler and the test ID, so any component that accepts
   * BasketCardProps will fit. PopularBasketCard and BasketCarouselItem are the two used by the
   * sections here.
   */
  Card: ComponentType<BasketCardProps>;
  cardTestID?: string;
  testID?: string;
}

/** Baskets side by side, and at their end the invitation to build one's own. */
export function BasketCarousel({ baskets, Card, cardTestID, testID }: BasketCarouselProps) {
  const { spacing } = useTheme();
  const { width } = useFrame();
  const navigation = useAppNavigation();
  const { isAU } = useProductAndCountry();
  const progress = useSharedValue(0);
  // This runs as a worklet on the UI thread, so the indicator follows the finger without rendering
  // the cards again. Whatever it calls, getScrollProgress included, has to be able to run there
  // too.
  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize }) =>
    progress.set(getScrollProgress(contentOffset.x, contentSize.width, width)),
  );

  // Only the identifier travels with the navigation, so the details screen has to find the basket
  // by it. The display string serves the analytics event alone, whose name depends on the market.
  const open = ({ basketIdentifier, basketDisplayString }: SmartBasket) => {
    const click = isAU
      ? SMART_ORDER_TAB_ANALYTICS.basketClick
      : BUNDLE_TAB_ANALYTICS.topBundleClick;
    logAnalytics(click(basketDisplayString));
    navigation.navigate(ActRoutes.SMART_BASKET_DETAILS, { basketIdentifier });
  };

  return (
    <>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        testID={testID}
        style={{ flexGrow: 0 }}
        contentContainerStyle={{ gap: spacing.s2, paddingHorizontal: spacing.s4 }}
      >
        {baskets.map((basket) => (
          <Card
            key={basket.basketIdentifier}
            basket={basket}
            testID={cardTestID}
            onPress={() => open(basket)}
          />
        ))}
        <CustomBasketCarouselItem />
      </Animated.ScrollView>
      <ScrollIndicator progress={progress} style={{ marginTop: spacing.s3 }} />
    </>
  );
}
