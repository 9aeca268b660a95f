import { View } from 'react-native';

import { renderPercentage, renderPriceValue } from '@/localisation/amounts';
import type { BasketConstituent } from '@/trade/orders/entry/routeParams';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BasketDetailsStockCardTestIds as testIds } from './testIds';

interface BasketDetailsStockCardProps extends BasketConstituent {
  /** One line: logo, ticker and weight. */
  minified?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** One security of a basket, with its price and its weight. */
export function BasketDetailsStockCard({
  ticker,
  exchange,
  name,
  currency,
  currentPrice,
  percentage,
  minified = false,
  onPress,
  testID = testIds.CONTAINER,
}: BasketDetailsStockCardProps) {
  const styles = useStyles();
  const split = useSplit();
  const style = [styles.card, minified && styles.minified];
  const price = minified ? '' : renderPriceValue(currentPrice, currency, exchange);
  const content = (
    <>
      <TickerLogoView
        ticker={ticker}
        country={exchange}
        size={minified ? 24 : 32}
        testID={testIds.TICKER_IMAGE}
      />
      <View style={split.row}>
        <View style={split.start}>
          <View style={styles.symbol}>
            <ZUITextView variant="Sub3-Semi" testID={testIds.TICKER}>
              {ticker}
            </ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.EXCHANGE}>
              {exchange}
            </ZUITextView>
          </View>
          {!minified && Boolean(name) && (
            <ZUITextView variant="Caption1-Reg" color="B03" numberOfLines={1} testID={testIds.NAME}>
              {name}
            </ZUITextView>
          )}
        </View>
        <View>
          {price !== '' && (
            <ZUITextView variant="Sub3-Semi" testID={testIds.PRICE} style={styles.figure}>
              {price}
            </ZUITextView>
          )}
          <ZUITextView
            variant={price ? 'Caption1-Reg' : 'Sub3-Semi'}
            color={price ? 'B03' : 'B01'}
            testID={testIds.COMPOSITION}
            style={styles.figure}
          >
            {renderPercentage(percentage)}
          </ZUITextView>
        </View>
      </View>
    </>
  );
  return onPress ? (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={testID}
      style={style}
      onPress={onPress}
    >
      {content}
    </AnimatedRipple>
  ) : (
    <View accessible testID={testID} style={style}>
      {content}
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
  },
  minified: { paddingVertical: spacing.s1 },
  symbol: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s1 },
  figure: { textAlign: 'right', ...fonts.figures },
}));
