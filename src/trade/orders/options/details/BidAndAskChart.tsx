import { View } from 'react-native';

import { renderPriceValue } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { OPTION_CURRENCY } from '@/trade/orders/options/useLivePrices';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { sum } from '@/utils/decimal';

import { ValuePill } from './ValuePill';

interface BidAndAskChartProps {
  bidPrice?: number;
  askPrice?: number;
  currency?: string;
}

/** What buyers offer, what sellers ask, and the gap between them. */
export function BidAndAskChart({
  bidPrice,
  askPrice,
  currency = OPTION_CURRENCY,
}: BidAndAskChartProps) {
  const styles = useStyles();
  const texts = useActTranslations().option_details_modal;
  const isTextLarge = useLargeText();
  const write = (price: number | undefined) => (price ? renderPriceValue(price, currency) : '-');
  const spread = (
    <View style={[styles.gap, isTextLarge && styles.line]}>
      {bidPrice && askPrice ? (
        <ZUITextView variant="Caption2-Reg" color="B03">
          {interpolate(texts.spread_text, {
            value: renderPriceValue(sum([askPrice, -bidPrice]), currency),
          })}
        </ZUITextView>
      ) : null}
      <View style={styles.span} />
    </View>
  );
  return (
    <View style={styles.row}>
      <ValuePill title={texts.bid_text} value={write(bidPrice)} />
      {!isTextLarge && spread}
      <ValuePill title={texts.ask_text} value={write(askPrice)} />
      {isTextLarge && spread}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 52,
  },
  gap: { flex: 1, alignItems: 'center', gap: spacing.s1 },
  /** One of its own. */
  line: { flexBasis: '100%' },
  span: {
    alignSelf: 'stretch',
    height: 8,
    borderLeftWidth: 2,
    borderRightWidth: 2,
    borderColor: colors.B02,
    backgroundColor: colors.B06,
  },
}));
