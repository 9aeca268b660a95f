/*
 * Lays out a pressable row for one security: logo, ticker with its exchange, the name below, and
 * at the end whatever the caller passes as children. The row itself knows nothing of amounts.
 * SecurityAmount describes the full data, and a wrapper such as DividendsRow takes currency and
 * value out of it, formats them and hands the result in as children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { ExchangeEnum } from '@/constants/trade';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface SecurityAmount {
  exchange: ExchangeEnum;
  ticker: string;
  name: string;
  currency: string;
  /**
   * A bare number in the unit of currency; it becomes text only where it is drawn.
   */
  value: number;
  onPress: () => void;
}

interface SecurityRowProps extends Omit<SecurityAmount, 'currency' | 'value'> {
  disabled?: boolean;
  /**
   * The test ids come from the caller, so that lists sharing this row can each keep their own.
   */
  ids: { row: string; stockId: string; name: string };
  /** The amount at the row's end. */
  children: ReactNode;
}

export function SecurityRow({
  exchange,
  ticker,
  name,
  disabled,
  ids,
  onPress,
  children,
}: SecurityRowProps) {
  const styles = useStyles();
  const split = useSplit();
  // onPress is wrapped so that the press event isn't handed to the caller's function, which is
  // declared without arguments.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      disabled={disabled}
      scaleOnPress={false}
      testID={ids.row}
      style={styles.row}
      onPress={() => onPress()}
    >
      <TickerLogoView ticker={ticker} country={exchange} size={36} containerStyle={styles.logo} />
      <View style={split.row}>
        <View style={[split.start, styles.names]}>
          <View testID={ids.stockId} style={styles.stockId}>
            <TextView variant="Body-Bolder-Sm" numberOfLines={1} style={styles.ticker}>
              {ticker}
            </TextView>
            <TextView variant="Label-Regular-Md" color="materialOnSurfaceVariant">
              {exchange}
            </TextView>
          </View>
          <TextView
            variant="Label-Regular-Md"
            color="materialOnSurfaceVariant"
            numberOfLines={1}
            testID={ids.name}
          >
            {name}
          </TextView>
        </View>
        {children}
      </View>
    </AnimatedRipple>
  );
}

/**
 * Items don't shrink by default in React Native. flexShrink lets a long ticker be cut to its one
 * line instead of pushing the exchange beside it out of the row.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 64,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  logo: { borderRadius: radius.max },
  names: { gap: 2 },
  stockId: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s1 },
  ticker: { flexShrink: 1 },
}));
