import { memo } from 'react';
import { View } from 'react-native';

import { formatNumber, HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { calculateTickerChangeType } from '@/store/prices/tickerChange';
import type { ChangeProps } from '@/trade/holdings-watch/portfolio/graph/LiveValue';
import { type GraphProps, ValueGraph } from '@/trade/holdings-watch/portfolio/graph/ValueGraph';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

/** The value graph as the performance page shows it: the changes side by side. */
export const ActGraph = memo(function ActGraph(props: GraphProps) {
  const styles = useStyles();
  return (
    <ValueGraph
      {...props}
      height={160}
      filterTextVariant="Caption1-Semi"
      Change={ChangeColumn}
      changesStyle={styles.changes}
    />
  );
});

function ChangeColumn({ label, change, percent, currency, alignEnd = false }: ChangeProps) {
  const styles = useStyles();
  // On a narrow phone the pill stands below the amount, so that a tick never changes the height.
  const isNarrow = useFrame().width < 375;
  const hasPercent = percent !== undefined;
  return (
    <View style={[styles.column, alignEnd && styles.atEnd]}>
      <ZUITextView variant="Label4-Wide" color="B03" upperCase>
        {label}
      </ZUITextView>
      <View
        style={
          isNarrow
            ? [styles.column, alignEnd && styles.toEnd]
            : [styles.row, alignEnd && styles.rowAtEnd]
        }
      >
        <HoldingChangeText
          change={change}
          currencySymbol={getCurrencySymbol(currency)}
          textVariant="Sub3-Semi"
          overrideColor={hasPercent ? 'B01' : undefined}
          containerStyle={styles.amount}
        />
        {hasPercent && (
          <StockPriceChangeComponent
            changePercent={formatNumberWithCommas(formatNumber(percent))}
            changeType={calculateTickerChangeType(change)}
          />
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ growLength, spacing }) => ({
  changes: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2, marginTop: spacing.s3 },
  column: { gap: spacing.s1, alignItems: 'flex-start' },
  toEnd: { alignItems: 'flex-end' },
  atEnd: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(96), alignItems: 'flex-end' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s1 },
  rowAtEnd: { alignSelf: 'stretch', justifyContent: 'flex-end' },
  amount: { paddingHorizontal: 0 },
}));
