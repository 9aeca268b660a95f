/*
 * Draws the last card of a basket carousel, which leads to the stock search where a customer
 * starts a bundle. It renders nothing when custom bundles aren't enabled. It takes no props: the
 * cashback percentage comes from the store, and the size from the frame that the basket cards use
 * too. BasketCarousel can therefore place it without any check of its own.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { DiyBundleDrawing } from '@/trade/baskets-stories/bundles/bundleDrawings';
import { DIY_BUNDLE_HOMEPAGE_CARD_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { customBundleCarouselItemTestIDs as testIDs } from '@/trade/baskets-stories/bundles/testIds';
import { useCustomBundlesEnabled } from '@/trade/baskets-stories/bundles/useCustomBundlesEnabled';
import { hasCashback } from '@/trade/baskets-stories/store/cashback';
import { selectCashbackPercentage } from '@/trade/discover/store/discoverSelectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { useCardFrame } from './cardFrame';

/** Invites the customer to build a bundle, if they may. */
export function CustomBasketCarouselItem() {
  const styles = useStyles();
  // Sharing the frame gives this card the same width and minimum height as the basket tiles beside
  // it.
  const { card } = useCardFrame();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const texts = useActTranslations().custom_bundle_intro;
  const percentage = useAppSelector(selectCashbackPercentage);
  // The hook sits inside the condition but still runs on every render, as nothing returns before
  // it. It has to remain the last hook: one added below would be skipped whenever this returns
  // null, and React needs the same hooks in the same order each time.
  if (!useCustomBundlesEnabled()) return null;

  const build = () => {
    navigation.navigate(ActRoutes.BUNDLE_STOCK_SEARCH);
    logAnalytics(DIY_BUNDLE_HOMEPAGE_CARD_EVENTS.cardClick());
  };

  // The second text has a place for the percentage, so it is shown only when there is a cashback
  // to fill in. Without it the drawing, the title and the arrow close up around the centre.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testIDs.CUSTOM_BUNDLE_CAROUSEL_CARD}
      style={[card, styles.tile]}
      onPress={build}
    >
      <View style={styles.picture}>
        <DiyBundleDrawing width={120} />
      </View>
      <ZUITextView variant="Sub2-Semi" color="etcWhiteFixed" style={styles.centred}>
        {texts.build_your_own_bundle_text}
      </ZUITextView>
      {hasCashback(percentage) && (
        <ZUITextView variant="Caption1-Reg" color="etcWhiteFixed" style={styles.centred}>
          {interpolate(texts.select_your_preferred_stocks_text, { percentage })}
        </ZUITextView>
      )}
      <ArrowRight width={20} color={colors.etcWhiteFixed} />
    </AnimatedRipple>
  );
}

/**
 * Centring the items places each text box but not the lines within it, so texts that wrap need
 * textAlign as well.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    backgroundColor: colors.primaryOnFixedVariant,
  },
  picture: { marginBottom: spacing.s1 },
  centred: { textAlign: 'center' },
}));
