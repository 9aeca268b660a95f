import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { GraphFrameProps } from './GraphFrame';
import type { SelectionPointProps } from './PlainSelectionPoint';
import type { DataConfigOf, GivenRange, GraphPoint } from './types';
import type { GraphKey } from './usePathTransitions';

/** Inputs of both forms of the line graph. */
export interface StaticLineGraphProps<Point extends GraphPoint> extends GraphFrameProps {
  /** In order of their dates. */
  points: readonly Point[];
  dataConfig: DataConfigOf<Point>;
  range?: GivenRange;
  horizontalPadding?: number;
  verticalPadding?: number;
  /** Value of a horizontal reference line, such as the last close. */
  horizontalLine?: SharedValue<number | null>;
  horizontalLabel?: string;
  horizontalLabelColor?: { text?: string; background?: string };
  yLabels?: readonly number[];
  yLabelsCount?: number;
  hideYLabel?: boolean;
  color?: string;
  lineThickness?: number;
  /** Fills the area under the line: from the line to the bottom, or evenly with one colour. */
  gradientColors?: readonly string[];
  /** Dashed lines through the lowest and the highest value. */
  minMaxColor?: string;
  /** Marks the end of the line. */
  labelPointerColor?: string;
  indicatorPulsating?: boolean;
  /** Identity of the data set: the line of a new one rises from the bottom when it can't be blended. */
  graphKey?: GraphKey;
  /** Called after each build of the drawing. */
  onPlotCompleted?: () => void;
}

export interface AnimatedLineGraphProps<
  Point extends GraphPoint,
> extends StaticLineGraphProps<Point> {
  /** Goes on where the points end. Drawn together with the filled area only. */
  extendedPoints?: readonly Point[];
  extendedLineColor?: string;
  /** Off, the first line stands at once. */
  animateInitialRender?: boolean;
  enablePanGesture?: boolean;
  panDelay?: number;
  /** The point under the finger, each time it is another one; nothing once the finger is lifted. */
  onPointSelected?: (point?: Point) => void;
  /** The dot under the finger; a plain one by default. */
  renderSelectionPoint?: (selection: SelectionPointProps<Point>) => ReactNode;
}
