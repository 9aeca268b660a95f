import { memo } from 'react';
import { View } from 'react-native';

import { NO_OF_DECIMAL } from '@/constants/money';
import { formatNumber } from '@/forms-charts/graph/HoldingChangeText';
import { formatNumberWithCommas, getCurrencySymbol, roundOff } from '@/localisation/amounts';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { ChangeProps } from './LiveValue';
import { type GraphProps, ValueGraph } from './ValueGraph';

/** The value graph as the portfolio page shows it: a line for each change. */
export const PortfolioGraph = memo(function PortfolioGraph(props: GraphProps) {
  const styles = useStyles();
  return (
    <ValueGraph
      {...props}
      height={180}
      filterTextVariant="Label-Bolder-Lg"
      Change={ChangeRow}
      changesStyle={styles.changes}
    />
  );
});

function ChangeRow({ label, change, percent, currency }: ChangeProps) {
  const styles = useStyles();
  const value = roundOff(change, NO_OF_DECIMAL.PORTFOLIO_RETURN);
  return (
    <View style={styles.row}>
      <ZUIMovement
        size="large"
        value={value}
        displayValue={getCurrencySymbol(currency) + formatNumberWithCommas(formatNumber(change))}
      />
      {percent ? (
        <ZUIMovement
          size="large"
          weight="regular"
          showIndicator={false}
          value={value}
          displayValue={`(${formatNumberWithCommas(formatNumber(percent))}%)`}
        />
      ) : null}
      <ZUITextView variant="LabelCaps-Bolder-Sm" color="neutralOnSurface" upperCase>
        {label}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  changes: { gap: 2, marginTop: spacing.s1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
}));
