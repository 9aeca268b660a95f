/*
 * Lays a dot over a graph, at the right end of a line and at the height of its last plotted point.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import type { LineEnd } from '@/forms-charts/graph/combinedGraph.types';

interface PlainIndicatorProps extends LineEnd {
  color: string;
  indicatorRadius: number;
}

/** The dot at the end of a line. */
export function PlainIndicator({
  lineWidth,
  horizontalPadding,
  plottedPoints,
  color,
  indicatorRadius,
}: PlainIndicatorProps) {
  // The layer covers its whole parent, so it lets touches through to what is below. A lineWidth of
  // 120.7 with a padding of 4 puts the centre at 124.
  return (
    <Svg pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Circle
        cx={Math.trunc(lineWidth) + horizontalPadding}
        cy={plottedPoints.at(-1)?.position.y ?? 0}
        r={indicatorRadius}
        fill={color}
      />
    </Svg>
  );
}
