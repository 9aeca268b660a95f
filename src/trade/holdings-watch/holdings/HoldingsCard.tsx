/*
 * Draws one holding as a pressable row: logo, ticker and market on the left, live value on the
 * right, and below them the price and the quantity. The stored holding only supplies the inputs;
 * useLiveHoldingData turns them into the figures drawn, so value, price and changes come from one
 * result. PriceComponent draws the price with the day's change, HoldingChangeText the overall
 * change. showChangeData switches both changes off together.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import {
  formatCurrencyWithNegative,
  formatNumberWithCommas,
  getCurrencySymbol,
  renderQuantity,
  renderTickerPrice,
} from '@/localisation/amounts';
import { useLiveHoldingData } from '@/store/prices/useLivePortfolioData';
import type { Holding } from '@/store/trade-account/slice';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Announcement } from './Announcement';
import { PriceComponent } from './PriceComponent';
import { testIds } from './testIds';

/**
 * Passed on so that whoever imports the card can take its test ids from the same module.
 */
export { testIds };

/**
 * The fields of the holding arrive as props beside the card's own, so a caller can spread a
 * Holding into the card, as HoldingsScreen does. The card takes its own props off first, and what
 * remains is the holding again.
 */
interface HoldingsCardProps extends Holding {
  /** Without it the card only shows. */
  onPress?: () => void;
  /** Off: quantity and value only. */
  showChangeData?: boolean;
  /**
   * Comes after the card's own style, so it wins where both set the same key. It goes to the
   * pressable row, not to the outer View that also holds the announcement.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What the customer holds of a security, at its live price. */
export function HoldingsCard({
  onPress,
  showChangeData = true,
  style,
  testID,
  ...holding
}: HoldingsCardProps) {
  const { ticker, country, currency, units, caAnnouncement } = holding;
  const styles = useStyles();
  // With large text the end alignment and the bar are dropped, so figures that wrap to a line of
  // their own start at the left, under the text before them.
  const isLarge = useLargeText();
  const symbol = getCurrencySymbol(currency);
  // Called whatever showChangeData says: a hook has to run on each render, and the value and the
  // price need its result anyway. Only the drawing of the changes is conditional.
  const live = useLiveHoldingData(
    ticker,
    country,
    holding.currentPrice,
    holding.lastClosingPrice,
    units,
    holding.unitsTillYesterday,
    holding.cost,
  );
  // The announcement is a sibling of the pressable row, so a touch on it doesn't run the card's
  // onPress. Spreading a false showChangeData adds no props, which leaves change undefined, and
  // PriceComponent then draws the price alone.
  return (
    <View testID={testID}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        testID={testIds.CONTAINER}
        style={[styles.card, style]}
        onPress={onPress}
      >
        <TickerLogoView ticker={ticker} country={country} size={36} containerStyle={styles.logo} />
        <View style={styles.content}>
          <View style={styles.line}>
            <View style={styles.group}>
              <ZUITextView variant="Sub3-Semi" testID={testIds.TICKER_TEXT}>
                {ticker}
              </ZUITextView>
              <ZUITextView variant="Caption2-Reg" color="B04">
                {country}
              </ZUITextView>
            </View>
            <ZUITextView
              variant="Sub3-Semi"
              testID={testIds.LIVE_VALUE}
              style={[styles.figures, !isLarge && styles.end]}
            >
              {formatCurrencyWithNegative(symbol, live.liveCurrentValue)}
            </ZUITextView>
          </View>
          <View style={styles.line}>
            <PriceComponent
              currentPrice={formatNumberWithCommas(
                renderTickerPrice(live.liveCurrentPrice, country),
              )}
              {...(showChangeData && {
                change: live.tickerChange,
                changePercent: live.tickerChangePercent,
              })}
            />
            <View style={[styles.group, styles.wraps, !isLarge && styles.end]}>
              {showChangeData && (
                <>
                  <HoldingChangeText
                    change={live.overallHoldingChange}
                    changePercent={live.overallHoldingChangePercent}
                    currencySymbol={symbol}
                    testID={testIds.OVERALL_CHANGE}
                  />
                  {!isLarge && <View style={styles.bar} />}
                </>
              )}
              <ZUITextView
                variant="Caption1-Reg"
                color="B03"
                testID={testIds.QTY}
                style={styles.figures}
              >
                {renderQuantity(units)}
              </ZUITextView>
            </View>
          </View>
        </View>
      </AnimatedRipple>
      {caAnnouncement && <Announcement {...caAnnouncement} />}
    </View>
  );
}

/**
 * While both halves of a line fit, space-between puts them at its two ends. Once the second wraps
 * it is alone on its row, where space-between would put it at the start; the auto margin of end
 * pushes it to the right instead.
 */
const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 64,
    paddingVertical: spacing.s3,
  },
  logo: { borderRadius: radius.max },
  content: { flex: 1, gap: 2 },
  /** Long figures take a line of their own, at its end unless text is large. */
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.s2,
  },
  group: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  end: { marginLeft: 'auto', justifyContent: 'flex-end' },
  wraps: { flexWrap: 'wrap' },
  figures: fonts.figures,
  bar: { width: 1, height: 12, marginRight: spacing.s1, backgroundColor: colors.B05 },
}));
