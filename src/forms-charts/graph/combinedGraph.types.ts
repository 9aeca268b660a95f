import type { ReactNode } from 'react';

import type { GraphFrameProps } from './GraphFrame';
import type { SelectionPointProps } from './PlainSelectionPoint';
import type { DataConfigOf, GivenRange, GraphPoint, PlottedPoint } from './types';
import type { GraphKey } from './usePathTransitions';
import type { VerticalLine } from './verticalLines';

/** Where a line ends. */
export interface LineEnd {
  /** Of the line, without the padding before it. */
  lineWidth: number;
  horizontalPadding: number;
  plottedPoints: readonly PlottedPoint[];
}

export interface GraphSeries<Point extends GraphPoint> {
  /** In order of their dates. */
  data: readonly Point[];
  config: {
    /** Six hexadecimal digits. */
    color: string;
    thickness?: number;
    dashed?: boolean;
    /** From the line to the bottom; a light tone of the line's colour by default. */
    gradientColors?: readonly string[];
    disableGradient?: boolean;
    disableFading?: boolean;
    renderSelectionPoint?: (selection: SelectionPointProps<Point>) => ReactNode;
    /** Marks the end of this line only. */
    renderEnd?: (end: LineEnd) => ReactNode;
  };
}

export interface CombinedGraphProps<Point extends GraphPoint> extends GraphFrameProps {
  /** Drawn in this order; the last one that has points is read out. */
  points: readonly GraphSeries<Point>[];
  dataConfig: DataConfigOf<Point>;
  range?: GivenRange;
  horizontalPadding?: number;
  verticalPadding?: number;
  /** Value of a horizontal reference line. */
  horizontalLine?: number;
  verticalLines?: readonly VerticalLine[];
  /** Marked moments, such as payouts. Each has a tooltip for when the selection reaches it. */
  scatterPoints?: readonly GraphPoint[];
  tooltipCaption?: string;
  tooltipLabelFormatter?: (value: number) => string;
  yLabels?: readonly number[];
  yLabelsCount?: number;
  hideYLabel?: boolean;
  yPathColor?: string;
  /** The value at which the filled areas end, instead of the canvas' bottom. */
  yGradientEnd?: number;
  /** Spreads the points over the whole canvas, paddings included. */
  positionPointsAbsolutely?: boolean;
  /** Identity of the data set: new lines rise from the bottom when they can't be blended. */
  graphKey?: GraphKey;
  /** Of the selection line, and of marks' names without a colour. Six hexadecimal digits. */
  color?: string;
  /** Of series without one. */
  lineThickness?: number;
  enablePanGesture?: boolean;
  panDelay?: number;
  /** The lines fade beyond the selected point. */
  enableFadeInMask?: boolean;
  /** Marks the ends of the lines. */
  enableIndicator?: boolean;
  indicatorPulsating?: boolean;
  isSelectionlineAboveGraph?: boolean;
  /** The selected point of each series that has any; nothing once the finger is lifted. */
  onPointSelected?: (points?: Point[]) => void;
  onPlotCompleted?: () => void;
}
