/*
 * Draws one or two growth lines on a shared scale, with a legend that follows the finger. The
 * graph reports the points under the finger, their x goes into a shared value, and the legend
 * alone subscribes to it. Null in that value means no finger, and the legend then shows the last
 * day. Both lines are expected to hold their points at the same positions.
 */
import { View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import type { GraphSeries } from '@/forms-charts/graph/combinedGraph.types';
import type { SelectionPointProps } from '@/forms-charts/graph/PlainSelectionPoint';
import { getRoundTicks } from '@/forms-charts/graph/ticks';
import { GRAPH_MARGIN, ValueAxis } from '@/forms-charts/graph/ValueAxis';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate, getDateInMonthYear } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { type ChartPoint, START_AMOUNT } from './chartRanges';
import { formatPercent } from './formatReturn';
import { PastReturnsSelectionDot } from './PastReturnsSelectionDot';

/**
 * Tells the graph which fields of a ChartPoint to read: x for the place, y for the height and date
 * for display.
 */
const dataConfig = { date: 'x', value: 'y', displayDate: 'date' } as const;

interface ChartLine {
  /**
   * Also the key of the legend entry, so the two lines need different names.
   */
  name: string;
  points: readonly ChartPoint[];
}

interface ChartsProps {
  portfolio: ChartLine;
  /** Turns the comparison on. */
  benchmark?: ChartLine;
  /**
   * Recolours the names in the legend only; figures, swatches and lines keep their own colours.
   */
  legendColor?: string;
}

/**
 * Kept outside the component so that the graph gets the same function on each render.
 */
const renderSelectionPoint = (selection: SelectionPointProps<ChartPoint>) => (
  <PastReturnsSelectionDot {...selection} />
);

/** The course of a portfolio and of its benchmark, under what each had returned by the day under the finger. */
export function Charts({ portfolio, benchmark, legendColor }: ChartsProps) {
  const styles = useStyles();
  const { charts } = useTheme();
  // Writing a shared value does not render this component, so the graph is not rebuilt with each
  // movement of the finger.
  const selectedX = useSharedValue<number | null>(null);

  // Takes the points in the order of the legend, portfolio first. With a benchmark both points
  // must be there; otherwise the legend stays on the day it had. The click is logged in either
  // case.
  const onPointSelect = ([own, other]: ChartPoint[]) => {
    if (own && (!benchmark || other)) selectedX.set(own.x);
    logEvent(
      'graph_coordinate_click',
      'past_returns_graph_clicks',
      numbered('success'),
      'Past return graph clicks',
      'Graph coordinate clicked successfully',
    );
  };

  // The portfolio leads here because the legend reads in this order and takes its days from the
  // first line. The graph gets the reverse, and the points it reports are reversed back before
  // they are used.
  const lines = [
    { ...portfolio, color: charts.line, dashed: false },
    ...(benchmark ? [{ ...benchmark, color: charts.reference, dashed: true }] : []),
  ];
  // The portfolio comes last: it is drawn on top, and read out.
  const series = lines.toReversed().map(({ points, color, dashed }): GraphSeries<ChartPoint> => ({
    data: points,
    config: { color, dashed, disableGradient: dashed, renderSelectionPoint },
  }));
  // The ticks span the points of both lines, so neither is cut off and the two can be compared by
  // height.
  const { ticks, y } = getRoundTicks(lines.flatMap(({ points }) => points.map((point) => point.y)));
  // Only the first and the last month are labelled. Either may be undefined for an empty series,
  // hence the optional access to the date.
  const ends = [portfolio.points[0], portfolio.points.at(-1)];
  return (
    <View style={styles.chart}>
      <Legend lines={lines} selectedX={selectedX} textColor={legendColor} />
      <ValueAxis ticks={ticks}>
        <CombinedGraph
          hideYLabel
          enablePanGesture
          points={series}
          dataConfig={dataConfig}
          range={{ y }}
          verticalPadding={GRAPH_MARGIN}
          yLabels={ticks}
          xLabels={ends.map((point) => getDateInMonthYear(point?.date))}
          onPointSelected={(points) =>
            points ? onPointSelect(points.toReversed()) : selectedX.set(null)
          }
        />
      </ValueAxis>
    </View>
  );
}

interface LegendProps {
  lines: readonly (ChartLine & { color: string })[];
  selectedX: SharedValue<number | null>;
  textColor?: string;
}

/** Only this is drawn anew while the finger moves. */
function Legend({ lines, selectedX, textColor }: LegendProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolioData.pastReturnsPage;
  // The x of a point doubles as its index in the list. Without a finger it becomes -1, which at()
  // reads as the last point, so the legend then covers the whole range.
  const x = useSharedState(selectedX) ?? -1;
  const days = lines[0]?.points ?? [];
  // A figure is the gain over START_AMOUNT: a point at 1.25 times that amount gives 100 * (1.25 -
  // 1) = 25, and one at 0.9 times gives -10. A missing point counts as START_AMOUNT and so gives
  // 0.
  return (
    <View style={styles.legend}>
      <View style={styles.lines}>
        {lines.map(({ name, points, color }) => (
          <View key={name} accessible style={styles.line}>
            <ZUITextView variant="Price5-Reg" style={styles.figure}>
              {formatPercent(100 * ((points.at(x)?.y ?? START_AMOUNT) / START_AMOUNT - 1))}
            </ZUITextView>
            <View style={styles.name}>
              <View style={[styles.swatch, { backgroundColor: color }]} />
              <ZUITextView
                variant="Caption1-Reg"
                color="B03"
                style={[styles.nameText, textColor ? { color: textColor } : null]}
              >
                {name}
              </ZUITextView>
            </View>
          </View>
        ))}
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.figure}>
        {interpolate(texts.growth_text, {
          amount: formatNumberWithCommas(START_AMOUNT),
          from: getDate(days[0]?.date),
          to: getDate(days.at(x)?.date),
        })}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  chart: { gap: spacing.s2 },
  legend: { gap: spacing.s3 },
  lines: { flexDirection: 'row', gap: spacing.s4 },
  line: { flex: 1 },
  figure: fonts.figures,
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  nameText: { flex: 1 },
  swatch: { width: 12, height: 3, borderRadius: 2 },
}));
