import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { type ExchangeEnum, OptionStatusEnum, type OptionTypeEnum } from '@/constants/trade';
import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { getCurrencySymbol, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { useLiveHoldingData } from '@/store/prices/useLivePortfolioData';
import { getShortContractName } from '@/trade/orders/options/contractNames';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** These can still be traded. */
const open: readonly string[] = [OptionStatusEnum.ACTIVE, OptionStatusEnum.READY_FOR_EXERCISE];

interface HoldingOptionCardProps {
  ticker: string;
  country: ExchangeEnum;
  currency: string;
  underlyingTicker: string;
  type: OptionTypeEnum;
  strikePrice: number;
  expiryDate: string;
  status: OptionStatusEnum;
  /** Contracts */
  units: number;
  unitsTillYesterday: number;
  /** Units of the underlying in a contract */
  multiplier: number;
  cost: number;
  currentPrice: number;
  lastClosingPrice: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An option position. A bar marks those that can still be traded. */
export const HoldingOptionCard = memo(function HoldingOptionCard(option: HoldingOptionCardProps) {
  const { ticker, country, currency, underlyingTicker, type, strikePrice } = option;
  const { status, units, multiplier } = option;
  const styles = useStyles();
  const statuses: Partial<Record<string, string>> = useActTranslations().option_status_labels;
  const live = useLiveHoldingData(
    ticker,
    country,
    option.currentPrice,
    option.lastClosingPrice,
    units * multiplier,
    option.unitsTillYesterday * multiplier,
    option.cost,
  );
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      style={[styles.card, option.style]}
      onPress={option.onPress}
    >
      <View style={[styles.bar, open.includes(status) && styles.openBar]} />
      <View style={styles.content}>
        <View style={styles.line}>
          <View style={styles.name}>
            <ZUITextView variant="Sub3-Semi">{underlyingTicker}</ZUITextView>
            <ZUITextView
              variant="Caption1-Reg"
              color={status === OptionStatusEnum.READY_FOR_EXERCISE ? 'GR02' : 'B03'}
            >
              {statuses[status]}
            </ZUITextView>
          </View>
          {/* Of what isn't held any more, nothing is unrealised. */}
          {units !== 0 && (
            <HoldingChangeText
              change={live.overallHoldingChange}
              changePercent={live.overallHoldingChangePercent}
              currencySymbol={getCurrencySymbol(currency)}
              containerStyle={styles.change}
            />
          )}
        </View>
        <View style={styles.line}>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {getShortContractName({ type, strikePrice, expirationDate: option.expiryDate })}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.price}>
            {`${renderPriceValue(live.liveCurrentPrice, currency, country)}  |  ${renderQuantity(units)}`}
          </ZUITextView>
        </View>
      </View>
    </AnimatedRipple>
  );
});

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  card: { flexDirection: 'row', gap: spacing.s3, minHeight: 64, paddingVertical: spacing.s3 },
  bar: { width: 4, borderRadius: 2, backgroundColor: colors.B05 },
  openBar: { backgroundColor: colors.GR02 },
  content: { flex: 1, justifyContent: 'center', gap: spacing.s1 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  name: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s2 },
  // Long figures take a line of their own, at its end.
  change: { marginLeft: 'auto', paddingHorizontal: 0 },
  price: { marginLeft: 'auto', textAlign: 'right', ...fonts.figures },
}));
