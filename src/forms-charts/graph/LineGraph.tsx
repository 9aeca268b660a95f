import { memo, type Ref } from 'react';
import type { View } from 'react-native';

import { AnimatedLineGraph } from './AnimatedLineGraph';
import type { AnimatedLineGraphProps } from './lineGraph.types';
import { StaticLineGraph } from './StaticLineGraph';
import type { GraphPoint } from './types';

export interface LineGraphProps<Point extends GraphPoint> extends AnimatedLineGraphProps<Point> {
  /** Follows the finger; without it the graph only draws. */
  animated?: boolean;
  /** Of the animated form. */
  ref?: Ref<View>;
}

function Graph<Point extends GraphPoint>({
  animated = false,
  ref,
  ...props
}: LineGraphProps<Point>) {
  return animated ? <AnimatedLineGraph ref={ref} {...props} /> : <StaticLineGraph {...props} />;
}

/** One series of values as a line that moves on from one data set to the next. */
export const LineGraph = memo(Graph) as typeof Graph;
