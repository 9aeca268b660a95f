import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import type { GraphSeries } from '@/forms-charts/graph/combinedGraph.types';
import { SkiaText } from '@/forms-charts/graph/SkiaText';
import { getRoundTicks } from '@/forms-charts/graph/ticks';
import { GRAPH_HEIGHT, GRAPH_MARGIN, ValueAxis } from '@/forms-charts/graph/ValueAxis';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import type { ForecastPoint, Outcome } from './forecastDetails';

const dataConfig = { date: 'x', value: 'y', displayDate: 'label' } as const;

interface Plotted {
  x: number;
  y: number;
  label: string;
}

interface ForeCastGraphProps {
  /** The index of the selected point, which a touch moves. */
  sharedRef: SharedValue<number>;
  data: { chartData: readonly ForecastPoint[] };
}

/** The likely course between the best and the worst one. */
export function ForeCastGraph({ sharedRef, data: { chartData } }: ForeCastGraphProps) {
  const styles = useStyles();
  const { charts, colors } = useTheme();
  const { selected_text } = useTranslations().forecast_screen;
  const last = Math.max(1, chartData.length - 1);

  const labels = chartData.map(({ x }) => interpolate(selected_text, { date: x }));
  const label = useDerivedValue(() => labels[sharedRef.get()] ?? labels.at(-1) ?? '');
  const place = useAnimatedStyle(() => ({
    left: `${100 * Math.min(1, sharedRef.get() / last)}%`,
  }));

  const line = (outcome: Outcome) =>
    chartData.map(({ x: text, data }, x) => ({ x, y: data[outcome], label: text }));
  const bound = { color: charts.projection, dashed: true, disableGradient: true };
  const fill = getColor('BT.3');
  // The likely course comes last: it is drawn on top, and read out.
  const series: GraphSeries<Plotted>[] = [
    { data: line('y3'), config: bound },
    { data: line('y1'), config: bound },
    {
      data: line('y2'),
      config: { color: charts.line, gradientColors: [`${fill}66`, `${fill}00`] },
    },
  ];
  const { ticks, y } = getRoundTicks([
    0,
    ...series.flatMap(({ data }) => data.map((point) => point.y)),
  ]);

  return (
    <View>
      <SkiaText text={label} fontSize={14} lineHeight={25} fontColor={colors.B01} />
      <ValueAxis ticks={ticks}>
        <Animated.View style={[styles.marker, place]} />
        <CombinedGraph
          enablePanGesture
          hideYLabel
          points={series}
          dataConfig={dataConfig}
          range={{ x: { min: 0, max: last }, y }}
          verticalPadding={GRAPH_MARGIN}
          yLabels={ticks}
          xLabels={[chartData[0]?.x ?? '', chartData.at(-1)?.x ?? '']}
          onPointSelected={(points) => points?.[0] && sharedRef.set(points[0].x)}
        />
      </ValueAxis>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  marker: {
    position: 'absolute',
    top: 0,
    width: 1,
    height: GRAPH_HEIGHT,
    backgroundColor: colors.B03,
  },
}));
