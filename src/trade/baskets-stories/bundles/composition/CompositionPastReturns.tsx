import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { NO_OF_DECIMAL } from '@/constants/money';
import { truncateExactDecimals } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { PastReturn } from '@/trade/baskets-stories/bundles/PastReturn';
import { CompositionContainerTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

export const FIRST_SEGMENT = 2;

interface CompositionPastReturnsProps {
  segments: ComponentProps<typeof SegmentControl>['segments'];
  /** None where one of the stocks is younger than the period. */
  aggregatedReturn?: string;
  aggregatedDividend?: string;
  onReturnSegmentSelect: (index: number) => void;
}

export function CompositionPastReturns({
  segments,
  aggregatedReturn,
  aggregatedDividend = '0',
  onReturnSegmentSelect,
}: CompositionPastReturnsProps) {
  const styles = useStyles();
  const { dividend_yield_text } = useActTranslations().bundle_composition_screen;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {segments.length > 0 && (
          <SegmentControl
            segments={segments}
            initialIndex={FIRST_SEGMENT}
            style={styles.segments}
            onSelect={onReturnSegmentSelect}
          />
        )}
        {aggregatedReturn === undefined ? (
          <TextView color="materialOnSurfaceVariant">-</TextView>
        ) : (
          <PastReturn value={Number(aggregatedReturn)} size="large" />
        )}
      </View>
      <TextView color="materialOnSurfaceVariant">
        <Interpolate
          str={dividend_yield_text}
          values={{
            dividend: truncateExactDecimals(
              aggregatedDividend,
              NO_OF_DECIMAL.TICKER_CHANGE_PERCENTAGE,
            ),
          }}
          components={{
            Positive: (
              <TextView
                variant="Body-Bolder-Md"
                color="systemPositivePositive"
                testID={CompositionContainerTestIDs.DIVIDEND_YIELD}
              />
            ),
          }}
        />
      </TextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  segments: { width: 168 },
}));
