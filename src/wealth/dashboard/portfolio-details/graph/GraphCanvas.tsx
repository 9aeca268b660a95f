import type { SharedValue } from 'react-native-reanimated';

import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import type { GraphSeries } from '@/forms-charts/graph/combinedGraph.types';
import { PlainSelectionPoint } from '@/forms-charts/graph/PlainSelectionPoint';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { DAY } from './periods';
import type { GraphData, GraphSeriesPoint, LineName } from './series';
import { testIds } from './testIds';

export interface GraphLine {
  name: LineName;
  color: string;
  thickness?: number;
  dashed?: boolean;
  /** Not drawn, but it keeps its place among the selected points. */
  isHidden?: boolean;
}

interface GraphCanvasProps {
  data: GraphData;
  lines: readonly GraphLine[];
  currency: string;
  graphKey: number;
  /** The days named under the graph. */
  dates: readonly (string | undefined)[];
  showsDividends?: boolean;
  gradientColors?: readonly string[];
  /** It is three units wide for two high, but no higher than this. */
  maxHeight?: number;
  /** What stands above the selected point; its day unless told. */
  getMarker?: (point: GraphSeriesPoint) => string;
  onPointSelected: (points?: GraphSeriesPoint[]) => void;
}

const dataConfig = { displayDate: 'date', date: 'timeStamp', value: 'value' } as const;
/** Keeps the lines clear of the label above them and the dividend marks below. */
const VERTICAL_PADDING = 16;
const HEADROOM = 0.08;

const getDay = ({ date }: GraphSeriesPoint) => getDate(date);

/** The lines of a period that has at least one day. */
export function GraphCanvas({
  data,
  lines,
  currency,
  graphKey,
  dates,
  showsDividends = false,
  gradientColors,
  maxHeight,
  getMarker = getDay,
  onPointSelected,
}: GraphCanvasProps) {
  const styles = useStyles();
  const { colors, fonts, spacing } = useTheme();
  const texts = useTranslations().portfolio;
  const writeAmount = (value?: number) => formatCurrencyAmount(value, currency);

  const series = lines.map(({ name, isHidden, ...look }): GraphSeries<GraphSeriesPoint> => {
    const isValue = name === 'value';
    const hasDot = isValue || (name === 'investment' && !isHidden);
    const formatLabel = (point: GraphSeriesPoint, label: SharedValue<string>) =>
      label.set(isValue ? getMarker(point) : '');
    return {
      data: spread(data.lines[name]),
      config: {
        ...look,
        thickness: isHidden ? 0 : look.thickness,
        gradientColors,
        disableGradient: !isValue,
        renderSelectionPoint: !hasDot
          ? undefined
          : (point) => (
              <PlainSelectionPoint
                {...point}
                labelAtTop
                showOuterCircle
                radius={isValue ? undefined : 3}
                font={fonts.primary.semiBold}
                labelPadding={spacing.s3}
                formatLabel={formatLabel}
              />
            ),
      },
    };
  });
  const drawn = lines.flatMap(({ name, isHidden }) => (isHidden ? [] : data.lines[name]));
  const [first, last] = [data.lines.value[0], data.lines.value.at(-1)];

  return (
    <CombinedGraph
      enablePanGesture
      hideYLabel
      points={series}
      dataConfig={dataConfig}
      range={{ y: getValueRange(drawn) }}
      graphKey={graphKey}
      scatterPoints={showsDividends ? data.dividendPoints : undefined}
      tooltipCaption={texts.graph_dividend_text}
      tooltipLabelFormatter={writeAmount}
      yLabelsCount={3}
      xLabels={dates.map(getDate)}
      color={colors.B01}
      verticalPadding={VERTICAL_PADDING}
      horizontalPadding={spacing.s1}
      labelPadding={spacing.s1}
      style={[styles.canvas, { maxHeight }]}
      containerStyle={styles.frame}
      onPointSelected={onPointSelected}
      aria-label={interpolate(texts.graph_description, {
        from: getDate(first?.date),
        to: getDate(last?.date),
        start: writeAmount(first?.value),
        end: writeAmount(last?.value),
      })}
      testID={testIds.GRAPH}
    />
  );
}

/** A single day makes no line: it is drawn level across the graph. */
function spread(points: readonly GraphSeriesPoint[]) {
  const [only, second] = points;
  return only && !second ? [{ ...only, timeStamp: only.timeStamp - DAY }, only] : points;
}

function getValueRange(points: readonly GraphSeriesPoint[]) {
  const values = points.map(({ value }) => value);
  const [min, max] = [Math.min(...values), Math.max(...values)];
  return { min, max: max + HEADROOM * (max - min) };
}

const useStyles = makeStyles(({ spacing }) => ({
  // The lines end at the page's margins, the marks on their ends reach beyond.
  frame: { marginHorizontal: -spacing.s1 },
  canvas: { height: 'auto', aspectRatio: 3 / 2, minWidth: '100%' },
}));
