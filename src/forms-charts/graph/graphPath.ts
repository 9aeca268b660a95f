import { renderPriceValue } from '@/localisation/amounts';

import { formatValue } from './formatValue';
import type { GraphPath } from './path';
import { getXInRange, getYInRange } from './range';
import { thinOut } from './thinOut';
import {
  type DataConfig,
  type GraphPoint,
  type GraphRange,
  type PlottedPoint,
  type Position,
  readNumber,
} from './types';

export interface GraphPathInput<Point extends GraphPoint = GraphPoint> {
  pointsInRange: readonly Point[];
  range: GraphRange;
  horizontalPadding: number;
  verticalPadding: number;
  canvasHeight: number;
  canvasWidth: number;
  /** Value of a horizontal reference line. */
  horizontalY?: number;
  dataConfig: DataConfig;
  /** Values with a guide line each; they win over `yLabelsCount`. */
  yLabels?: readonly number[];
  yLabelsCount?: number;
  /** A second series that goes on where the first one ends. */
  extendedPointsInRange?: readonly Point[];
  /** Marked moments by their horizontal value. */
  scatterPointsInRangeMap?: ReadonlyMap<number, GraphPoint>;
  /** The value at which the filled area ends, instead of the canvas' bottom. */
  yGradientEnd?: number;
  /** Spreads the points over the whole canvas, paddings included. */
  positionPointsAbsolutely?: boolean;
}

/** A horizontal guide line with its value. */
export interface YLabelPath {
  path: GraphPath;
  labelPos: Position;
  labelText: string;
}

export interface GraphPathResult<Point extends GraphPoint = GraphPoint> {
  path: GraphPath;
  /** The area under the line. */
  gradientPath?: GraphPath;
  horizontalPath?: GraphPath;
  horizontalLineY?: number;
  /** The corners of `path`: fewer than the plotted points when these stand too close to be seen. */
  points: readonly Position[];
  /** The first lowest and the first highest point, and lines through them. */
  minMax?: { min: PlottedPoint<Point>; max: PlottedPoint<Point> };
  minPath?: GraphPath;
  maxPath?: GraphPath;
  plottedPoints: readonly PlottedPoint<Point>[];
  yLabelPaths: readonly YLabelPath[];
  extendedPath?: GraphPath;
  extendedPlottedPoints: readonly PlottedPoint<Point>[];
  scatterPointsPos: readonly Position[];
}

/** Corners that stand closer can't be told apart, and cost time in each frame of an animation. */
const LEAST_DISTANCE = 1.5;
/** Of marked moments from the bottom edge. */
const MARKER_HEIGHT = 5;

/** A move to the first corner and one line to each, the first included. */
function lineThrough(corners: readonly Position[]): GraphPath {
  const [first] = corners;
  if (!first) return [];
  return [['M', first.x, first.y], ...corners.map(({ x, y }) => ['L', x, y] as const)];
}

const horizontal = (y: number, width: number): GraphPath => [
  ['M', 0, y],
  ['L', width, y],
];

/** They leave a tenth of the range free at each end. */
function getYLabelsFromCount(count: number, { y }: GraphRange): number[] {
  const margin = 0.1 * (y.max - y.min);
  const [bottom, top] = [y.min + margin, y.max - margin];
  const step = (top - bottom) / (count - 1);
  const between = Array.from(
    { length: Math.max(0, count - 2) },
    (_, index) => bottom + (index + 1) * step,
  );
  return [bottom, ...between, top];
}

function getYLabelPaths(
  values: readonly number[] = [],
  height: number,
  range: GraphRange,
  verticalPadding: number,
  width: number,
): YLabelPath[] {
  const steps = values.slice(1).map((value, index) => [values[index] ?? 0, value] as const);
  const areClose = steps.some(([one, next]) => Math.floor(one) === Math.floor(next));
  const areFarApart = steps.every(([one, next]) => Math.abs(next - one) >= 100);
  const write = (value: number) => {
    if (areClose) return renderPriceValue(value);
    return formatValue(areFarApart ? Math.round(value) : value);
  };
  return values.map((value) => {
    const y = height - getYInRange(height, value, range.y) + verticalPadding;
    return {
      path: horizontal(y, width),
      labelPos: { x: 50, y: y < 18 ? y + 15 : y - 6 },
      labelText: write(value),
    };
  });
}

/** Points without a value leave no mark. */
const hasValue = ({ position }: PlottedPoint) => !Number.isNaN(position.y);

function findMinMax<Point extends GraphPoint>(
  plotted: readonly PlottedPoint<Point>[],
  { value }: DataConfig,
) {
  let [min, max] = [plotted[0], plotted[0]];
  for (const one of plotted) {
    if (readNumber(one.point, value) < readNumber(min?.point, value)) min = one;
    if (readNumber(one.point, value) > readNumber(max?.point, value)) max = one;
  }
  return min && max && { min, max };
}

function buildGraphPath<Point extends GraphPoint>(
  {
    pointsInRange,
    range,
    horizontalPadding,
    verticalPadding,
    canvasHeight,
    canvasWidth,
    horizontalY,
    dataConfig,
    yLabels,
    yLabelsCount,
    extendedPointsInRange = [],
    scatterPointsInRangeMap,
    yGradientEnd,
    positionPointsAbsolutely = false,
  }: GraphPathInput<Point>,
  shouldFillGradient: boolean,
): GraphPathResult<Point> {
  const [left, top] = positionPointsAbsolutely ? [0, 0] : [horizontalPadding, verticalPadding];
  const [width, height] = [canvasWidth - 2 * left, canvasHeight - 2 * top];
  const placeX = (value: number) => getXInRange(width, value, range.x) + left;
  const placeY = (value: number) => height - getYInRange(height, value, range.y) + top;
  const plot = (points: readonly Point[]) =>
    points.map((point) => ({
      position: {
        x: placeX(readNumber(point, dataConfig.date)),
        y: placeY(readNumber(point, dataConfig.value)),
      },
      point,
    }));
  const draw = (plotted: readonly PlottedPoint[]) =>
    thinOut(
      plotted.filter(hasValue).map(({ position }) => position),
      Math.max(3, Math.floor(canvasWidth / LEAST_DISTANCE)),
    );

  const plottedPoints = plot(pointsInRange);
  const points = draw(plottedPoints);
  const path = lineThrough(points);
  const [first, last] = [points[0], points.at(-1)];
  const bottom = yGradientEnd === undefined ? canvasHeight : placeY(yGradientEnd);
  const extendedPlottedPoints = plot(extendedPointsInRange);
  const horizontalLineY = horizontalY === undefined ? undefined : placeY(horizontalY);
  const minMax = findMinMax(plottedPoints.filter(hasValue), dataConfig);
  const labels =
    yLabels ?? (yLabelsCount === undefined ? undefined : getYLabelsFromCount(yLabelsCount, range));

  return {
    path,
    gradientPath:
      shouldFillGradient && first && last
        ? [...path, ['L', last.x, bottom], ['L', first.x, bottom]]
        : undefined,
    horizontalLineY,
    horizontalPath:
      horizontalLineY === undefined ? undefined : horizontal(horizontalLineY, canvasWidth),
    points,
    minMax,
    minPath: minMax && horizontal(minMax.min.position.y, canvasWidth),
    maxPath: minMax && horizontal(minMax.max.position.y, canvasWidth),
    plottedPoints,
    yLabelPaths: getYLabelPaths(
      labels,
      canvasHeight - 2 * verticalPadding,
      range,
      verticalPadding,
      canvasWidth,
    ),
    extendedPath: extendedPlottedPoints.length
      ? lineThrough(draw(extendedPlottedPoints))
      : undefined,
    extendedPlottedPoints,
    // Their values are amounts of another kind, so they stand in a row.
    scatterPointsPos: [...(scatterPointsInRangeMap?.keys() ?? [])].map((value) => ({
      x: placeX(value),
      y: canvasHeight - MARKER_HEIGHT,
    })),
  };
}

/** Turns a series into the line and the marks of a graph. */
export const createGraphPath = <Point extends GraphPoint>(input: GraphPathInput<Point>) =>
  buildGraphPath(input, false);
/** The same, with the area under the line. */
export const createGraphPathWithGradient = <Point extends GraphPoint>(
  input: GraphPathInput<Point>,
) => buildGraphPath(input, true);
