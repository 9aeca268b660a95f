/*
 * Draws baskets as cards, followed by an optional button to build a bundle and a disclaimer, or a
 * drawing with two texts when there are none. A press on a card first calls the caller's handler
 * and then opens the basket's page by its identifier. The list neither loads nor filters, so it
 * shows what the caller passes, in that order.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { BasketDisclaimer } from '@/trade/baskets-stories/baskets/BasketDisclaimer';
import { BundlesDrawing } from '@/trade/baskets-stories/bundles/bundleDrawings';
import { useCustomBundlesEnabled } from '@/trade/baskets-stories/bundles/useCustomBundlesEnabled';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BuildBundleButton } from './BuildBundleButton';
import { BundleCard } from './BundleCard';

const testIds = addPackage({
  BASKET_CARD: 'basket_list_basket_card',
  EMPTY_VIEW: 'basket_list_empty_view',
  EMPTY_VIEW_TITLE: 'basket_list_empty_view_title',
  EMPTY_VIEW_SUBTITLE: 'basket_list_empty_view_subtitle',
});

interface BasketListProps {
  baskets: readonly SmartBasket[];
  /** Before the basket's page opens. */
  onPress?: (basket: SmartBasket) => void;
  /**
   * Not enough by itself: the button also needs custom bundles to be enabled.
   */
  showBuildBundleCta?: boolean;
}

/** Baskets one under the other. It scrolls with the page that it stands on. */
export function BasketList({ baskets, onPress, showBuildBundleCta = false }: BasketListProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { disclaimer, smart_baskets_list: texts } = useActTranslations().smart_order_screen;
  // Read ahead of the early return below, because a hook must run on each render, whether the list
  // is empty or not.
  const canBuild = useCustomBundlesEnabled();

  // An empty list ends here, so it shows neither the disclaimer nor the build button, even when
  // the caller asked for that button.
  if (baskets.length === 0)
    return (
      <View testID={testIds.EMPTY_VIEW} style={styles.empty}>
        <BundlesDrawing width={240} />
        <ZUITextView
          role="heading"
          variant="Sub2-Semi"
          testID={testIds.EMPTY_VIEW_TITLE}
          style={styles.emptyTitle}
        >
          {texts.empty_title}
        </ZUITextView>
        <ZUITextView
          variant="Caption1-Reg"
          color="B03"
          testID={testIds.EMPTY_VIEW_SUBTITLE}
          style={styles.emptyText}
        >
          {texts.empty_subtitle}
        </ZUITextView>
      </View>
    );

  // The handler runs before the navigation, while the list is still the page in front. Its result
  // isn't awaited, so it can't hold the navigation back.
  const open = (basket: SmartBasket) => {
    onPress?.(basket);
    // Only the identifier goes along, as the details page loads the rest itself.
    navigation.navigate(ActRoutes.SMART_BASKET_DETAILS, {
      basketIdentifier: basket.basketIdentifier,
    });
  };

  // A plain map without a scroll view of its own, so each card is rendered at once and a long list
  // costs accordingly. The identifiers are the keys and must be unique within the list.
  return (
    <>
      {baskets.map((basket) => (
        <BundleCard
          key={basket.basketIdentifier}
          basket={basket}
          testID={testIds.BASKET_CARD}
          onPress={() => open(basket)}
        />
      ))}
      {canBuild && showBuildBundleCta && <BuildBundleButton style={styles.build} />}
      <BasketDisclaimer
        disclaimerText={disclaimer.disclaimer_text}
        divYieldText={disclaimer.div_yield_text}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  build: { marginTop: spacing.s4, marginHorizontal: spacing.s4 },
  empty: { alignItems: 'center', padding: spacing.s6 },
  emptyTitle: { marginTop: spacing.s9, textAlign: 'center' },
  emptyText: { marginTop: spacing.s2, textAlign: 'center' },
}));
