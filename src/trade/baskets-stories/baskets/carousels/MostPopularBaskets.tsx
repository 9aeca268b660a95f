/*
 * Shows the popular baskets as a titled carousel of PopularBasketCard, or nothing at all while
 * there are none.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';

import { BasketCarousel } from './BasketCarousel';
import { PopularBasketCard } from './BasketTile';
import { CarouselSection } from './CarouselSection';
import { useGetPopularBaskets } from './useGetPopularBaskets';

/**
 * The key here is SEE_ALL_CTA while CarouselSection expects VIEW_ALL_CTA, so the IDs are mapped
 * one by one below.
 */
const testIDs = addPackage({
  CONTAINER: 'most_popular_baskets',
  SEE_ALL_CTA: 'most_popular_baskets_see_all_cta',
  BASKET_CARD: 'most_popular_baskets_basket_card',
});

/** The popular baskets, among a market's sections in Discover. */
export const MostPopularBaskets = memo(function MostPopularBaskets({
  style,
}: {
  /**
   * memo compares this by reference, so a style object built anew on each render of the parent
   * makes the section render again too.
   */
  style?: StyleProp<ViewStyle>;
}) {
  const texts = useActTranslations().home_screen;
  const baskets = useGetPopularBaskets();
  // Covers both a list that hasn't arrived and one without popular baskets, so no heading stands
  // over an empty row.
  if (!baskets?.length) return null;
  return (
    <CarouselSection
      title={texts.popular_baskets_title}
      description={texts.popular_baskets_text}
      testIDs={{ CONTAINER: testIDs.CONTAINER, VIEW_ALL_CTA: testIDs.SEE_ALL_CTA }}
      style={style}
    >
      <BasketCarousel baskets={baskets} Card={PopularBasketCard} cardTestID={testIDs.BASKET_CARD} />
    </CarouselSection>
  );
});
