import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCarStatus } from '@/store/user/onboardingSelectors';
import { DIY_BUNDLES_ADD_STOCKS_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { STOCK_COUNTS } from '@/trade/baskets-stories/bundles/bundleRules';
import { showBundleError } from '@/trade/baskets-stories/bundles/showBundleError';
import { MAX_BUNDLE_STOCK_COUNT } from '@/trade/baskets-stories/store/bundleLimits';
import { getSelectedStocks } from '@/trade/baskets-stories/store/bundlesSelectors';
import {
  addStock,
  type BundleStock,
  removeStock,
} from '@/trade/baskets-stories/store/bundlesSlice';
import { isStockUnavailableForBundle } from '@/trade/baskets-stories/store/bundleStats';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { StockSearchCard } from './StockSearchCard';

interface StockSearchCardWrapperProps {
  stock: BundleStock;
  onPress?: (stockId: string) => void;
}

/** A stock that goes into the cart and out again. */
export function StockSearchCardWrapper({ stock, onPress }: StockSearchCardWrapperProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useActTranslations().bundle_search_screen;
  const stockId = getStockId(stock);
  const isSelected = useAppSelector((state) =>
    getSelectedStocks(state).some((one) => getStockId(one) === stockId),
  );
  const isCartFull = useAppSelector(
    (state) => getSelectedStocks(state).length >= MAX_BUNDLE_STOCK_COUNT,
  );
  const isCarPassed = useAppSelector(selectCarStatus);
  const isUnavailable = isStockUnavailableForBundle(stock, { isCarPassed });

  const toggle = () => {
    onPress?.(stockId);
    if (isSelected) dispatch(removeStock(stockId));
    else if (isCartFull) {
      logAnalytics(DIY_BUNDLES_ADD_STOCKS_EVENTS.warningMessageClick());
      showBundleError(interpolate(texts.max_stocks_error_text, STOCK_COUNTS), 'search');
    } else dispatch(addStock(stock));
  };

  return (
    <View>
      <StockSearchCard
        ticker={stock.ticker}
        exchange={stock.exchange}
        name={stock.name}
        selected={isSelected}
        disabled={isUnavailable}
        onPress={toggle}
      />
      {isUnavailable && (
        <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant" style={styles.reason}>
          {stock.fractionable ? texts.needs_review_text : texts.no_fractions_text}
        </TextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** In line with the stock's name */
  reason: {
    marginTop: -spacing.s2,
    marginBottom: spacing.s2,
    marginLeft: 60,
    marginRight: spacing.s4,
  },
}));
