/*
 * Shows the popular baskets in a titled section of their own, with BasketCarouselItem as the card.
 * A "new" badge joins the title when the customer may build bundles and the basket list holds none
 * marked isDiy. Both the carousel and that check read the same list in the store.
 */
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { useCustomBundlesEnabled } from '@/trade/baskets-stories/bundles/useCustomBundlesEnabled';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { BasketCarousel } from './BasketCarousel';
import { BasketCarouselItem } from './BasketTile';
import { CarouselSection } from './CarouselSection';
import { useGetPopularBaskets } from './useGetPopularBaskets';

/**
 * Handed to CarouselSection whole, so CONTAINER, VIEW_ALL_CTA, TITLE and DESCRIPTION must keep the
 * names it looks up.
 */
const testIDs = addPackage({
  CONTAINER: 'promoted_bundles',
  VIEW_ALL_CTA: 'promoted_bundles_view_all_cta',
  BUNDLE_CARD: 'promoted_bundles_bundle_card',
  TITLE: 'promoted_bundles_title',
  NEW_TAG: 'promoted_bundles_new_tag',
  DESCRIPTION: 'promoted_bundles_description',
  CAROUSEL: 'promoted_bundles_carousel',
});

/** Bundles on the brokerage's home. They are "new" to whoever could build one and hasn't. */
export function PromotedBundles() {
  const { spacing } = useTheme();
  const texts = useActTranslations().home_screen;
  const baskets = useGetPopularBaskets();
  const canBuild = useCustomBundlesEnabled();
  // The selector returns a plain boolean, or undefined before the list arrives, so a changed list
  // causes no render through it unless the answer changes. Undefined would count as not built, but
  // it can't bring up the badge: the popular baskets are missing then too, and the section returns
  // null.
  const hasBuilt = useAppSelector((state) =>
    selectSmartBasketsData(state)?.some(({ isDiy }) => isDiy),
  );
  if (!baskets?.length) return null;
  return (
    <CarouselSection
      title={texts.promoted_bundles_title}
      tag={
        canBuild &&
        !hasBuilt && (
          <ZelBadge tone="secondary" text={texts.promoted_bundles_tag} testID={testIDs.NEW_TAG} />
        )
      }
      description={texts.promoted_bundles_text}
      testIDs={testIDs}
      style={{ marginBottom: spacing.s6 }}
    >
      <BasketCarousel
        baskets={baskets}
        Card={BasketCarouselItem}
        cardTestID={testIDs.BUNDLE_CARD}
        testID={testIDs.CAROUSEL}
      />
    </CarouselSection>
  );
}
