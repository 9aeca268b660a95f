/*
 * Draws an index's name beside its change in percent. `StockLiveData` gets the first price and the
 * last close, and `renderChange` draws the change it is handed; the price itself isn't shown. The
 * background comes from the theme, whereas text and arrow take their colour from a fixed table by
 * change type.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { AppText } from '@/ui/text/AppText';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';
import { fonts } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import type { StockCardProps } from './StockCard';

/**
 * Holds colour names as well as a plain hex value; both go through `getColor`.
 */
const changeColors = { neutral: 'N.13', positive: 'G.4', negative: '#FF999B' };

interface MarketIndexCardProps extends Pick<
  StockCardProps,
  'ticker' | 'country' | 'currentPrice' | 'lastClosingPrice'
> {
  displayName: string;
  style?: StyleProp<ViewStyle>;
}

/** An index by name, and how it moves today. Its colours are made for navy. */
export function MarketIndexCard({
  displayName,
  ticker,
  country,
  currentPrice,
  lastClosingPrice,
  style,
}: MarketIndexCardProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: colors.header }, style]}>
      <AppText variant="subtitle2" color={colors.etcWhiteFixed}>
        {displayName}
      </AppText>
      <StockLiveData
        ticker={ticker}
        country={country}
        currency=""
        initialPrice={currentPrice}
        lastClosingPrice={lastClosingPrice}
        render={renderChange}
      />
    </View>
  );
}

/**
 * Uses no hooks and lies outside the component, so it can be called as a plain function and stays
 * the same one between renders. Without a percent it draws nothing and the card shows just the
 * name.
 */
function renderChange({ changePercent, changeSign, changeType = 'neutral' }: StockChange) {
  if (changePercent === null) return null;
  const color = getColor(changeColors[changeType]);
  // The arrow is drawn pointing down, so a rise turns it by 180 degrees. Its box keeps a width of
  // 10 even when a neutral change has no arrow. A sign of '+' and a percent of '0.75' give
  // '+0.75%'.
  return (
    <View style={styles.change}>
      <View style={[styles.arrow, changeType === 'positive' && styles.turned]}>
        {changeType !== 'neutral' && <Arrow color={color} />}
      </View>
      <AppText variant="caption2" color={color} style={fonts.figures}>
        {`${changeSign}${changePercent}%`}
      </AppText>
    </View>
  );
}

/**
 * `color` is taken out of the other props because it fills the path; the rest go to the SVG and
 * may override its size.
 */
function Arrow({ color = '#1430DC', ...rest }: IconProps) {
  return (
    <SVGExt width={10} height={5} viewBox="0 0 10 5" {...rest}>
      <Path d="M1 0h8q1 0 .3.7L5.6 4.7q-.6.6-1.2 0L.7.7Q0 0 1 0z" fill={color} />
    </SVGExt>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    minWidth: 160,
    padding: spacing.xs,
    borderRadius: radius.m,
  },
  change: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxxs },
  arrow: { width: 10 },
  turned: { transform: [{ rotate: '180deg' }] },
});
