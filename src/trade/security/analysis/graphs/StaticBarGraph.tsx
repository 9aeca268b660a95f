import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getTickValues } from '@/forms-charts/graph/ticks';
import type { Bounds } from '@/forms-charts/graph/types';
import { useCanvas } from '@/forms-charts/graph/useCanvas';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

/** The labels stand under their bars when the bars are this far apart. */
export const LABEL_GAP = spacing.xxs;
const PERCENT: Bounds = { min: 0, max: 100 };

interface StaticBarGraphProps {
  /** A stack for each column, its lowest segment first */
  data: readonly (readonly number[])[];
  yRange?: Bounds;
  config: {
    /** The share of its column that a bar takes, from 0 to 1 */
    barWidth: number;
    barColors: readonly string[];
  };
  xAxis?: {
    enabled: boolean;
    labels: readonly string[];
    textColor: string;
    textSize: number;
    yOffset: number;
  };
  /** Of grid lines */
  yAxisLabelCount?: number;
  /** Of the bars' area; the labels hang below it. */
  style?: StyleProp<ViewStyle>;
}

/** Stacked bars that fill the area that they are given. */
export function StaticBarGraph({
  data,
  yRange = PERCENT,
  config,
  xAxis,
  yAxisLabelCount = 0,
  style,
}: StaticBarGraphProps) {
  const styles = useStyles();
  const { canvas, onLayout } = useCanvas();
  const { width, height } = canvas;
  const columnWidth = width / (data.length || 1);
  const barWidth = columnWidth * config.barWidth;
  const heightOf = (value: number) => Math.floor((value / (yRange.max - yRange.min || 1)) * height);
  return (
    <View style={style}>
      <View style={[styles.area, style]} onLayout={onLayout}>
        {getTickValues(0, height, yAxisLabelCount, false).map((bottom, index) => (
          <View key={index} style={[styles.gridLine, { bottom, width }]} />
        ))}
        {data.map((stack, column) => (
          <View key={column} style={[styles.column, { width: columnWidth }]}>
            {stack.map((value, index) => (
              <View
                key={index}
                style={{
                  width: barWidth,
                  height: heightOf(value),
                  backgroundColor: config.barColors[index],
                }}
              />
            ))}
          </View>
        ))}
      </View>
      {xAxis?.enabled && (
        <View style={[styles.labels, { width, paddingTop: xAxis.yOffset }]}>
          {xAxis.labels.map((label, index) => (
            <ZUITextView
              key={index}
              variant="Caption3-Reg"
              style={[
                styles.label,
                { width: barWidth, color: xAxis.textColor, fontSize: xAxis.textSize },
              ]}
            >
              {label}
            </ZUITextView>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ charts, isDark }) => {
  const grid = isDark ? charts.grid : '#E9E9E9';
  return {
    area: { flexDirection: 'row', borderLeftWidth: 1, borderLeftColor: grid },
    gridLine: { position: 'absolute', left: 0, height: 1, backgroundColor: grid },
    column: { flexDirection: 'column-reverse', alignItems: 'center' },
    labels: { flexDirection: 'row', gap: LABEL_GAP, paddingHorizontal: spacing.m / 4 },
    label: { flexShrink: 0, textAlign: 'center' },
  };
});
