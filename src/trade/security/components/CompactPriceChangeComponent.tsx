/*
 * Draws a price, then its change in brackets with an arrow; colour and arrow both follow
 * `changeType`. The exported function calls no hooks and only returns an element of `CompactText`,
 * so it can be called as a plain function while the hooks run in a component of their own.
 */
import { View } from 'react-native';

import type { StockChange } from '@/store/prices/StockLiveData';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ChangeArrow, ic_arrow_down_line, ic_arrow_up_line } from './tradeArrows';

const arrows = { positive: ic_arrow_up_line, negative: ic_arrow_down_line };

/** A price and its change on one line of small text; a `render` for `StockLiveData`. */
export const CompactPriceChangeComponent = (stock: StockChange) => <CompactText {...stock} />;

function CompactText({ currentPrice, changePercent, changeType = 'neutral' }: StockChange) {
  const { colors, fonts } = useTheme();
  const styles = useStyles();
  // Looked up during the render because the colours belong to the current theme. A change type
  // that is left out counts as neutral.
  const color = { neutral: colors.B04, positive: colors.GR02, negative: colors.R02 }[changeType];
  // A `changePercent` of '0.74' is drawn as '(0.74%) ' before the arrow; null leaves the price
  // alone.
  return (
    <View style={[styles.row, styles.spaced]}>
      <AppText variant="caption1" color={colors.B01} style={fonts.figures}>
        {currentPrice}
      </AppText>
      {changePercent !== null && (
        <View style={styles.row}>
          <AppText variant="caption1" color={color} style={fonts.figures}>
            {`(${changePercent}%) `}
          </AppText>
          <ChangeArrow changeType={changeType} icons={arrows} color={color} />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  spaced: { gap: spacing.s1 },
}));
