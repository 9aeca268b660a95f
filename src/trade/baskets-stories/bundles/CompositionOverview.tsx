import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import type { Ticker } from '@/trade/security/store/records';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const LOGO = 20;
/** A logo with its rim */
const TILE = 24;
const OVERLAP = 9;

interface CompositionOverviewProps {
  displayLogoTickers: readonly Ticker[];
  showPlusCount?: boolean;
  /** Empty tiles fill the row up to this many. */
  placeholderLogosCount?: number;
  maxDisplayLogos?: number;
}

/** The first logos of a basket, one over the other, and how many more there are. */
export function CompositionOverview({
  displayLogoTickers,
  showPlusCount = true,
  placeholderLogosCount = 0,
  maxDisplayLogos = 3,
}: CompositionOverviewProps) {
  const styles = useStyles();
  const shown = displayLogoTickers.slice(0, maxDisplayLogos);
  const rest = displayLogoTickers.length - shown.length;
  const tiles = Array.from(
    { length: Math.max(shown.length, placeholderLogosCount) },
    (_, i) => shown[i],
  );
  return (
    <View aria-hidden style={styles.row}>
      {tiles.map((ticker, i) => (
        <View
          key={ticker ? getStockId(ticker) : i}
          style={[styles.tile, i > 0 && styles.overlapping]}
        >
          {ticker && (
            <TickerLogoView
              ticker={ticker.symbol}
              country={ticker.country}
              size={LOGO}
              containerStyle={styles.logo}
            />
          )}
        </View>
      ))}
      {showPlusCount && rest > 0 && (
        <TextView variant="Label-Regular-Md" color="materialOnSurfaceVariant" style={styles.count}>
          {`+${rest}`}
        </TextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  overlapping: { marginLeft: -OVERLAP },
  logo: { borderRadius: radius.s },
  count: { marginLeft: spacing.s1 },
}));
