import type { GraphPath } from './path';
import { getXInRange, getYInRange } from './range';
import type { GraphRange } from './types';

interface VerticalLineLook {
  dashed?: boolean;
  color?: string;
  thickness?: number;
  label?: string;
  /** Base line of the label's text on the canvas. */
  labelY?: number;
  labelColor?: string;
  bgColor?: string;
  /** Of the label's background. */
  opacity?: number;
  /** Puts the label over the line instead of beside it. */
  renderLabelToMiddle?: boolean;
}

/** Marks a moment, such as a strike price or the year of retirement. */
export interface VerticalLine extends VerticalLineLook {
  /** In the unit of the points' dates. */
  x: number;
  /** The value at which the line starts, with a dot; without one it starts at the top. */
  startY?: number;
  /** Where the line ends on the canvas. */
  endY?: number;
}

export interface VerticalLinePath extends VerticalLineLook {
  path: GraphPath;
  xOnPlot: number;
  yOnPlot: number;
  renderCircle: boolean;
}

interface VerticalLinePathsInput {
  verticalLines: readonly VerticalLine[];
  height: number;
  verticalPadding: number;
  range: GraphRange;
  /** Of the plot, without its paddings. */
  width: number;
  horizontalPadding: number;
}

export function createVerticalLinePaths({
  verticalLines,
  height,
  verticalPadding,
  range,
  width,
  horizontalPadding,
}: VerticalLinePathsInput): VerticalLinePath[] {
  const plotHeight = height - 2 * verticalPadding;
  return verticalLines.map(({ x, startY, endY = height + verticalPadding, ...look }) => {
    const xOnPlot = getXInRange(width, x, range.x) + horizontalPadding;
    const yOnPlot =
      startY === undefined
        ? 0
        : plotHeight - getYInRange(plotHeight, startY, range.y) + verticalPadding;
    return {
      ...look,
      path: [
        ['M', xOnPlot, yOnPlot],
        ['L', xOnPlot, endY],
      ],
      xOnPlot,
      yOnPlot,
      renderCircle: startY !== undefined,
    };
  });
}
