/*
 * Draws a goal's history as a solid line, its projection as a dashed one and its target as a
 * horizontal line, with a legend below. Both lists of points are first given a numeric time, which
 * the graph uses for its date axis. The labels under the graph are the first and last dates of the
 * two lists taken together.
 */
import { View } from 'react-native';

import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import type { GoalProjection } from '@/goals-kids/store/goalSlice';
import { useActTranslations } from '@/localisation/context';
import { getDateInMonthYear } from '@/localisation/dates';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import dayjs from '@/utils/dayjs';

import { LegendView } from './LegendView';
import { PlainIndicator } from './PlainIndicator';

/**
 * Tells the graph which fields of a point to read. The name time has to match what withTimes adds.
 */
const dataConfig = { date: 'time', value: 'value', displayDate: 'date' } as const;

/**
 * Adds the date in milliseconds since 1970. Points are copied, because those that come in belong
 * to the store and must not be changed.
 */
const withTimes = (points: GoalProjection['historicalValues']) =>
  points.map((point) => ({ ...point, time: dayjs(point.date).valueOf() }));

interface GoalGraphProps extends Pick<GoalProjection, 'historicalValues' | 'goalProjectedValues'> {
  /**
   * In the same unit as the points' values, since it is drawn against the same axis.
   */
  target: number;
}

/** What the goal has been worth, what it may become, and where it should arrive. */
export function GoalGraph({ historicalValues, goalProjectedValues, target }: GoalGraphProps) {
  const styles = useStyles();
  const { charts, products } = useTheme();
  const texts = useActTranslations().goal_based_investing;
  const projected = products.brokerage.accent;
  const past = withTimes(historicalValues);
  const future = withTimes(goalProjectedValues);
  // With history from January to March and a projection from April to December, the labels are for
  // January and December. Without history both come from the projection, and without a projection
  // both come from the history. If both lists are empty, both ends are undefined.
  const ends = [past[0] ?? future[0], future.at(-1) ?? past.at(-1)];
  return (
    <View style={styles.block}>
      <CombinedGraph
        points={[
          {
            data: past,
            config: {
              color: charts.line,
              // A line without points gets no dot: PlainIndicator would fall back to a height of 0
              // and draw one at the top of the graph.
              renderEnd: (end) =>
                end.plottedPoints.length > 0 && (
                  <PlainIndicator {...end} color={charts.line} indicatorRadius={4} />
                ),
            },
          },
          { data: future, config: { color: projected, dashed: true, disableGradient: true } },
        ]}
        dataConfig={dataConfig}
        range={{ y: { min: 0 } }}
        horizontalLine={target}
        horizontalPadding={4}
        verticalPadding={8}
        xLabels={ends.map((end) => getDateInMonthYear(end?.date))}
        style={styles.graph}
      />
      <View style={styles.legend}>
        <LegendView text={texts.past_value_text} color={charts.line} />
        <LegendView text={texts.projection_text} color={projected} />
        <LegendView text={texts.target_text} color={charts.reference} />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s3 },
  graph: { height: 160 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s4, rowGap: spacing.s1 },
}));
