/*
 * Checks the way from raw points to canvas shapes: choosing a range, filtering points by it, and
 * building the line, area, guide labels and marks. Most cases share one small input whose numbers
 * make positions easy to work out by hand, and change only what they are about.
 */
import { createGraphPath, createGraphPathWithGradient } from './graphPath';
import {
  getCombinedGraphPathRange,
  getGraphPathRange,
  getPointsInRange,
  getScatterPointsMap,
} from './range';
import type { GivenRange } from './types';
import { createVerticalLinePaths } from './verticalLines';

const dataConfig = { date: 'x', value: 'y' };
/**
 * The index becomes the horizontal value; an `undefined` stays in the list as a point without a
 * value.
 */
const toPoints = (...values: (number | undefined)[]) => values.map((y, x) => ({ x, y }));
const range = { x: { min: 0, max: 10 }, y: { min: 0, max: 100 } };
/**
 * The paddings leave a plot of 100 by 100 inside the canvas. The values 0, 50 and 100 therefore
 * land at heights 120, 70 and 20, and the dates at 10, 60 and 110.
 */
const input = {
  pointsInRange: toPoints(0, 50, 100),
  range: { ...range, x: { min: 0, max: 2 } },
  horizontalPadding: 10,
  verticalPadding: 20,
  canvasWidth: 120,
  canvasHeight: 140,
  dataConfig,
};

// The flat cases open by 100 to both sides but stop at zero: 500 gives 400 to 600, 50 gives 0 to
// 150, and -20 gives 0 to 80.
test.each([
  ['keeps the values', toPoints(3, 8, 5), undefined, {}, { min: 3, max: 8 }],
  ['holds the reference line', toPoints(3, 8), 12, {}, { min: 3, max: 12 }],
  ['passes over missing values', toPoints(undefined, 8, 5), undefined, {}, { min: 5, max: 8 }],
  ['opens round a flat line', toPoints(50, 50), undefined, {}, { min: 0, max: 150 }],
  ['opens round a high flat line', toPoints(500), undefined, {}, { min: 400, max: 600 }],
  ['opens round zero', toPoints(0), undefined, {}, { min: 0, max: 100 }],
  ['never opens below zero', toPoints(-20), undefined, {}, { min: 0, max: 80 }],
  [
    'opens a given range too',
    toPoints(7),
    undefined,
    { y: { min: 0, max: 0 } },
    { min: 0, max: 100 },
  ],
] as [string, { x: number }[], number | undefined, GivenRange, object][])(
  'the vertical range %s',
  (_name, points, reference, given, y) => {
    expect(getGraphPathRange(points, dataConfig, reference, given).y).toEqual(y);
  },
);

test('several series share a range, and without any nothing is in it', () => {
  const series = [{ data: toPoints(5, 6) }, { data: [{ x: 4, y: 1 }] }, { data: [] }];
  expect(getCombinedGraphPathRange(series, dataConfig)).toEqual({
    x: { min: 0, max: 4 },
    y: { min: 1, max: 6 },
  });
  // The range of no series has to reject points instead of letting them through.
  const none = getCombinedGraphPathRange([], dataConfig);
  expect(getPointsInRange(toPoints(1, 2), none, dataConfig)).toEqual([]);
});

test('both ends of a range are in it; a range of one date holds nothing', () => {
  const points = [-1, 0, 5, 10, 11].map((x) => ({ x, y: 1 }));
  expect(getPointsInRange(points, range, dataConfig).map(({ x }) => x)).toEqual([0, 5, 10]);
  // The only point sits at both ends of its own range, yet is left out, because a range without
  // width can't place it.
  const single = toPoints(5);
  expect(getPointsInRange(single, getGraphPathRange(single, dataConfig), dataConfig)).toEqual([]);
});

test('a line goes through all points within the paddings, and its area closes at the bottom', () => {
  const { path, gradientPath, plottedPoints, minMax } = createGraphPathWithGradient(input);
  // The first corner appears twice, as the move and as the first line.
  expect(path).toEqual([
    ['M', 10, 120],
    ['L', 10, 120],
    ['L', 60, 70],
    ['L', 110, 20],
  ]);
  // Skips the move and the three lines. The area closes at 140, the canvas' edge, and not at 120,
  // where the padding begins.
  expect(gradientPath?.slice(4)).toEqual([
    ['L', 110, 140],
    ['L', 10, 140],
  ]);
  expect(plottedPoints[1]).toEqual({ position: { x: 60, y: 70 }, point: { x: 1, y: 50 } });
  expect([minMax?.min.point, minMax?.max.point]).toEqual([
    { x: 0, y: 0 },
    { x: 2, y: 100 },
  ]);
  expect(createGraphPath(input).gradientPath).toBeUndefined();
});

test('a point without a value leaves no mark, but can be selected', () => {
  const graph = createGraphPath({ ...input, pointsInRange: toPoints(0, undefined, 100) });
  // A move and two lines: the missing value is bridged by a straight line between its neighbours.
  expect(graph.path).toHaveLength(3);
  expect(graph.plottedPoints).toHaveLength(3);
});

test('a long series is drawn with as many corners as can be seen, its peak among them', () => {
  // Values from 40 to 42 with a single peak, which plain sampling at intervals could easily miss.
  const values = Array.from({ length: 1000 }, (_, x) => (x === 617 ? 100 : 40 + (x % 3)));
  const graph = createGraphPath({
    ...input,
    pointsInRange: toPoints(...values),
    range: { ...range, x: { min: 0, max: 999 } },
  });
  // The canvas is 120 wide and corners stand at least 1.5 apart, which allows 80.
  expect(graph.points).toHaveLength(80);
  // The peak of 100 lies at height 20, the upper padding.
  expect(graph.points.map(({ y }) => y)).toContain(20);
  expect([graph.points[0]?.x, graph.points.at(-1)?.x]).toEqual([10, 110]);
  expect(graph.plottedPoints).toHaveLength(1000);
});

// A count of 5 leaves 10 free at both ends of 0 to 100 and steps by 20. A count of 1 still gives
// both ends. Values with the same whole part are written as prices, neighbours at least 100 apart
// lose their decimals, and the rest keep up to two.
test.each([
  [{ yLabelsCount: 5 }, ['10', '30', '50', '70', '90']],
  [{ yLabelsCount: 2 }, ['10', '90']],
  [{ yLabelsCount: 1 }, ['10', '90']],
  [{ yLabels: [10, 20], yLabelsCount: 5 }, ['10', '20']],
  [{ yLabels: [10.2, 10.8] }, ['10.20', '10.80']],
  [{ yLabels: [100 / 3, 200 / 3] }, ['33.33', '66.67']],
  [{ yLabels: [1000.4, 2000.6] }, ['1,000', '2,001']],
  [{}, []],
])('%j gives the labels %j', (labels, texts) => {
  expect(createGraphPath({ ...input, ...labels }).yLabelPaths.map((one) => one.labelText)).toEqual(
    texts,
  );
});

test('a label stands over its line, or under it near the top', () => {
  const { yLabelPaths } = createGraphPath({
    ...input,
    verticalPadding: 0,
    canvasHeight: 100,
    yLabels: [60, 90],
  });
  // The value 60 lies at height 40 and its label 6 above, at 34. The value 90 lies at 10, too near
  // the top, so its label goes 15 below, to 25.
  expect(yLabelPaths.map(({ labelPos }) => labelPos)).toEqual([
    { x: 50, y: 34 },
    { x: 50, y: 25 },
  ]);
});

test('marked moments stand in a row at the bottom', () => {
  // Both marks share a date; the later one replaces the earlier, so a single mark is drawn.
  const marks = getScatterPointsMap(
    [
      { x: 1, y: 12.5 },
      { x: 1, y: 13 },
    ],
    dataConfig,
  );
  const { scatterPointsPos } = createGraphPath({ ...input, scatterPointsInRangeMap: marks });
  // The height is 5 above the canvas' bottom whatever the mark's value is.
  expect(scatterPointsPos).toEqual([{ x: 60, y: 135 }]);
  expect(marks.get(1)).toEqual({ x: 1, y: 13 });
});

test('a vertical line runs from its value, or from the top, down to its end', () => {
  const [whole, part] = createVerticalLinePaths({
    verticalLines: [{ x: 5 }, { x: 10, startY: 50, endY: 90, label: 'Strike' }],
    height: 140,
    verticalPadding: 20,
    range,
    width: 100,
    horizontalPadding: 10,
  });
  // Here the width excludes the paddings: date 5 is halfway along 100, plus 10.
  expect(whole).toMatchObject({
    path: [
      ['M', 60, 0],
      ['L', 60, 160],
    ],
    renderCircle: false,
  });
  // `startY` is read as a value, so 50 lands at height 70, while `endY` is already a canvas height
  // and stays 90.
  expect(part).toEqual({
    path: [
      ['M', 110, 70],
      ['L', 110, 90],
    ],
    xOnPlot: 110,
    yOnPlot: 70,
    renderCircle: true,
    label: 'Strike',
  });
});
