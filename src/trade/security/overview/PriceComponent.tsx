/*
 * Draws a price with its currency symbol and, beside it, the day's change in the variant for dark
 * backgrounds. It is handed one state of the live data and keeps none of its own, so each new
 * price simply renders it again with new props.
 */
import { View } from 'react-native';

import { getCurrencySymbol } from '@/localisation/amounts';
import type { StockChange } from '@/store/prices/StockLiveData';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { stockNavBarTestIDs } from './testIds';

/** The price and its change of the day in the dark bar. */
export function PriceComponent({ currentPrice, changePercent, changeType, currency }: StockChange) {
  // The price is joined to the symbol as it comes, with no rounding or grouping here. Both texts
  // cap their font scaling because the row they stand in has a fixed height and would not grow
  // with them.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZUITextView
        variant="Caption1-Semi"
        color="etcWhiteFixed"
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
        testID={stockNavBarTestIDs.CURRENT_PRICE}
        style={styles.price}
      >
        {getCurrencySymbol(currency) + currentPrice}
      </ZUITextView>
      <StockPriceChangeComponent
        background="dark"
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
        changePercent={changePercent}
        changeType={changeType}
        testID={stockNavBarTestIDs.STOCK_PRICE_CHANGE}
      />
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  price: fonts.figures,
}));
