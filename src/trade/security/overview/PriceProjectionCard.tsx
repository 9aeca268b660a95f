/*
 * Shows the analysts' target price and a badge with its distance from the current price. The card
 * draws the target from its props alone and passes the prices on to an inner component, which
 * follows the live price in the store. That split keeps price ticks away from the card: only the
 * badge has to render again.
 */
import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { get2PlaceDecimalNumberAsString, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { selectTickerPrice } from '@/store/prices/selectors';
import { calculateTickerChangeData } from '@/store/prices/tickerChange';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({ PRICE_PROJECTION_CARD: 'PRICE_PROJECTION_CARD' });

/**
 * What the badge needs. The card collects these fields as `prices` and hands them on together,
 * using just the target itself.
 */
interface Prices {
  ticker: string;
  country: string;
  /** Until a live one is known. */
  currentPrice: number;
  targetPrice: number;
}

interface PriceProjectionCardProps extends Prices {
  currency: string;
  /**
   * Puts the badge below the target price or beside it.
   */
  layout?: 'vertical' | 'horizontal';
  testID?: string;
}

/** The price that analysts expect, and how far it is from the live one. */
export function PriceProjectionCard({
  currency,
  layout = 'vertical',
  testID = testIDs.PRICE_PROJECTION_CARD,
  ...prices
}: PriceProjectionCardProps) {
  const styles = useStyles();
  const { target_price_text } = useActTranslations().stock_details_screen.price_projection_card;
  return (
    <View testID={testID} style={styles.card}>
      <ZUITextView variant="Label4-Wide" color="B03" upperCase>
        {target_price_text}
      </ZUITextView>
      <View style={layout === 'vertical' ? styles.column : styles.row}>
        <ZUITextView variant="Sub2-Semi" numberOfLines={1} adjustsFontSizeToFit>
          {getCurrencySymbol(currency) + get2PlaceDecimalNumberAsString(prices.targetPrice)}
        </ZUITextView>
        <DistanceToTarget {...prices} />
      </View>
    </View>
  );
}

/**
 * Ticker and country together select the live price, as the same ticker can exist in more than one
 * country.
 */
function DistanceToTarget({ ticker, country, currentPrice, targetPrice }: Prices) {
  // `??` falls back only when no live price is known. A live price of 0 is kept and ends at the
  // check below.
  const livePrice =
    useFocusedSelector((state) => selectTickerPrice(state, ticker, country)) ?? currentPrice;
  // A distance in percent needs a price other than zero to be measured from, so without one the
  // target stands alone. The target is passed first and the live price second; swapped, the
  // distance would be that of the live price from the target.
  if (!livePrice) return null;
  const { change, changePercent } = calculateTickerChangeData(targetPrice, livePrice);
  return (
    <HoldingChangeText
      change={change}
      changePercent={changePercent}
      showOnlyPercent
      hasBackground
    />
  );
}

/**
 * `flex-start` keeps the badge as wide as its text in the column, where it would otherwise stretch
 * across the card.
 */
const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s1 },
  column: { alignItems: 'flex-start', gap: spacing.s1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
