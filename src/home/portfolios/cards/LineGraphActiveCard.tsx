import { View } from 'react-native';

import { LineGraph } from '@/forms-charts/graph/LineGraph';
import { type GraphPeriod } from '@/forms-charts/graph/periods';
import { calculateMinMaxSmooth, getTickValues } from '@/forms-charts/graph/ticks';
import { get2PlaceDecimalNumber } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PORTFOLIO_CARD_EVENTS } from '@/services/analytics/portfolioEvents';
import type { Portfolio } from '@/store/portfolio/records';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { CARD_WIDTH } from '@/ui/surfaces/OverviewCardWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface LineGraphActiveCardProps {
  portfolio: Portfolio;
  history: readonly { value: number }[];
  filters: readonly GraphPeriod[];
  /** The one that `history` covers. */
  selected: GraphPeriod;
  onFilterChange: (filter: GraphPeriod) => void;
  height: number;
}

/** The points by their position, and the axis that leaves the line some air. */
function convertData(history: readonly { value: number }[]) {
  const points = history.map(({ value }, x) => ({ x, y: get2PlaceDecimalNumber(value) }));
  if (points.length === 0) return { points, range: undefined };
  const values = points.map(({ y }) => y);
  const { axisMinimum, axisMaximum } = calculateMinMaxSmooth(
    Math.min(...values),
    Math.max(...values),
  );
  const [min, , max] = getTickValues(axisMinimum, axisMaximum, 3, false);
  return { points, range: { y: { min, max } } };
}

/** A portfolio's line, with the periods that it can be seen over. */
export function LineGraphActiveCard({
  portfolio,
  history,
  filters,
  selected,
  onFilterChange,
  height,
}: LineGraphActiveCardProps) {
  const { charts } = useTheme();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const texts = useTranslations().portfolio;
  const { points, range } = convertData(history);
  const units = { D: texts.day_text, W: texts.week_text, M: texts.month_text, Y: texts.year_text };
  const changeFilter = (filter: GraphPeriod) => {
    onFilterChange(filter);
    logAnalytics(PORTFOLIO_CARD_EVENTS.filterClick(filter, portfolio));
  };
  return (
    <View style={styles.graph}>
      <LineGraph
        points={points}
        dataConfig={{ date: 'x', value: 'y' }}
        range={range}
        color={charts.line}
        gradientColors={charts.lineFill}
        graphKey={portfolio.id}
        style={{ height }}
      />
      <RadioGroup
        aria-label={texts.graph_period_label}
        style={[styles.filters, isTextLarge && styles.wrapped]}
      >
        {filters.map((filter) => (
          <AnimatedRipple
            key={filter}
            role="radio"
            aria-label={undefined}
            aria-checked={filter === selected}
            throttleTime={0}
            style={[styles.filter, filter === selected && styles.selected]}
            onPress={() => changeFilter(filter)}
          >
            <ZUITextView variant="Caption1-Semi" color={filter === selected ? 'B01' : 'B07'}>
              {filter === 'ALL'
                ? texts.max_text
                : filter.replace(/[DWMY]$/, (unit) => units[unit as keyof typeof units])}
            </ZUITextView>
          </AnimatedRipple>
        ))}
      </RadioGroup>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  graph: { width: CARD_WIDTH, alignSelf: 'center', gap: spacing.s2 },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s4,
  },
  wrapped: { justifyContent: 'flex-start' },
  filter: { paddingHorizontal: spacing.s2, paddingVertical: spacing.s1, borderRadius: 2 },
  selected: { backgroundColor: colors.B06 },
}));
