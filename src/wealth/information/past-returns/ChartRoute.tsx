/*
 * Rebases a monthly history to growth points over a chosen range and draws them on a card, with
 * range buttons below the graph and a footnote below the card. The chosen range is the only state:
 * a press replaces it, and the next render cuts the full series again. The cut always starts from
 * the complete data, so a longer range can be picked after a shorter one.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZelSegmentedControl } from '@/ui/controls/ZelSegmentedControl';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import type { PastValue } from '@/wealth/catalogue/store/records';
import { InfoCard } from '@/wealth/information/InfoCard';

import { cutToRange, getChartRanges, MAX_RANGE, toGrowth } from './chartRanges';
import { Charts } from './Charts';
import { returnsConfig } from './returnsConfig';
import { ReturnsFootnote, type ReturnsFootnoteProps } from './ReturnsFootnote';

interface ChartRouteProps extends ReturnsFootnoteProps {
  portfolioType: string;
  monthlyPastReturnData: readonly PastValue[];
  /** The series is this ETF's. */
  etfSymbol?: string | null;
  benchmarkName?: string;
  legendColor?: string;
}

/** The monthly history over the range that the customer chooses. */
export function ChartRoute({
  portfolioType,
  monthlyPastReturnData,
  etfSymbol,
  benchmarkName,
  legendColor,
  ...footnote
}: ChartRouteProps) {
  const texts = useTranslations().portfolioData.pastReturnsPage;
  // Holds the range object itself, not its index. The buttons look it up with indexOf, which
  // compares by identity, so a range must be the same object on each render or no button is
  // marked.
  const [range, setRange] = useState(MAX_RANGE);
  const ranges = getChartRanges(monthlyPastReturnData);
  const shown = cutToRange(monthlyPastReturnData, range);
  const own = toGrowth(shown, 'value');
  // An empty list drops the comparison altogether: the chart then gets no benchmark, neither line
  // nor legend entry.
  const other = returnsConfig(portfolioType)?.showBenchmarkInChart
    ? toGrowth(shown, 'benchmark')
    : [];
  // A line needs two points, so a shorter series gives the text instead. The buttons stay in both
  // cases, which leaves a way back to another range.
  return (
    <View style={{ gap: spacing.s4 }}>
      <InfoCard>
        {own.length > 1 ? (
          <Charts
            portfolio={{ name: etfSymbol ?? texts.portfolio_text, points: own }}
            benchmark={
              other.length > 0
                ? { name: benchmarkName ?? texts.benchmark_text, points: other }
                : undefined
            }
            legendColor={legendColor}
          />
        ) : (
          <ZUITextView variant="Body2-Reg" color="B03">
            {texts.no_history_text}
          </ZUITextView>
        )}
        <ZelSegmentedControl
          buttons={ranges.map(({ count = '', text }) => ({ label: `${count}${texts[text]}` }))}
          selectedIndex={ranges.indexOf(range)}
          onPress={(index) => setRange(ranges[index] ?? MAX_RANGE)}
        />
      </InfoCard>
      <ReturnsFootnote {...footnote} />
    </View>
  );
}
