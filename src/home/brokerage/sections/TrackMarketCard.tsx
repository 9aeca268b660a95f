import { type StyleProp, type ViewStyle } from 'react-native';

import { EXCHANGE_CURRENCY } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Numeric } from '@/utils/decimal';

interface TrackMarketCardProps {
  displayName: string;
  ticker: string;
  country: ExchangeEnum;
  currentPrice: Numeric;
  lastClosingPrice: Numeric;
  variant?: 'vertical' | 'horizontal';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const Change = ({ changePercent, changeType }: StockChange) => (
  <StockPriceChangeComponent changePercent={changePercent} changeType={changeType} />
);

/** A market by its index: how far it moved today. */
export function TrackMarketCard({
  displayName,
  ticker,
  country,
  currentPrice,
  lastClosingPrice,
  variant = 'vertical',
  onPress,
  style,
  testID,
}: TrackMarketCardProps) {
  const styles = useStyles();
  return (
    <ZUITouchableRipple
      role="button"
      aria-label={undefined}
      variant="light"
      testID={testID}
      style={[styles.card, styles[variant], style]}
      onPress={onPress}
    >
      <ZUITextView variant="Label3-Wide" upperCase numberOfLines={1}>
        {displayName}
      </ZUITextView>
      <StockLiveData
        ticker={ticker}
        country={country}
        currency={EXCHANGE_CURRENCY[country]}
        initialPrice={currentPrice}
        lastClosingPrice={lastClosingPrice}
        render={Change}
      />
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { gap: spacing.s2, padding: spacing.s3, backgroundColor: colors.W02 },
  vertical: {
    alignItems: 'flex-start',
    minWidth: 96,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
  },
  horizontal: {
    minWidth: 152,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: radius.m,
  },
}));
