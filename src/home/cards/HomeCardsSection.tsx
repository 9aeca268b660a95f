import { memo, type ReactNode, useEffect, useState } from 'react';
import { FlatList, View, type ViewToken } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { selectIsCommonHomeDataLoading } from '@/home/store/selectors';
import { endTransaction } from '@/services/tracing';
import type { MarketingCardRecord } from '@/shared/banners/useMarketingCardClick';
import { useAppSelector } from '@/store/hooks';
import { addPackage } from '@/ui/testIds';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import { HomeCardContainer, logHomeCard } from './HomeCardContainer';
import { HomeCardsSkeleton } from './HomeCardsSkeleton';
import { getCardProgress, useCardsEntrance } from './useCardsEntrance';

export const testIDs = addPackage({
  STRIP: 'home_cards',
  CARD_ITEM: 'home_card_item',
  LOADER: 'home_cards_loader',
});

interface HomeCardsSectionProps {
  homeCardsData?: readonly MarketingCardRecord[];
  /** The group of portfolios that the page belongs to. */
  vertical?: string;
}

const NO_CARDS: readonly MarketingCardRecord[] = [];

/** Nudges, insights or offers under the content of a home. */
export const HomeCardsSection = memo(function HomeCardsSection({
  homeCardsData = NO_CARDS,
  vertical,
}: HomeCardsSectionProps) {
  const isLoading = useAppSelector(selectIsCommonHomeDataLoading);
  const isShown = !isLoading && homeCardsData.length > 0;
  useEffect(() => {
    if (isShown) endTransaction(SENTRY_TRANSACTIONS.DASHBOARD_HOME);
  }, [isShown]);
  if (isLoading) return <HomeCardsSkeleton testID={testIDs.LOADER} />;
  return isShown && <Strip cards={homeCardsData} vertical={vertical} />;
});

interface StripProps {
  cards: readonly MarketingCardRecord[];
  vertical?: string;
}

/** Reports each card once, when half of it is in sight. A list keeps the handler that it began with. */
function makeViewability(vertical?: string) {
  const reported = new Set<number>();
  const onViewableItemsChanged = ({
    viewableItems,
  }: {
    viewableItems: ViewToken<MarketingCardRecord>[];
  }) => {
    for (const { item } of viewableItems) {
      if (reported.has(item.bannerId)) continue;
      reported.add(item.bannerId);
      logHomeCard('Impression', item, vertical);
    }
  };
  return [{ viewabilityConfig: { itemVisiblePercentThreshold: 50 }, onViewableItemsChanged }];
}

function Strip({ cards, vertical }: StripProps) {
  const { spacing } = useTheme();
  const { elapsed, hasEntered, countPicture } = useCardsEntrance(cards.length);
  const [viewability] = useState(() => makeViewability(vertical));
  return (
    <FlatList
      horizontal
      testID={testIDs.STRIP}
      data={cards}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <EnteringCard index={index} elapsed={elapsed} hasEntered={hasEntered}>
          <HomeCardContainer
            cardData={item}
            testID={testIDs.CARD_ITEM}
            vertical={vertical}
            onImageLoad={() => countPicture(index)}
          />
        </EnteringCard>
      )}
      ItemSeparatorComponent={() => <View style={{ width: spacing.s3 }} />}
      scrollEnabled={hasEntered}
      showsHorizontalScrollIndicator={false}
      viewabilityConfigCallbackPairs={viewability}
      contentContainerStyle={{ paddingHorizontal: spacing.s4 }}
    />
  );
}

interface EnteringCardProps {
  index: number;
  elapsed: SharedValue<number>;
  hasEntered: boolean;
  children: ReactNode;
}

function EnteringCard({ index, elapsed, hasEntered, children }: EnteringCardProps) {
  const { width } = useFrame();
  const style = useAnimatedStyle(() => {
    const progress = hasEntered ? 1 : getCardProgress(elapsed.get(), index);
    return { opacity: progress, transform: [{ translateX: 2 * (1 - progress) * width }] };
  });
  return <Animated.View style={style}>{children}</Animated.View>;
}
