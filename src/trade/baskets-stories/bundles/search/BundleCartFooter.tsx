import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId, toTicker } from '@/constants/security';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isAllowedCount, STOCK_COUNTS } from '@/trade/baskets-stories/bundles/bundleRules';
import { CompositionOverview } from '@/trade/baskets-stories/bundles/CompositionOverview';
import { getSelectedStocks } from '@/trade/baskets-stories/store/bundlesSelectors';
import { removeStock } from '@/trade/baskets-stories/store/bundlesSlice';
import { takeCartIntoBundle } from '@/trade/baskets-stories/store/compositionThunks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BundleLimitModal } from './BundleLimitModal';
import { SelectedStocksSheet } from './SelectedStocksSheet';

/** What has been picked so far, and the way on to the percentages. */
export function BundleCartFooter() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations().bundle_search_screen;
  const cart = useAppSelector(getSelectedStocks);
  const [sheet, setSheet] = useState<'cart' | 'limit'>();
  const close = () => setSheet(undefined);
  const line = interpolate(cart.length > 0 ? texts.cart_text : texts.min_max_text, {
    ...STOCK_COUNTS,
    count: cart.length,
  });

  const goOn = () => {
    if (!isAllowedCount(cart.length)) return setSheet('limit');
    close();
    dispatch(takeCartIntoBundle());
    navigation.navigate(ActRoutes.BUNDLE_ASSET_ALLOCATION);
  };

  return (
    <ActionBar>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        disabled={cart.length === 0}
        style={styles.cart}
        onPress={() => setSheet('cart')}
      >
        <View aria-hidden>
          <CompositionOverview
            displayLogoTickers={cart.map((stock) => toTicker(getStockId(stock)))}
            placeholderLogosCount={STOCK_COUNTS.min}
          />
        </View>
        <View style={styles.line}>
          <Announced onlyChanges>
            <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
              {line}
            </TextView>
          </Announced>
          {cart.length > 0 && <ZUIIcon source={CaretUp} size={10} color="primaryPrimary" />}
        </View>
      </AnimatedRipple>
      <ZelButton type="primary" size="large" onPress={goOn}>
        {texts.continue_cta}
      </ZelButton>
      <SelectedStocksSheet
        isVisible={sheet === 'cart'}
        selectedStocks={cart}
        onRemoveStock={(stockId) => dispatch(removeStock(stockId))}
        onContinue={goOn}
        onDismiss={close}
      />
      <BundleLimitModal isVisible={sheet === 'limit'} onSubmit={close} onDismiss={close} />
    </ActionBar>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  cart: { flex: 1, justifyContent: 'center', gap: spacing.s1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
