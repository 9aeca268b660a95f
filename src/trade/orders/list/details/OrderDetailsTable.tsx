import type { ReactNode } from 'react';
import { View } from 'react-native';

import { OrderStatus } from '@/trade/orders/card/OrderStatus';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface DetailsRow {
  /** The label. */
  key: string;
  value: string;
  isStatus?: boolean;
  toolTipComponent?: ReactNode;
  valueTooltipComponent?: ReactNode;
}

function widthOf(position: number, count: number) {
  if (position % 2 === 1) return '44%';
  return position === count - 1 ? '100%' : '56%';
}

/** An order's facts in two columns. */
export function OrderDetailsTable({ details }: { details: readonly DetailsRow[] }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <View style={styles.grid}>
      {details.map(
        ({ key, value, isStatus, toolTipComponent, valueTooltipComponent }, position) => (
          <View
            key={key}
            style={[
              styles.cell,
              { width: isTextLarge ? '100%' : widthOf(position, details.length) },
            ]}
          >
            <View style={styles.line}>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {key}
              </ZUITextView>
              {toolTipComponent}
            </View>
            <View style={styles.line}>
              {isStatus ? (
                <OrderStatus status={value} />
              ) : (
                <ZUITextView
                  selectable
                  variant="Body2-Reg"
                  color="B01"
                  numberOfLines={2}
                  style={styles.value}
                >
                  {value}
                </ZUITextView>
              )}
              {valueTooltipComponent}
            </View>
          </View>
        ),
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s4 },
  cell: { gap: spacing.s1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1 },
}));
