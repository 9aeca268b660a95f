import { View } from 'react-native';

import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import type { StockDetailsOverview } from '@/trade/security/store/stockDataTransformer';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIDs } from './testIDs';

export function StockIdentity({
  name,
  ticker,
  country,
}: Pick<StockDetailsOverview, 'name' | 'ticker' | 'country'>) {
  const styles = useStyles();
  return (
    <View testID={testIDs.TITLE_CONTAINER} style={styles.row}>
      <TickerLogoView ticker={ticker} country={country} size={44} containerStyle={styles.logo} />
      <View style={styles.texts}>
        <ZUITextView role="heading" variant="Sub2-Semi" testID={testIDs.STOCK_NAME}>
          {name}
        </ZUITextView>
        <View testID={testIDs.TICKER_COUNTRY} style={styles.ticker}>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {ticker}
          </ZUITextView>
          <ZelBadge text={country} />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s1,
  },
  logo: { borderRadius: radius.max },
  texts: { flex: 1 },
  ticker: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
