/*
 * Turns the series, markers and vertical lines of a combined graph into paths that share one
 * scale. The canvas size reported through `onLayout` starts the work; until then `plot` is
 * undefined. The range is worked out first, because it decides which points and markers are kept
 * and where everything lands. Lists and objects are compared by identity, so a caller that passes
 * new ones on each render rebuilds the plot each time.
 */
import { useMemo } from 'react';

import type { CombinedGraphProps } from './combinedGraph.types';
import { createGraphPathWithGradient } from './graphPath';
import { getCombinedGraphPathRange, getPointsInRange, getScatterPointsMap } from './range';
import type { GraphPoint } from './types';
import { useCanvas } from './useCanvas';
import { createVerticalLinePaths } from './verticalLines';

/** Everything that a combined graph draws, once its canvas is measured. */
export function useCombinedPlot<Point extends GraphPoint>({
  points: series,
  dataConfig,
  range: given,
  horizontalPadding = 0,
  verticalPadding = 0,
  horizontalLine,
  verticalLines,
  scatterPoints,
  yLabels,
  yLabelsCount,
  yGradientEnd,
  positionPointsAbsolutely = false,
}: CombinedGraphProps<Point>) {
  const { canvas, onLayout, isMeasured } = useCanvas();

  // Kept as one object, since each new one starts a transition.
  const plot = useMemo(() => {
    if (!isMeasured) return undefined;
    // One range is taken over all series together, so equal values stand at the same height in
    // each of them.
    const range = getCombinedGraphPathRange(series, dataConfig, horizontalLine, given);
    // The empty fallback is made inside the memo; as a default of the parameter it would be a new
    // dependency on each render.
    const markers = getScatterPointsMap(
      getPointsInRange(scatterPoints ?? [], range, dataConfig),
      dataConfig,
    );
    // Absolute positions use the full canvas: at a width of 300 and a padding of 20 the plot is
    // 300 wide instead of 260. The vertical lines get the same width and padding.
    const padding = positionPointsAbsolutely ? 0 : horizontalPadding;
    const width = canvas.width - 2 * padding;
    return {
      range,
      markers,
      /** Of the part that the points are spread over. */
      width,
      padding,
      series: series.map(({ data }) =>
        createGraphPathWithGradient({
          pointsInRange: getPointsInRange(data, range, dataConfig),
          range,
          horizontalPadding,
          verticalPadding,
          canvasHeight: canvas.height,
          canvasWidth: canvas.width,
          horizontalY: horizontalLine,
          dataConfig,
          yLabels,
          yLabelsCount,
          scatterPointsInRangeMap: markers,
          yGradientEnd,
          positionPointsAbsolutely,
        }),
      ),
      verticalLines: createVerticalLinePaths({
        verticalLines: verticalLines ?? [],
        height: canvas.height,
        verticalPadding,
        range,
        width,
        horizontalPadding: padding,
      }),
    };
  }, [
    isMeasured,
    canvas,
    series,
    dataConfig,
    given,
    horizontalPadding,
    verticalPadding,
    horizontalLine,
    verticalLines,
    scatterPoints,
    yLabels,
    yLabelsCount,
    yGradientEnd,
    positionPointsAbsolutely,
  ]);
  return { plot, canvas, onLayout };
}
