import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { PastReturn } from './PastReturn';
import { stockSearchCardTestIDs } from './testIds';

export interface StockNames {
  exchange: string;
  ticker: string;
  name: string;
}

interface StockInfoProps extends StockNames {
  /** Percent */
  returns?: number;
  style?: StyleProp<ViewStyle>;
}

/** The start of a stock's row: it takes the room that the row's controls leave. */
export function StockInfo({ exchange, ticker, name, returns, style }: StockInfoProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <View style={[styles.info, style]}>
      <TickerLogoView ticker={ticker} country={exchange} size={32} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <TextView
            variant="Body-Bolder-Md"
            numberOfLines={1}
            testID={stockSearchCardTestIDs.TICKER}
          >
            {ticker}
          </TextView>
          {returns !== undefined && <PastReturn value={returns} size="small" />}
        </View>
        <TextView
          variant="Body-Regular-Sm"
          color="materialOnSurfaceVariant"
          numberOfLines={isTextLarge ? 3 : 1}
          testID={stockSearchCardTestIDs.NAME}
        >
          {name}
        </TextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  info: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s2 },
}));
