/*
 * Builds the path of a single line, with or without a filled area, from the points within its
 * range. The canvas size comes in through `onLayout`, and `plot` stays undefined until there is
 * one. A horizontal line arrives as a shared value and is read into render state, so a change of
 * it works out the range and the path anew. As in any memo, new lists or objects with the same
 * content also cause a rebuild.
 */
import { useMemo } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useSharedState } from '@/ui/hooks/useSharedState';

import { createGraphPath, createGraphPathWithGradient } from './graphPath';
import type { AnimatedLineGraphProps } from './lineGraph.types';
import { getGraphPathRange, getPointsInRange } from './range';
import type { GraphPoint } from './types';
import { useCanvas } from './useCanvas';

type PlotInput<Point extends GraphPoint> = Pick<
  AnimatedLineGraphProps<Point>,
  | 'points'
  | 'extendedPoints'
  | 'dataConfig'
  | 'range'
  | 'horizontalPadding'
  | 'verticalPadding'
  | 'horizontalLine'
  | 'yLabels'
  | 'yLabelsCount'
  | 'gradientColors'
>;

/** Everything that a line graph draws, once its canvas is measured. */
export function useLinePlot<Point extends GraphPoint>({
  points,
  extendedPoints,
  dataConfig,
  range: given,
  horizontalPadding = 0,
  verticalPadding = 0,
  horizontalLine,
  yLabels,
  yLabelsCount,
  gradientColors,
}: PlotInput<Point>) {
  const { canvas, onLayout, isMeasured } = useCanvas();
  // Stands in for a missing horizontal line, so that `useSharedState` is called with a shared
  // value on each render and the order of hooks stays the same.
  const noLine = useSharedValue<number | null>(null);
  const horizontalY = useSharedState(horizontalLine ?? noLine) ?? undefined;
  // Only the presence of colours matters to the path. As a boolean dependency it lets the caller
  // pass a new colour array without starting a rebuild.
  const isFilled = gradientColors !== undefined;

  // Kept as one object, since each new one starts a transition.
  const plot = useMemo(() => {
    if (!isMeasured) return undefined;
    // The extended points take no part in the range; further down they are only filtered by it.
    const range = getGraphPathRange(points, dataConfig, horizontalY, given);
    const input = {
      pointsInRange: getPointsInRange(points, range, dataConfig),
      range,
      horizontalPadding,
      verticalPadding,
      canvasHeight: canvas.height,
      canvasWidth: canvas.width,
      horizontalY,
      dataConfig,
      yLabels,
      yLabelsCount,
    };
    if (!isFilled) return createGraphPath(input);
    const extendedPointsInRange = getPointsInRange(extendedPoints ?? [], range, dataConfig);
    return createGraphPathWithGradient({ ...input, extendedPointsInRange });
  }, [
    isMeasured,
    canvas,
    points,
    extendedPoints,
    dataConfig,
    given,
    horizontalPadding,
    verticalPadding,
    horizontalY,
    yLabels,
    yLabelsCount,
    isFilled,
  ]);
  return { plot, canvas, onLayout };
}
